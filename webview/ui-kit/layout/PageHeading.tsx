import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { buttonOutset } from '@/core/theme';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Container } from './Container';
import { Divider } from './Divider';

export interface PageHeadingProps {
  /** The title, or its text key. */
  text: string;
  /** Phones show the title in the page header instead, unless this is set. */
  showOnMobile?: boolean;
  hasTopPadding?: boolean;
  leftPadding?: number;
  rightPadding?: number;
  showDivider?: boolean;
  className?: string;
  /** Stands at the right of the title. */
  children?: ReactNode;
}

const row = styleClass({
  'display': 'flex',
  // In large text what belongs to the title stands below a long word.
  'flexWrap': 'wrap',
  'alignItems': 'center',
  'columnGap': '1rem',
  '& > .heading': { flex: '1 1 0', maxWidth: '100%', overflowWrap: 'break-word' },
});
const side = styleClass({
  'marginLeft': 'auto',
  'display': 'flex',
  'alignItems': 'center',
  'gap': '0.5rem',
  // The words end where the content below does.
  '& > button.text:last-child:not(.icon-button)': { marginRight: buttonOutset },
});

export function PageHeading({
  text,
  showOnMobile = false,
  hasTopPadding = true,
  // Without them as much as the container of the content below.
  leftPadding,
  rightPadding,
  showDivider = true,
  className,
  children,
}: PageHeadingProps) {
  const isMobile = useIsMobile();
  if (isMobile && !showOnMobile) return null;
  const margins = styleClass({ marginTop: hasTopPadding ? '1.25rem' : 0, marginBottom: '0.5rem' });
  return (
    // The content doesn't touch the line.
    <Container pl={leftPadding} pr={rightPadding} pb={showDivider ? 2 : 0}>
      <header className={cx('page-heading', margins, className)}>
        <div className={row}>
          <Heading tag="h1" size="h2" className={className}>
            {translate(text)}
          </Heading>
          {children && <div className={cx('page-heading-children', side)}>{children}</div>}
        </div>
      </header>
      {showDivider && <Divider mb={1} />}
    </Container>
  );
}
