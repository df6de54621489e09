import type { ComponentType } from 'react';
import { velto } from '../host-contract';

/** Set by the build; it changes with the page file. */
declare const PAGE_VERSION: string;

/** Called by a bundle's page file, with a screen or whatever else its first script waits for. */
export function providePage(name: string, content: unknown): void {
  (velto.extensionPages ??= {})[name] = content;
}

/** The screen that the bundle's page file provides, or one member of what it provides. */
export const createLaterPage = <Props extends object>(name: string, member?: string): ComponentType<Props> =>
  velto.createLaterPage!<Props>({ name, version: PAGE_VERSION, member });

/** The function that the bundle's page file provides, called once it is there. */
export const createLaterPatch = <Values extends unknown[]>(name: string, member?: string): ((...values: Values) => void) =>
  velto.createLaterPatch!<Values>({ name, version: PAGE_VERSION, member });
