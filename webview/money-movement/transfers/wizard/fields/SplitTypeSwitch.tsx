/*
 * Draws two buttons, of which the one equal to `splitType` looks pressed. The choice itself lives
 * with the caller, which hears of each click through `onChange` and has to pass the new value back
 * before the other button looks pressed.
 */
import { SplitType } from '@/api/money-movement-values';
import { Button } from '@/ui-kit/buttons/Button';
import { makeStyles } from '@/ui-kit/style';
import { allocationL10n } from '../../../texts/transferWizardTexts';

const useStyles = makeStyles({ types: { display: 'flex', '&& > *': { minWidth: 44, minHeight: 44 } } });

interface SplitTypeSwitchProps {
  splitType: SplitType;
  onChange(type: SplitType): void;
  className?: string;
}

/** Whether the second account's part is typed as an amount or in percent. */
export function SplitTypeSwitch({ splitType, onChange, className = '' }: SplitTypeSwitchProps) {
  const classes = useStyles();
  // A plain function that returns markup, not a component. A click on the button that is pressed
  // already reports the same value again.
  const type = (value: SplitType, text: string) => (
    <Button color={splitType === value ? 'callToAction' : 'default'} aria-pressed={splitType === value} onClick={() => onChange(value)}>
      {text}
    </Button>
  );
  return (
    <div className={`allocation-type ${classes.types} ${className}`}>
      {type(SplitType.Amount, allocationL10n.amountBtn)}
      {type(SplitType.Percent, allocationL10n.percentBtn)}
    </div>
  );
}
