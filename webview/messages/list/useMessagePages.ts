import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import {
  hasMorePages,
  mergeMessagePage,
  nextPages,
  type ListedMessage,
  type MessageCriteria,
  type MessagePage,
} from '../state/messagePages';

type ReadPage<Message> = (page: number, criteria: MessageCriteria) => Promise<MessagePage<Message>>;

interface Shown<Message> {
  page?: MessagePage<Message>;
  /** What the page was searched for: a later search may still be under way, or lost. */
  found: MessageCriteria;
  /** The whole list could not be read; what stands there belongs to an older search. */
  hasFailed: boolean;
  /** As the page was opened: its title is read first, and nothing in the list takes the focus. */
  isUntouched: boolean;
  /** The first message that the last answer to the customer has brought; it takes the focus. */
  firstNewId?: number;
}

export interface MessagePages<Message> extends Shown<Message> {
  criteria: MessageCriteria;
  isLoading: boolean;
  /** Begins at the first page. */
  search(criteria: MessageCriteria): void;
  showMore(): Promise<void>;
  /** Reads again as much as is shown, and answers what is there now. */
  reload(): Promise<MessagePage<Message> | undefined>;
  /** The same unasked: the list stays as it is where that can't be had. */
  refresh(): Promise<MessagePage<Message> | undefined>;
  /** Puts right what the bank has been told already. What takes messages away also moves the bank's pages. */
  change(fix: Fix<Message>, takesAway?: boolean): void;
}

type Fix<Message> = (page: MessagePage<Message>) => MessagePage<Message>;

const joinPages = <Message extends ListedMessage>(pages: MessagePage<Message>[], start?: MessagePage<Message>) =>
  pages.reduce((joined: MessagePage<Message> | undefined, page) => (joined ? mergeMessagePage(joined, page) : page), start)!;

/** A list of messages that grows page by page. Of two answers, the one asked for last counts. */
export function useMessagePages<Message extends ListedMessage>(readPage: ReadPage<Message>): MessagePages<Message> {
  const [criteria, setCriteria] = useState<MessageCriteria>({});
  const [shown, setShown] = useState<Shown<Message>>({ found: criteria, hasFailed: false, isUntouched: true });
  const [isLoading, setLoading] = useState(true);
  // Answers come when the screen has been drawn anew since.
  const latest = useRef({ shown, criteria });
  useLayoutEffect(() => {
    latest.current = { shown, criteria };
  });
  const isShown = useIsShown();
  /** With the fixes that its answer may not know of. */
  const runningRead = useRef<Fix<Message>[]>(undefined);

  async function read(numbers: number[], wanted: MessageCriteria, show: (pages: MessagePage<Message>[]) => void) {
    // Whatever was read for a list that is gone would still count as seen.
    if (!isShown()) return;
    const thisRead: Fix<Message>[] = [];
    const isCurrent = () => runningRead.current === thisRead;
    runningRead.current = thisRead;
    setLoading(true);
    try {
      const pages = await Promise.all(numbers.map((number) => readPage(number, wanted)));
      if (isCurrent()) show(pages.map((page) => thisRead.reduce((fixed, fix) => fix(fixed), page)));
    } catch (error) {
      if (isCurrent()) throw error;
    } finally {
      if (isCurrent()) {
        runningRead.current = undefined;
        setLoading(false);
      }
    }
  }

  /** The first so many pages in place of what is shown. */
  const replace = async (count: number, wanted: MessageCriteria, takesFocus: boolean, isAsked = true) => {
    let page: MessagePage<Message> | undefined;
    await read([...Array(count).keys()], wanted, (pages) => {
      const joined = joinPages(pages);
      page = joined;
      setShown((old) => ({
        page: joined,
        found: wanted,
        hasFailed: false,
        isUntouched: !old.page && !takesFocus,
        firstNewId: takesFocus ? joined.results[0]?.id : undefined,
      }));
    }).catch(() => setShown((old) => ({ ...old, hasFailed: old.hasFailed || isAsked })));
    return page;
  };

  const reload = (isAsked = true) => {
    const { page } = latest.current.shown;
    const count = page ? Math.ceil(page.results.length / (page.page.size || 1)) : 1;
    return replace(Math.max(1, count), latest.current.criteria, false, isAsked);
  };

  const showMore = async () => {
    const { page } = latest.current.shown;
    if (!page) return;
    try {
      await read(nextPages(page), latest.current.criteria, (pages) => {
        setShown((old) => {
          const joined = joinPages(pages, old.page);
          return { ...old, page: joined, hasFailed: false, firstNewId: joined.results[old.page?.results.length ?? 0]?.id };
        });
      });
    } catch (error) {
      notifyError({ message: error });
    }
  };

  const begin = useEffectEvent(() => void replace(1, criteria, false));
  useEffect(() => {
    begin();
    return () => {
      runningRead.current = undefined;
    };
  }, []);

  // A delete may take away all that is shown and leave more at the bank.
  const isEmptied = Boolean(shown.page && !shown.page.results.length && hasMorePages(shown.page));
  const refill = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isEmptied) refill();
  }, [isEmptied]);

  return {
    ...shown,
    criteria,
    isLoading,
    search: (wanted) => {
      setCriteria(wanted);
      void replace(1, wanted, true);
    },
    showMore,
    reload: () => reload(),
    refresh: () => reload(false),
    change: (fix, takesAway = false) => {
      setShown((old) => ({ ...old, isUntouched: false, page: old.page && fix(old.page) }));
      // The answer on its way is from before the change.
      if (takesAway && runningRead.current) void reload();
      else runningRead.current?.push(fix);
    },
  };
}
