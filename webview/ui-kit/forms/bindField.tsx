import { memo, useLayoutEffect, useRef, useState } from 'react';
import type { ComponentType } from 'react';
import { useFormField } from './form';
import type { BoundField } from './form';
import { sameProps } from './sameProps';

type Handler = (...args: unknown[]) => unknown;

const isHandler = (key: string, value: unknown): value is Handler =>
  /^on[A-Z]/.test(key) && typeof value === 'function';

/** The props with every handler replaced by one that stays the same and calls the newest. */
function useStableHandlers<Props extends object>(props: Props): Props {
  const latest = useRef<Record<string, unknown>>({});
  useLayoutEffect(() => {
    latest.current = props as Record<string, unknown>;
  });
  const [handlers] = useState(() => new Map<string, Handler>());
  const entries = Object.entries(props).map(([key, value]) => {
    if (!isHandler(key, value)) return [key, value];
    let handler = handlers.get(key);
    if (!handler) {
      handler = (...args) => (latest.current[key] as Handler | undefined)?.(...args);
      handlers.set(key, handler);
    }
    return [key, handler];
  });
  return Object.fromEntries(entries) as Props;
}

export interface BoundProps<Value> {
  name: string;
  field: BoundField<Value>;
}

/**
 * Makes a form field of a component that draws one. Every key typed anywhere
 * reaches all fields of a form; only those whose value, error or props differ
 * are drawn again.
 */
export function bindField<Value, Props extends { name: string }>(
  displayName: string,
  Drawn: ComponentType<Props & BoundProps<Value>>,
) {
  const MemoDrawn = memo(Drawn, sameProps) as unknown as ComponentType<Props & BoundProps<Value>>;
  function Field(props: Props) {
    const field = useFormField<Value>(props.name);
    return <MemoDrawn {...useStableHandlers(props)} field={field} />;
  }
  Field.displayName = displayName;
  return Field;
}
