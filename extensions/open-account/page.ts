import { createElement } from 'react';
import { loadKit, type ExtensionContext } from '../host-contract';
import { providePage } from '../shared/later';
import { OpenAccountCard } from './OpenAccountCard';

const CARD = 'open-account-container1';

/** Two copies: narrow windows have no widgets beside the accounts, and show the second one. */
async function showCards(render: ExtensionContext['render']): Promise<void> {
  if (!(await loadKit())) return;
  const createCard = (className: string) => {
    const container = document.createElement('div');
    container.className = `${CARD} ${className}`;
    container.style.gridColumn = '1 / -1';
    render(createElement(OpenAccountCard), container);
    return container;
  };
  const widgets = document.querySelector('.account-widgets:not(.d-none)');
  widgets?.append(widgets.querySelector(`.${CARD}`) ?? createCard('mb-4'));
  if (document.querySelector(`.${CARD}.mobile`)) return;
  const neighbour = widgets ?? document.querySelector('.other-account-groups')?.parentElement;
  // The page was left meanwhile: what is drawn for no place would stay in memory.
  if (!neighbour) return;
  const mobileCard = createCard('mobile d-md-none');
  // The page's own room at the sides, in large text, too.
  mobileCard.style.margin = '0 min(1rem, 4.5vw)';
  neighbour.after(mobileCard);
}

providePage('open-account', showCards);
