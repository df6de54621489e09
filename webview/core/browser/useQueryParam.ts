import { useEffect, useState } from 'react';
import { getQueryParam, removeQueryParam } from './queryParams';

/** The page address's parameter, which is taken off the address unless `remove` is false. */
export function useQueryParam(name: string, remove = true): string | undefined {
  const read = () => ({ name, value: getQueryParam(name) });
  const [param, setParam] = useState(read);
  if (param.name !== name) setParam(read());
  useEffect(() => {
    if (remove) removeQueryParam(name);
  }, [name, remove]);
  return param.value;
}
