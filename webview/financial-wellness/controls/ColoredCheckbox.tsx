/*
 * Wraps the shared `Checkbox` for one chart item, taking the tick from `item.checked` and sending
 * just the item's id to `toggle`, so the caller has to pass the changed item back.
 */
import type { ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { financialWellnessL10n } from '../financialWellnessL10n';
import type { CheckableItem } from './useCheckboxListData';

interface ColoredCheckboxProps {
  /**
   * Its `name` and `subName` are joined for the spoken label; without a `subName` the name stands
   * alone, with no trailing space.
   */
  item: CheckableItem;
  /** The colour of its slice. */
  color: string;
  label: ReactNode;
  toggle: (id: string) => void;
}

/** Takes a slice out of a chart, and puts it back. */
export const ColoredCheckbox = ({ item, color, label, toggle }: ColoredCheckboxProps) => (
  <Checkbox
    id={`checkbox-${item.id}`}
    name={item.name}
    value={String(item.value)}
    checked={item.checked}
    boxColor={color}
    label={label}
    wide
    inputProps={{
      'aria-label': translate(financialWellnessL10n.spendingAnalysis.checkbox, {
        name: [item.name, item.subName].filter(Boolean).join(' '),
      }),
    }}
    onChange={() => toggle(item.id)}
  />
);
