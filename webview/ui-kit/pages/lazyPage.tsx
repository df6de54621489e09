import { useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';
import { velto } from '@/core/global';
import { ScreenLoading } from './ScreenLoading';

declare module '@/core/global' {
  interface VeltoGlobal {
    /** How extensions bring pages that arrive when they are first shown. */
    lazyPage?: typeof lazyPage;
  }
}

/**
 * A page whose code arrives when it is first shown. React's own `lazy` keeps a page
 * that has arrived back until its placeholder has stood for 300 ms; this one does not.
 */
export function lazyPage<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  placeholder: ReactNode = <ScreenLoading />,
): ComponentType<Props> {
  let Page: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  async function arrive(): Promise<void> {
    try {
      Page = (await load()).default;
    } finally {
      loading = undefined;
    }
  }

  return function LazyPage(props: Props) {
    const [outcome, setOutcome] = useState<{ error?: unknown }>({});
    useLayoutEffect(() => {
      if (Page) return;
      let isLeft = false;
      const show = (result: { error?: unknown }) => {
        if (!isLeft) setOutcome(result);
      };
      loading ??= arrive();
      loading.then(
        () => show({}),
        (error: unknown) => show({ error }),
      );
      return () => {
        isLeft = true;
      };
    }, []);

    if (outcome.error) throw outcome.error;
    return Page ? <Page {...props} /> : placeholder;
  };
}

velto.lazyPage = lazyPage;
