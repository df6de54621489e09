/*
 * Draws the top row of a drawer: a way back, the title block and the close button. What ties it to
 * the drawer around it comes from context: the function that closes, and the id by which the
 * drawer is labelled. Outside a drawer the context's defaults apply, so closing then does no more
 * than end the notices and call `onClose`.
 */
import { ArrowLeft } from 'lucide-react';
import { isValidElement, type ComponentType, type ReactElement } from 'react';
import { translate } from '@/core/l10n/translate';
import { mediaQueries, sideRoom } from '@/core/theme';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { endReadingNotices } from '@/ui-kit/notifications';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { useDrawerContext } from './DrawerContext';

export interface DrawerHeaderProps {
  /** The back button shows with `goBack` only. */
  showBackBtn?: boolean;
  goBack?: () => void;
  /** Called before the drawer closes. */
  onClose?: () => void;
  /**
   * False removes only this button; the drawer's overlay and Escape key do not ask for it.
   */
  allowClose?: boolean;
  /** Text key. */
  title?: string;
  /**
   * Handed to the text lookup together with the key in `title`; without a title it has no effect.
   */
  titleDefaultValue?: string;
  titleParams?: Record<string, unknown>;
  /** Text key. */
  subTitle?: string;
  /**
   * Either a finished element, which is drawn as it is, or a component, which is drawn without
   * props.
   */
  icon?: ReactElement | ComponentType;
  iconColor?: string;
  className?: string;
}

/**
 * The outer boxes grow by 1 part each and the title by 4. The back box stays in the row even
 * without its button, for otherwise the title would move off centre. The minimum of 44 keeps room
 * for a finger on narrow screens.
 */
const useStyles = makeStyles(({ palette, pxToRem, typography, spacing }, { iconColor }: { iconColor?: string }) => ({
  header: { display: 'flex', alignItems: 'flex-start', gap: spacing(2), padding: `${spacing(3)} ${sideRoom}` },
  back: { flex: '1 1 0', minWidth: 44, order: 0 },
  title: {
    display: 'flex',
    flex: '4 1 0',
    flexDirection: 'column',
    order: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 0,
    minHeight: 44,
    textAlign: 'center',
    '& > *': { maxWidth: '100%' },
  },
  // The keyboard reaches it right after the back button; on screen it stands at the far end.
  close: { display: 'flex', flex: '1 1 0', minWidth: 44, order: 2, justifyContent: 'flex-end', padding: 6 },
  icon: {
    margin: '0 auto 0.5rem',
    color: iconColor ?? palette.callToAction.main,
    fontWeight: typography.fontWeightBold,
    '&, & > svg': {
      width: pxToRem(24),
      height: pxToRem(24),
      [mediaQueries.md.min]: { width: pxToRem(45), height: pxToRem(45) },
    },
  },
}));

export function DrawerHeader({
  showBackBtn = true,
  goBack,
  onClose,
  allowClose = true,
  title,
  titleDefaultValue,
  titleParams,
  subTitle,
  icon: Icon,
  iconColor,
  className,
}: DrawerHeaderProps) {
  // `labelId` goes on the title's heading, since the drawer's `aria-labelledby` points to that id.
  const { close, labelId } = useDrawerContext();
  const isMobile = useIsMobile();
  const styles = useStyles({ iconColor });
  // The order counts: `onClose` runs while the drawer is still open. `close` may first ask the
  // user when something typed is being held, so a handler must not take the drawer as already
  // gone.
  const closeAll = () => {
    endReadingNotices();
    onClose?.();
    close();
  };
  return (
    <div className={cx('velto-drawer-header', className)}>
      <div className={styles.header}>
        <div className={cx('back-btn-container', styles.back)}>
          {goBack && showBackBtn && (
            <IconButton text className="back-btn" aria-label={translate('common.back', 'Back')} onClick={goBack}>
              <ArrowLeft size="1.5rem" aria-hidden />
            </IconButton>
          )}
        </div>
        <div className={cx('close-btn-container', styles.close)}>{allowClose && <CloseButton onClick={closeAll} />}</div>
        {(title || Icon || subTitle) && (
          <div className={cx('drawer-title', styles.title)}>
            {Icon && <div className={cx('drawer-icon', styles.icon)}>{isValidElement(Icon) ? Icon : <Icon />}</div>}
            {title && (
              <L10n
                name={title}
                defaultValue={titleDefaultValue}
                params={titleParams}
                tag="h1"
                size={isMobile ? 'h3' : 'h1'}
                id={labelId}
              />
            )}
            {subTitle && <L10n name={subTitle} tag="p" />}
          </div>
        )}
      </div>
    </div>
  );
}
