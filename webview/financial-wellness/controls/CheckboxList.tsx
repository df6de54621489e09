/*
 * Lists the items of a chart as checkboxes, cut to a number that depends on the screen, with a
 * button for the rest. Whether the list is expanded is its only state; ticks live in `data`, and a
 * click goes out through `toggle` with the item's id. Items beyond the cut therefore keep their
 * ticks while they are hidden.
 */
import { useState } from 'react';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import type { ColorScale } from '@/ui-kit/charts/colorScales';
import { formatCurrency } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx, makeStyles } from '@/ui-kit/style';
import { breakAfterSlashes } from '@/ui-kit/text/breakAfterSlashes';
import { Text } from '@/ui-kit/text/Text';
import { ColoredCheckbox } from './ColoredCheckbox';
import type { CheckableItem } from './useCheckboxListData';

interface CheckboxListProps {
  data: readonly CheckableItem[];
  toggle: (id: string) => void;
  /**
   * Called with the item's position in `data`. The cut starts at the first item, so expanding the
   * list changes no colour, and a chart drawn from the same order and scale matches the boxes.
   */
  colors: ColorScale;
  /** Text keys of the button that shows all, or fewer again. */
  viewAllText: string;
  collapseText: string;
  desktopLength?: number;
  mobileLength?: number;
  className?: string;
}

/**
 * The name grows from a basis of 6rem and the amount has an automatic left margin, so the amount
 * stays at the right edge even when it wraps below a long name.
 */
const useStyles = makeStyles((theme) => ({
  list: {
    'display': 'grid',
    'gridTemplateColumns': 'minmax(0, 1fr)',
    'columnGap': theme.spacing(5),
    'margin': 0,
    'padding': 0,
    'listStyle': 'none',
    [mediaQueries.lg.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
  },
  label: { display: 'flex', flexWrap: 'wrap', alignItems: 'baseline', columnGap: theme.spacing(3) },
  name: { 'flex': '1 1 6rem', 'maxWidth': '100%', 'overflowWrap': 'break-word', '& > *': { display: 'block' } },
  amount: { marginLeft: 'auto', whiteSpace: 'nowrap' },
  button: { display: 'flex', justifyContent: 'center', marginTop: theme.spacing(2) },
}));

/** The parts of a chart, each with its amount and a box to leave it out. */
export function CheckboxList(props: CheckboxListProps) {
  const { data, toggle, colors, viewAllText, collapseText, desktopLength = 12, mobileLength = 5, className } = props;
  const [isExpanded, setExpanded] = useState(false);
  // With 14 items and the default lengths, a desktop shows 12 and the button, and expanding passes
  // `undefined` as the end of the slice, which gives all 14. With exactly 12 there is nothing to
  // expand and no button. A phone cuts the same list to 5.
  const shownCount = useIsMobile() ? mobileLength : desktopLength;
  const classes = useStyles();
  return (
    <div className={className}>
      <ul className={classes.list}>
        {data.slice(0, isExpanded ? undefined : shownCount).map((item, index) => (
          <li key={item.id}>
            <ColoredCheckbox
              item={item}
              color={colors(index)}
              toggle={toggle}
              label={
                <span className={classes.label}>
                  <span className={classes.name}>
                    <Text>{breakAfterSlashes(item.name)}</Text>
                    {item.subName && (
                      <Text size="sm" color="grey.dark">
                        {item.subName}
                      </Text>
                    )}
                  </span>
                  <span className={classes.amount}>{formatCurrency(item.value)}</span>
                </span>
              }
            />
          </li>
        ))}
      </ul>
      {data.length > shownCount && (
        <div className={cx('checkbox-list-button', classes.button)}>
          <TextButton color="callToAction" aria-expanded={isExpanded} onClick={() => setExpanded(!isExpanded)}>
            {translate(isExpanded ? collapseText : viewAllText)}
          </TextButton>
        </div>
      )}
    </div>
  );
}
