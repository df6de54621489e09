import { memo, useMemo, type ReactNode } from 'react';
import { dispatch } from '@/core/global';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Card } from '@/ui-kit/layout/Card';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { Tag } from '@/ui-kit/layout/Tag';
import { useDrawnSoFar } from '@/ui-kit/lists/useDrawnSoFar';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { aboveActionBar } from '../page/ActionBar';
import { sortItems } from '../page/groupWorksheetItems';
import { WorksheetActions } from '../state/worksheetsSlice';

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none', '& > li + li': { borderTop: `1px solid ${theme.palette.grey.light}` } },
  row: { display: 'flex', alignItems: 'center', gap: theme.spacing(2), padding: theme.spacing(1, 0), cursor: 'pointer' },
  facts: { flex: '1 1 0', minWidth: 0, overflowWrap: 'anywhere' },
}));

/** "(Northern Grid - 4711)" */
function describe({ name, nickname, employeeId }: WorksheetItemView['destination']): string {
  const facts = [nickname && name, employeeId].filter(Boolean).join(' - ');
  return facts && `(${facts})`;
}

const SelectItem = memo(function SelectItem({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const id = `select_${item.destination.id}`;
  return (
    <li>
      <label className={classes.row} htmlFor={id}>
        <span className={classes.facts}>
          <Text weight="bold">{getRecipientDisplayName(item.destination)}</Text> <Text weight="light">{describe(item.destination)}</Text>{' '}
          {item.ebill && <Tag>{payMultipleL10n.recipient.ebillDue(item.ebill)}</Tag>}
        </span>
        <Toggle
          id={id}
          checked={Boolean(item.selected)}
          onChange={({ target }) => dispatch(WorksheetActions.updateItemSelected(item, target.checked))}
        />
      </label>
    </li>
  );
});

interface WorksheetSelectListProps {
  worksheet: WorksheetView;
  /** The way on. */
  children: ReactNode;
}

/** Who is to be paid this time. */
export function WorksheetSelectList({ worksheet, children }: WorksheetSelectListProps) {
  const classes = useStyles();
  const items = useMemo(() => sortItems(worksheet.items), [worksheet.items]);
  return (
    <Card noGutters>
      <CardBody className={aboveActionBar}>
        <ul className={classes.list}>
          {useDrawnSoFar(items).map((item) => (
            <SelectItem key={item.destination.id} item={item} />
          ))}
        </ul>
      </CardBody>
      {children}
    </Card>
  );
}
