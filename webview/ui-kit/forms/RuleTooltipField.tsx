import { Tooltip } from '@/ui-kit/overlays/Tooltip';
import { useFormField } from './formState';
import { RulesPanel } from './RulesPanel';
import type { InputRule } from './RulesPanel';
import { TextField } from './TextField';
import type { TextFieldProps } from './TextField';

export interface RuleTooltipFieldProps extends TextFieldProps {
  ruleTooltipProps: { title?: string; rules: readonly InputRule[] };
  /** Shows the rules under the field, for screens without room beside it. */
  inlineView?: boolean;
}

/** A text field that shows which of the value's rules are met while the user types. */
export function RuleTooltipField({ ruleTooltipProps, inlineView = false, ...props }: RuleTooltipFieldProps) {
  const { name } = props;
  const { value } = useFormField<string>(name);
  const panelId = `${name}-rules`;
  const panel = <RulesPanel {...ruleTooltipProps} id={panelId} value={value ?? ''} inline={inlineView} />;
  const field = <TextField {...props} aria-describedby={panelId} />;
  if (inlineView) {
    return (
      <>
        {field}
        {panel}
      </>
    );
  }
  return (
    <Tooltip content={panel} enableOnFocusOnly placement="right-start">
      <div>{field}</div>
    </Tooltip>
  );
}
