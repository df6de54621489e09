import { useEffect, useState } from 'react';
import { getQueryParam, removeQueryParam } from './queryParams';

/** The page address's parameter, which is taken off the address unless `remove` is false. */
export function useQueryParam(name: string, remove = true): string | undefined {
  const [read, setRead] = useState<{ name: string; value: string | undefined }>();
  useEffect(() => {
    const value = getQueryParam(name);
    // A second reading, after the first one has removed the parameter, must not lose its value.
    setRead((current) => (value === undefined && current?.name === name ? current : { name, value }));
    if (remove) removeQueryParam(name);
  }, [name, remove]);
  return read?.value;
}
