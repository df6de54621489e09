/*
 * Draws the keys for entering an amount that the parent holds. A press runs pressKey on the
 * current amount and hands the result to setAmount; nothing is stored here, so the display changes
 * only when the parent passes the new amount back.
 */
import { Delete } from 'lucide-react';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { Icon } from '@/ui-kit/icons/Icon';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { makeStyles } from '@/ui-kit/style';
import { amountTexts } from '../texts/amountTexts';
import { say } from '../texts/zelleText';
import { DELETE_KEY, pressKey } from './pressKey';

/**
 * The order is the layout: in three columns these twelve keys fill four rows, with the point, the
 * zero and the delete key in the last one.
 */
const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '.', '0', DELETE_KEY];

const useStyles = makeStyles((theme) => ({
  keypad: { display: 'grid', gridTemplateColumns: 'repeat(3, 1fr)', gap: theme.spacing(1) },
  key: {
    'minHeight': theme.pxToRem(52),
    'boxShadow': 'none',
    'fontSize': theme.pxToRem(24),
    'fontWeight': theme.typography.fontWeightRegular,
    '@media (hover: hover)': { '&:hover': { background: theme.palette.default.main } },
    '&:active': { background: theme.palette.grey.light },
  },
}));

export interface AmountKeypadProps {
  /** "0" while nothing is entered. */
  amount: string;
  /**
   * Receives the whole new amount, not the key that was pressed.
   */
  setAmount: (amount: string) => void;
}

/**
 * The amount stays text throughout, so that states in the middle of typing, such as "12." before
 * the cents, can be held; a number would lose the point.
 */
export function AmountKeypad({ amount, setAmount }: AmountKeypadProps) {
  const classes = useStyles();
  return (
    <div className={classes.keypad}>
      {/* Whoever enters an amount without seeing it hears what each press has made of it. */}
      <VisuallyHiddenText aria-live="polite">{`$${amount}`}</VisuallyHiddenText>
      {KEYS.map((key) => (
        <ButtonBase
          key={key}
          id={`key-${key}`}
          className={classes.key}
          aria-label={key === DELETE_KEY ? say(amountTexts.deleteDigit) : undefined}
          onClick={() => setAmount(pressKey(amount, key))}
        >
          {key === DELETE_KEY ? <Icon icon={Delete} /> : key}
        </ButtonBase>
      ))}
    </div>
  );
}
