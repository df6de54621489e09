/*
 * Draws a card of links for opening accounts, reading the title, link names and addresses from the
 * application's texts at each render. Its components come from `kit`, so loadKit must have
 * succeeded before the card is rendered.
 */
import { hasText, kit, translate } from '../host-contract';

/** The bank numbers its links from 1; the first number without a text ends them. */
function readItems(): { text: string; url: string }[] {
  const items = [];
  // With texts for 1, 2 and 4, the loop ends at 3 and link 4 is not shown.
  for (let number = 1; hasText(`open-account.item.${number}.text`); number += 1) {
    items.push({ text: translate(`open-account.item.${number}.text`), url: translate(`open-account.item.${number}.url`) });
  }
  return items;
}

export function OpenAccountCard() {
  const { Card, Heading } = kit;
  return (
    <Card>
      <div className="card-content">
        <Heading tag="h3" size="h3">
          {translate('open-account.title')}
        </Heading>
        <div className="account-opening-items">
          {readItems().map(({ text, url }) => (
            <p key={text} className="account-opening-item mt-3 mb-0">
              <a href={url} target="_blank" rel="noopener noreferrer">
                {text}
              </a>
            </p>
          ))}
        </div>
      </div>
    </Card>
  );
}
