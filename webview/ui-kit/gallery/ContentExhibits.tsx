/*
 * Shows the parts that carry content: lists, messages, tiles, widgets, marks and an accordion. The
 * rows of the list come from the gallery's accounts, and the other samples are written out in
 * place. Rows, one tile and the card share a counter, whose status text proves that a press
 * arrived, while the collapsible widget has its open state held here.
 */
import { Banknote, CreditCard, HelpCircle, Send } from 'lucide-react';
import { useState } from 'react';
import { formatCurrency } from '@/ui-kit/format';
import { Icon } from '@/ui-kit/icons/Icon';
import { Accordion } from '@/ui-kit/layout/Accordion';
import { Alert } from '@/ui-kit/layout/Alert';
import { Badge } from '@/ui-kit/layout/Badge';
import { Tag } from '@/ui-kit/layout/Tag';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { AccountLookup } from './AccountLookup';
import { Exhibit } from './Exhibit';
import { accounts } from './galleryData';

/**
 * `as const` keeps the four literal types, which a plain array would widen to `string`. The
 * sentence in each message is built from the status: `info` reads "information", `error` reads "an
 * error", and the other two take the article "a", as in "a warning".
 */
const statuses = ['success', 'info', 'warning', 'error'] as const;

export function ContentExhibits() {
  // The widget does not keep this itself: it gets the value as `expanded` and asks for the
  // opposite through `onExpand`. Without that handler it would stay as it is drawn first, which is
  // open.
  const [expanded, setExpanded] = useState(true);
  // One count for everything that can be pressed: two presses on rows and one on the tile read
  // "Pressed 3 times". At zero the condition gives `false`, which React draws as nothing, so the
  // status element is there but empty. Closed accounts are passed on as disabled rows.
  const [pressed, setPressed] = useState(0);

  // Two columns on a grid of twelve: 8 and 4 parts side by side on large screens. Below that width
  // each takes all 12, so the tiles and marks move under the list and the messages.
  return (
    <div className="row">
      <div className="col-12 col-lg-8">
        <Exhibit title="A list">
          <SummaryList>
            {accounts.map(({ id, name, number, balance, kind, closed }) => (
              <SummaryListItem
                key={id}
                leftText={kind}
                centerText={name}
                centerSubtext={number}
                rightText={formatCurrency(balance)}
                rightSubtext="Balance"
                disabled={closed}
                onClick={() => setPressed((count) => count + 1)}
              />
            ))}
          </SummaryList>
        </Exhibit>
        <Exhibit title="The same list while it loads">
          <ListPlaceholder />
        </Exhibit>
        <Exhibit title="An answer that comes too late">
          <AccountLookup />
        </Exhibit>
        <Exhibit title="Messages on the page">
          {statuses.map((status) => (
            <Alert key={status} status={status} mb={2}>
              This is how {status === 'info' ? 'information' : status === 'error' ? 'an error' : `a ${status}`} looks.
            </Alert>
          ))}
        </Exhibit>
      </div>
      <div className="col-12 col-lg-4">
        <Exhibit title="Tiles and widgets">
          <ActionTile
            className="mb-3"
            icon={<Icon icon={Send} size={28} />}
            title="Send money"
            onClick={() => setPressed(pressed + 1)}
          />
          <ActionTile
            className="mb-3"
            icon={<Icon icon={Banknote} size={28} />}
            title="Pay a bill"
            color="callToAction"
            to="/gallery"
          />
          <ActionTile className="mb-3" icon={<Icon icon={HelpCircle} size={28} />} title="Not for you" disabled />
          <WidgetCard
            className="mb-3"
            icon={<Icon icon={CreditCard} size={28} />}
            title="Replace a card"
            subtitle="Lost, stolen or worn out"
            onClick={() => setPressed(pressed + 1)}
          />
          <CollapsibleWidget
            icon={<Icon icon={CreditCard} size={28} />}
            title="Card controls"
            expanded={expanded}
            onExpand={() => setExpanded(!expanded)}
          >
            Everything about your cards.
          </CollapsibleWidget>
          <p role="status">{pressed > 0 && `Pressed ${pressed} times`}</p>
        </Exhibit>
        <Exhibit title="Nothing to show">
          <MessagePanel title="All caught up" text="New messages appear here." />
        </Exhibit>
        <Exhibit title="Marks" row>
          <Tag>Default</Tag>
          <Tag variant="primary">Primary</Tag>
          <Tag variant="callToAction">Call to action</Tag>
          <Badge badgeCount={3}>
            <Icon icon={CreditCard} />
          </Badge>
          <Badge badgeCount={120}>
            <Icon icon={CreditCard} />
          </Badge>
          <CircularProgress />
        </Exhibit>
        <Exhibit title="Accordion">
          <Accordion title="What does it cost?" defaultClosed>
            Nothing at all.
          </Accordion>
        </Exhibit>
      </div>
    </div>
  );
}
