import { createContext, useContext, useState } from 'react';
import type { ReactNode } from 'react';

/** The outermost elements of the fields that hold an error now, by field name. */
export interface FieldRegistry {
  readonly nodes: ReadonlyMap<string, HTMLElement>;
  register(name: string, node: HTMLElement): void;
  unregister(name: string): void;
}

function createRegistry(): FieldRegistry {
  const nodes = new Map<string, HTMLElement>();
  return {
    nodes,
    register: (name, node) => void nodes.set(name, node),
    unregister: (name) => void nodes.delete(name),
  };
}

const FieldRegistryContext = createContext<FieldRegistry>({
  nodes: new Map(),
  register: () => {},
  unregister: () => {},
});

export const useFieldRegistry = () => useContext(FieldRegistryContext);

/** The registry is read when a submit fails, never while drawing, so changing it draws nothing. */
export function FieldRegistryProvider({ children }: { children?: ReactNode }) {
  const [registry] = useState(createRegistry);
  return <FieldRegistryContext value={registry}>{children}</FieldRegistryContext>;
}
