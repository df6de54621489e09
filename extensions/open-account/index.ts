import { isMobileApp, type ExtensionContext } from '../host-contract';
import { createLaterPatch } from '../shared/later';
import { registerPageWatcher } from '../shared/pageWatcher';

const showCards = createLaterPatch<[ExtensionContext['render']]>('open-account');
const CARD = 'open-account-container1';

/** The application's own widgets arrive one by one, and the card stands below them. Phones have only the accounts. */
function isCardMissing(): boolean {
  const widgets = document.querySelector('.account-widgets:not(.d-none)');
  if (widgets) return widgets.childElementCount > 0 && !widgets.lastElementChild?.classList.contains(CARD);
  return Boolean(document.querySelector('.other-account-groups')) && !document.querySelector(`.${CARD}`);
}

registerPageWatcher({
  eventName: 'OpenAccount',
  callOncePerPage: true,
  isTargetPage: (route) => !isMobileApp() && /^accounts\/overview/i.test(route),
  filter: isCardMissing,
  eventCallback: (_change, { render }) => showCards(render),
});
