/*
 * Draws a labelled switch that doesn't move by itself: its position is the caller's checked, and a
 * click only calls onAsk. The id ties the label to the toggle, so it has to be unique on the page;
 * the callers build the device's id into it.
 */
import { Toggle } from '@/ui-kit/forms/Toggle';
import { styleClass } from '@/ui-kit/style';

interface Props {
  id: string;
  label: string;
  className: string;
  labelClassName: string;
  checked: boolean;
  disabled?: boolean;
  /** A change only asks; the switch moves once the bank has agreed. */
  onAsk: () => void;
}

const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' });

export function DeviceSwitch({ id, label, className, labelClassName, checked, disabled, onAsk }: Props) {
  return (
    <div className={row}>
      <label htmlFor={id} className={labelClassName}>
        {label}
      </label>
      <Toggle id={id} className={className} aria-label={label} checked={checked} disabled={disabled} onChange={onAsk} />
    </div>
  );
}
