import { history, type History } from './history';

/** One step back. Who came by the page's own address has none behind it, and goes to the given page. */
export function goBackOr(path: string, own: Pick<History, 'goBack' | 'replace'> = history): void {
  if (window.history.state?.index > 0) own.goBack();
  else own.replace(path);
}
