import { history, type History } from './history';

/** One step back. Who came by the page's own address has none behind it, and goes to the given page. */
export function goBackOr(path: string, own: Pick<History, 'goBack' | 'replace'> = history): void {
  if (window.history.state?.behind?.length) own.goBack();
  else own.replace(path);
}

/**
 * From a page that is over, such as that of a deleted payee, to the one above: at once, so that nobody reads there that
 * it is missing. The page above then doesn't stand twice among those behind.
 */
export function endPage(path: string, own: Pick<History, 'replace' | 'goUpTo'> = history, ended = history.location.pathname): void {
  own.replace(path);
  own.goUpTo(path, ended);
}
