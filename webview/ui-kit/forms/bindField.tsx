import { memo, useContext, useLayoutEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { FieldIdPrefix } from './FieldIdPrefix';
import { useFormField } from './formState';
import type { BoundField } from './formState';
import { sameProps } from './sameProps';

type Handler = (...args: unknown[]) => unknown;

const isHandler = (key: string, value: unknown) => /^on[A-Z]/.test(key) && typeof value === 'function';

/** Wraps every handler into one that stays the same and calls the newest. */
function createHandlerKeeper() {
  const handlers = new Map<string, Handler>();
  let latest: Record<string, unknown> = {};
  const keep = (key: string): Handler => {
    const handler = handlers.get(key) ?? ((...args) => (latest[key] as Handler | undefined)?.(...args));
    handlers.set(key, handler);
    return handler;
  };
  return {
    update(props: object) {
      latest = props as Record<string, unknown>;
    },
    wrap<Props extends object>(props: Props): Props {
      const entries = Object.entries(props).map(([key, value]) => [key, isHandler(key, value) ? keep(key) : value]);
      return Object.fromEntries(entries) as Props;
    },
  };
}

function useStableHandlers<Props extends object>(props: Props): Props {
  const [keeper] = useState(createHandlerKeeper);
  useLayoutEffect(() => keeper.update(props));
  return keeper.wrap(props);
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
    const prefix = useContext(FieldIdPrefix);
    const ownId = prefix && { id: `${prefix}${props.name}` };
    return <MemoDrawn {...ownId} {...useStableHandlers(props)} field={field} />;
  }
  Field.displayName = displayName;
  return Field;
}
