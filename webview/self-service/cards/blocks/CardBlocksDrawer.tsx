/*
 * Shows the block settings of one card on two tabs that share one form. `CardSettings` is given
 * the functions to load and save: loading turns stored meters into whole miles through
 * `toCardBlocks`, and the service turns them back on the way out. The selected tab decides which
 * fields are drawn and which rules are in force, and a change of tab goes through `leave` first.
 */
import { ShieldBan } from 'lucide-react';
import { useState } from 'react';
import type { PaymentCard } from '@/api/card-accounts';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { cardControlsService } from '../cardControlsService';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardSettings } from '../CardSettings';
import { RegionBlocksTab } from '../regions/RegionBlocksTab';
import type { CardLock } from '../useCardLock';
import { cardBlocksSchema, CardBlocksTab } from './cardBlocksSchema';
import { toCardBlocks } from './cardBlockValues';
import { TransactionBlocksTab } from './TransactionBlocksTab';

const blockTexts = {
  cancel: texts.cardBlockCancelButton,
  submit: texts.cardBlockSubmitButton,
  success: texts.cardBlockSuccess,
  discard: {
    title: texts.cardBlockPromptModalTitle,
    text: texts.cardBlockPromptModalText,
    cancelText: texts.cardBlockPromptModalCancelButton,
    confirmText: texts.cardBlockPromptModalConfirmButton,
  },
};

/** Which payments the bank declines on a card. */
export function CardBlocksDrawer({ card, lock }: { card: PaymentCard; lock: CardLock }) {
  // Lives outside the form values because the validation schema is built from it: after a switch,
  // the next render hands `CardSettings` the rules of the new tab.
  const [tab, setTab] = useState<CardBlocksTab>(CardBlocksTab.Transaction);
  // When `leave` reports edits, the switch goes here whichever tab was pressed; without edits it
  // goes to the pressed one. This works because there are exactly two tabs, and a third would need
  // another way to choose.
  const otherTab = tab === CardBlocksTab.Region ? CardBlocksTab.Transaction : CardBlocksTab.Region;
  return (
    <CardSettings
      name="card-block"
      title={texts.manageCardBlocks}
      icon={ShieldBan}
      // The lock is part of the record: a save could undo one that is still on its way.
      disabled={lock.isRunning}
      load={async () => toCardBlocks(await cardControlsService.getCardAccountSettings(card.id))}
      save={(blocks) => cardControlsService.setCardAccountSettings(card.id, blocks)}
      validationSchema={cardBlocksSchema(tab)}
      texts={blockTexts}
    >
      {(leave) => (
        <>
          <Tabs
            selected={tab}
            fullWidth
            className="mb-4"
            onChange={(pressed: CardBlocksTab) => leave((hadEdits) => setTab(hadEdits ? otherTab : pressed))}
          >
            <Tab
              value={CardBlocksTab.Transaction}
              label={texts.cardBlockTransactionTab}
              className="transaction-blocks-tab"
            />
            <Tab value={CardBlocksTab.Region} label={texts.cardBlockRegionTab} className="region-blocks-tab" />
          </Tabs>
          {tab === CardBlocksTab.Region ? <RegionBlocksTab /> : <TransactionBlocksTab card={card} />}
        </>
      )}
    </CardSettings>
  );
}
