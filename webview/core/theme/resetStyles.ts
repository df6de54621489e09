/** The browsers' own styles evened out: nothing here may depend on a theme. */
export const resetStyles = {
  '*, *::before, *::after': { boxSizing: 'border-box' },
  'html': { lineHeight: 1.5, textSizeAdjust: '100%', WebkitTextSizeAdjust: '100%' },
  'body': { margin: 0 },
  'h1, h2, h3, h4, h5, h6, p, figure, blockquote, dl, dd, pre': { margin: 0 },
  'ul, ol': { margin: 0, paddingLeft: '1.25rem' },
  'fieldset': { margin: 0, padding: 0, border: 0, minWidth: 0 },
  'legend': { padding: 0 },
  'img, svg, video, canvas, iframe': { maxWidth: '100%', verticalAlign: 'middle' },
  'button, input, select, textarea': { font: 'inherit', color: 'inherit', letterSpacing: 'inherit' },
  'button, [role="button"]': { cursor: 'pointer', touchAction: 'manipulation' },
  'button:disabled': { cursor: 'not-allowed' },
  'table': { borderCollapse: 'collapse' },
  'hr': { margin: 0 },
  '[hidden]': { display: 'none !important' },
  // Nobody waits for a motion they asked not to see; end events still fire.
  '@media (prefers-reduced-motion: reduce)': {
    '*, *::before, *::after': {
      animationDuration: '0.01ms !important',
      animationIterationCount: '1 !important',
      transitionDuration: '0.01ms !important',
      // Or all that has no motion of its own would get one: what appears couldn't take the focus at once.
      transitionProperty: 'none',
      scrollBehavior: 'auto !important',
    },
  },
};
