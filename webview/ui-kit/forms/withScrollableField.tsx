/*
 * Wraps a field in an element that joins the form's registry only while the field has an error.
 */
import type { ComponentType } from 'react';
import { cx } from '@/ui-kit/style';
import { useRegisterInvalidField } from './useRegisterInvalidField';

/**
 * Turns a field's path into one class name: `items[0].home-town` becomes `items0HomeTown`. The
 * filter drops the empty piece that a closing bracket at the end leaves.
 */
const camelCase = (path: string) =>
  path
    .split(/[^A-Za-z0-9]+/)
    .filter(Boolean)
    .map((word, index) => (index ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('');

/** Lets a refused submit find a field that does not register itself. */
export function withScrollableField<Props extends { name: string }>(Field: ComponentType<Props>) {
  function ScrollableField(props: Props) {
    const nodeRef = useRegisterInvalidField(props.name);
    return (
      <div ref={nodeRef} className={cx('scrollable-field-container', camelCase(props.name))}>
        <Field {...props} />
      </div>
    );
  }
  ScrollableField.displayName = `withScrollableField(${Field.displayName ?? Field.name})`;
  return ScrollableField;
}
