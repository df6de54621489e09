import { ArrowLeft } from 'lucide-react';
import { useEffect, type ComponentPropsWithoutRef, type ElementType } from 'react';
import { isMobileApp } from '@/core/bridge';
import { translate } from '@/core/l10n';
import { useLocation } from '@/core/router';
import { hiddenFromSight, mediaQueries } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { classNameBuilder, cx, styleClass } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { Container } from './Container';
import { mainHeaderSelector, Sticky } from './Sticky';
import { usePageHeaderStyles } from './usePageHeaderStyles';

export interface PageHeaderProps extends Omit<ComponentPropsWithoutRef<'div'>, 'title' | 'color'> {
  /** Text key or text; phones show it. */
  title?: string;
  /** Without it there is no back button. */
  onBack?: () => void;
  backText?: string;
  backAriaLabel?: string;
  color?: string;
  /** Phones show the colour as well. */
  keepColor?: boolean;
  /** False: on phones only. */
  desktop?: boolean;
  /** What the header sticks below. */
  stickySelector?: string | string[];
  /** The native app shows a header of its own unless this is set. */
  showOnMobile?: boolean;
  /** Phones show the page's actions as well. */
  keepActions?: boolean;
  /** `h1` where the page has no other title on phones. */
  titleTag?: ElementType;
}

/** The native app's header is out of reach for those who go from heading to heading. */
const heardOnPhones = styleClass({ ...hiddenFromSight, [mediaQueries.md.min]: { display: 'none' } });

/** The bar on top of a page: the way back, the title on phones, and the page's actions. */
export function PageHeader({
  title,
  onBack,
  backText = '',
  backAriaLabel,
  children,
  color = 'default',
  keepColor = false,
  desktop = true,
  stickySelector = mainHeaderSelector,
  showOnMobile = false,
  keepActions = false,
  titleTag = 'span',
  className,
  ...props
}: PageHeaderProps) {
  const styles = usePageHeaderStyles({ color, keepColor, desktop });
  const { pathname } = useLocation();
  // The native app's own header shows the document's title, which the menu names anew at each address.
  useEffect(() => {
    if (title && isMobileApp()) document.title = translate(title);
  }, [title, pathname]);
  if (isMobileApp() && !showOnMobile) {
    return title && titleTag === 'h1' ? <h1 className={heardOnPhones}>{translate(title)}</h1> : null;
  }
  const shownBackText = backText || translate('common.back', 'Back');
  return (
    <Sticky
      {...props}
      offsetSelector={stickySelector}
      className={cx(styles.root, classNameBuilder('page-header', { color, keepColor, className }, { customProps: ['keepColor'] }))}
    >
      <Container className={cx('page-header-container', styles.container)}>
        <div className="page-header-back-container">
          {onBack && (
            <TextButton
              contrast
              color={color}
              onClick={onBack}
              aria-label={backAriaLabel || shownBackText}
              className={cx('page-header-back-btn', styles.back)}
            >
              <ArrowLeft size="1.5rem" aria-hidden />
              <span className="page-header-back-text">{shownBackText}</span>
            </TextButton>
          )}
        </div>
        {title && (
          <L10n
            name={title}
            tag={titleTag}
            size="h3"
            weight="bold"
            className={cx('page-header-title', styles.title)}
          />
        )}
        {children && <div className={cx('page-header-children', keepActions && 'kept', styles.children)}>{children}</div>}
      </Container>
    </Sticky>
  );
}
