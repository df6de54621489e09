/*
 * Draws a round info button and wraps it in a Tooltip that shows an optional title above the text.
 * The Tooltip clones the button and adds its own handlers, running the button's own click handler
 * first.
 */
import { Info } from 'lucide-react';
import type { ReactNode } from 'react';
import { translate } from '@/core/l10n/translate';
import { getPaletteColor } from '@/core/theme';
import { cx, styleClass, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { Tooltip } from './Tooltip';

export interface InfoTooltipProps {
  id?: string;
  title?: ReactNode;
  text?: ReactNode;
  /** A palette name. */
  color?: string;
  /**
   * True opens and closes by click alone; false makes the bubble follow hover and focus instead.
   */
  enableClick?: boolean;
}

export function InfoTooltip({ id, title, text, color, enableClick = true }: InfoTooltipProps) {
  const theme = useAppTheme();
  const label = translate('common.more-info.btn', 'Click for more information');
  // A color of "primary" is looked up as "primary.main"; without a name or a match the icon is
  // black. With a 16px root the icon is 20px, so the press area is 20 + 12 + 12 = 44px wide and 20
  // + 18 + 6 = 44px high.
  const look = styleClass({
    position: 'relative',
    display: 'inline-flex',
    flexShrink: 0,
    verticalAlign: 'middle',
    padding: 0,
    border: 0,
    borderRadius: '50%',
    background: 'none',
    color: (color && getPaletteColor(theme, `${color}.main`)) || theme.palette.common.black,
    fontSize: '1rem',
    cursor: 'pointer',
    // Room for a thumb, most of it above: below stands the field that this explains.
    '&::after': { content: '""', position: 'absolute', inset: '-18px -12px -6px' },
  });
  const content = (
    <>
      {title && (
        <Text className="title" weight="bold" size="lg" display="block">
          {title}
        </Text>
      )}
      <Text className="description" size="sm" display="block">
        {text}
      </Text>
    </>
  );
  return (
    <Tooltip id={id} className="info-tooltip" enableClick={enableClick} content={content}>
      <button
        type="button"
        className={cx('tooltip-btn', look)}
        aria-label={label}
        title={enableClick ? label : undefined}
        // It may stand in a link, which its press must not follow.
        onClick={(event) => event.preventDefault()}
      >
        <Info size="1.25rem" aria-hidden />
      </button>
    </Tooltip>
  );
}
