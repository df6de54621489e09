/*
 * Offers the card replacement as a widget that opens a drawer, provided there is at least one
 * card. The drawer stands outside that condition and gets a new key with each opening, which
 * discards the step, the chosen card and the entries of the time before.
 */
import { CreditCard } from 'lucide-react';
import { useState } from 'react';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { CardReplacementDrawer, type CardReplacementProps } from './CardReplacementDrawer';

export function CardReplacementWidget(props: CardReplacementProps) {
  const [isOpen, setOpen] = useState(false);
  // Whoever opens it again while it still slides away begins anew, too.
  const [opening, setOpening] = useState(0);
  const open = () => {
    // Going from 0 to 1, for example, changes the key, and React mounts a fresh form instead of
    // keeping the old one.
    setOpening(opening + 1);
    setOpen(true);
  };
  const close = () => setOpen(false);
  return (
    <>
      {props.cards.length > 0 && (
        <WidgetCard
          className="card-replacement-widget"
          headerClassName="card-replacement-widget-header"
          icon={<CreditCard />}
          title={texts.replaceCardTitle}
          subtitle={texts.replaceCardSubtitle}
          hoverable
          onClick={open}
        />
      )}
      {/* Outlasts the last card: its confirmation still has to be read. */}
      <Drawer isOpen={isOpen} onClose={close} className="card-replacement-drawer">
        <CardReplacementDrawer key={opening} {...props} onClose={close} />
      </Drawer>
    </>
  );
}
