import { useEffect, useRef, useState } from 'react';
import type { Institution } from '@/api/aggregation';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { aggregationL10n } from './aggregationL10n';
import { searchInstitutions } from './aggregationServices';

const TYPING_PAUSE = 100;

/** The institutions for the text typed last, also when the answer to an earlier one comes later. */
export function useInstitutionSearch() {
  const [results, setResults] = useState<Institution[]>();
  const latest = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      latest.current += 1;
    },
    [],
  );

  const ask = async (text: string, search: number) => {
    try {
      const found = await searchInstitutions(text);
      if (search !== latest.current) return;
      destroyNotifications(ToastType.Error);
      setResults(found);
    } catch (failure) {
      if (search === latest.current) notifyError({ message: failure, defaultText: aggregationL10n.error.general });
    }
  };

  const search = (text: string) => {
    clearTimeout(timer.current);
    const number = ++latest.current;
    if (text.trim()) timer.current = setTimeout(() => void ask(text, number), TYPING_PAUSE);
    else setResults([]);
  };
  return [results, search] as const;
}
