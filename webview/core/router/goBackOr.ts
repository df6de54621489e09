import { history } from './history';

/** One step back. Who came by the page's own address has none behind it, and goes to the given page. */
export function goBackOr(path: string): void {
  if (window.history.state?.index > 0) history.goBack();
  else history.replace(path);
}
