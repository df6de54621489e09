/*
 * Shows up to five translated hints in a card, or nothing at all, not even the title, when none
 * has a text.
 */
import { Card } from '@/ui-kit/layout/Card';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { L10n } from '@/ui-kit/text/L10n';
import { helpfulHintsL10n } from './helpfulHintsL10n';

const { title, hint, hintKey } = helpfulHintsL10n.helpfulHints;

const useStyles = makeStyles(({ spacing }) => ({ hints: { display: 'grid', gap: spacing(3), '& p': { margin: 0 } } }));

export function HelpfulHintsWidget() {
  const classes = useStyles();
  // Keeps positions, not texts: if only hints 1 and 3 have a text, this is [1, 3], and those
  // numbers build the React keys and the text keys below.
  const hints = [0, 1, 2, 3, 4].filter((position) => hint(position).trim());
  if (!hints.length) return null;
  return (
    <div className="helpful-hints-widget-container">
      <Heading tag="h2" size="h3" mb={3} className="helpful-hints-widget-header">
        {title()}
      </Heading>
      <Card contentClass={classes.hints}>
        {hints.map((position) => (
          <L10n key={position} name={hintKey(position)} tag="div" />
        ))}
      </Card>
    </div>
  );
}
