import type { ComponentProps, ReactNode } from 'react';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { styleClass, useComponentStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { RequiredMark } from './RequiredMark';

export type InfoTooltipProps = ComponentProps<typeof InfoTooltip>;

export interface FieldLabelProps extends Omit<ComponentProps<'label'>, 'color'> {
  /** "span" for the name of a group, which a label element cannot give. */
  as?: 'label' | 'span';
  children?: ReactNode;
  required?: boolean;
  /** The label belongs to a control that is no native input. */
  isCustomField?: boolean;
  infoTooltipProps?: InfoTooltipProps;
  color?: string;
}

const labelClass = styleClass({ display: 'inline-block', marginBottom: '0.25rem' });

// Beside the label, not in it: the label's name stays its own, and a press on it reaches the field.
const rowClass = styleClass({ display: 'flex', alignItems: 'center', gap: '0.375rem' });

export function FieldLabel({
  as = 'label',
  children,
  required,
  isCustomField,
  infoTooltipProps,
  color,
  className,
  ...props
}: FieldLabelProps) {
  const { textColor } = useComponentStyles('input', { color });
  const label = (
    <Text
      {...props}
      as={as}
      size="sm"
      weight="light"
      color={textColor}
      className={className ? `${labelClass} ${className}` : labelClass}
    >
      {children}
      {/* The blank keeps the mark's name apart from the label's. */}
      {required && <> <RequiredMark isCustomField={isCustomField} /></>}
    </Text>
  );
  if (!infoTooltipProps) return label;
  return (
    <span className={rowClass}>
      {label}
      <InfoTooltip {...infoTooltipProps} />
    </span>
  );
}
