/**
 * For a table without room, as in large text: what doesn't fit beside a name stands below it,
 * and neither a word nor an amount breaks in two.
 */
export const wrappingRows = {
  '&, & caption, & thead, & tbody, & tfoot': { display: 'block' },
  '& tr': { display: 'flex', flexWrap: 'wrap', alignItems: 'center' },
  '& tr > *': { border: '0 !important', overflowWrap: 'break-word' },
  '& tr > :first-child': { flex: '1 1 0', maxWidth: '100%', textAlign: 'left' },
  '& tr > :last-child': { marginLeft: 'auto' },
} as const;
