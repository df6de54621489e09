import { useEffect, useState } from 'react';
import { L10nBundle, type BundleResources } from './bundles';
import { l10nService } from './l10nService';
import { addTranslations, hasTranslations, isTranslateEnabled } from './translator';

/** One request per bundle and page, however many texts wait for it; a failed one is forgotten. */
const requests = new Map<string, Promise<BundleResources>>();

export async function fetchL10nBundle(name: string): Promise<BundleResources> {
  if (name === L10nBundle.Default) throw new Error('[fetchL10nBundle] Cannot use the bundle `ui`.');
  if (!isTranslateEnabled()) return {};
  let request = requests.get(name);
  if (!request) {
    request = l10nService.getResourceBundle(name).then(({ data }) => data);
    requests.set(name, request);
    request.catch(() => requests.delete(name));
  }
  return request;
}

/** True once the bundle's texts can be read with `translate`. Many pages show nothing but keys without them. */
export async function loadL10nBundle(name: string): Promise<true> {
  const resources = await fetchL10nBundle(name).catch(() => fetchL10nBundle(name));
  if (!hasTranslations(name)) addTranslations(name, resources);
  return true;
}

/**
 * False while the bundles are on their way. A bundle that cannot be had does not
 * hold the screen back: default texts show, and the next screen asks again.
 */
export function useL10nBundle(names: string | readonly string[]): boolean {
  const [first] = useState(() => [names].flat());
  const [settled, setSettled] = useState(() => first.every(hasTranslations));
  useEffect(() => {
    let gone = false;
    void Promise.allSettled(first.map(loadL10nBundle)).then(() => {
      if (!gone) setSettled(true);
    });
    return () => {
      gone = true;
    };
  }, [first]);
  return settled;
}
