/*
 * Builds the classes of a tooltip from the theme: a layer to be placed, a bubble that holds the
 * text, and an arrow that is a square turned by 45 degrees. Each of the four side classes takes
 * two adjoining borders off that square, so that only the outward corner is outlined. The bubble
 * is transparent until it bears `entering` or `entered`, so its user has to set those classes.
 */
import { boxCorner } from '@/core/theme';
import { makeStyles } from '@/ui-kit/style';

export const useTooltipStyles = makeStyles(({ palette, pxToRem, shadows, typography, zIndex }) => {
  // The theme may hold this size as a number or as a ready CSS length; only a number goes through
  // `pxToRem`.
  const { fontSize } = typography.subtext;
  return {
    layer: {
      'zIndex': zIndex.tooltip,
      'width': 'max-content',
      'maxWidth': 'min(300px, calc(100vw - 16px))',
      // While it finds its place it may cover the trigger, and would take the end of a press away from it.
      '*:active + &': { pointerEvents: 'none' },
    },
    bubble: {
      display: 'block',
      padding: '0.5rem 0.75rem',
      border: `1px solid ${palette.callToAction.main}`,
      borderRadius: boxCorner,
      backgroundColor: palette.common.white,
      boxShadow: shadows.sm,
      color: palette.common.black,
      fontSize: typeof fontSize === 'number' ? pxToRem(fontSize) : fontSize,
      fontWeight: typography.fontWeightRegular,
      textAlign: 'left',
      whiteSpace: 'normal',
      opacity: 0,
      transition: 'opacity 300ms cubic-bezier(0.4, 0, 0.2, 1)',
      '&.entering, &.entered': { opacity: 1 },
      '@starting-style': { '&.entering': { opacity: 0 } },
    },
    arrow: {
      position: 'absolute',
      width: '1em',
      height: '1em',
      border: `1px solid ${palette.callToAction.main}`,
      backgroundColor: palette.common.white,
      fontSize: 14,
      transform: 'rotate(45deg)',
    },
    bottom: { borderTop: 0, borderLeft: 0 },
    top: { borderBottom: 0, borderRight: 0 },
    left: { borderTop: 0, borderRight: 0 },
    right: { borderBottom: 0, borderLeft: 0 },
  };
});
