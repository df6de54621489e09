/*
 * Leads a trade through its three steps inside a drawer. The drawer holds the current step and the
 * collected data; the steps get both through the wizard and report back with done, which merges
 * what they found and moves on. When the review reports an uncertain outcome, a notice that leads
 * to the list of trades takes the wizard's place. While an order is being sent from the review,
 * neither closing nor going back works.
 */
import { Receipt } from 'lucide-react';
import { useState } from 'react';
import { CryptoOrderType } from '@/api/crypto';
import { useIsSending } from '@/core/orders';
import { Button } from '@/ui-kit/buttons/Button';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { Alert } from '@/ui-kit/layout/Alert';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { notifyError } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { CryptoIcon } from '../CryptoIcon';
import { cryptoColumn } from '../cryptoStyles';
import { cryptoText } from '../cryptoText';
import { CryptoQuoteReview } from './CryptoQuoteReview';
import { CryptoTradeForm } from './CryptoTradeForm';
import { CryptoTradeReceiptStep } from './CryptoTradeReceiptStep';
import { CryptoTradeStep, type TradeData } from './tradeWizard';

interface CryptoTradeDrawerProps {
  isOpen: boolean;
  /**
   * Not called while an order is being sent from the review; the drawer then ignores the wish to
   * close.
   */
  onClose: () => void;
  /** Closes the drawer and shows what was traded. */
  onShowTransactions: () => void;
  /** BUY or SELL. */
  type: CryptoOrderType;
}

interface CryptoTradeDrawerHeaderProps {
  activeStep: CryptoTradeStep;
  type: CryptoOrderType;
  /** Without it there is no way back. */
  onBackClick?: () => void;
}

/**
 * The receipt has one title and icon for both kinds of trade; the earlier steps are titled by
 * type, where whatever isn't a purchase reads as a sale.
 */
function CryptoTradeDrawerHeader({ activeStep, type, onBackClick }: CryptoTradeDrawerHeaderProps) {
  const isReceipt = activeStep === CryptoTradeStep.Receipt;
  const title = type === CryptoOrderType.Buy ? 'drawerTradeBuyTitle' : 'drawerTradeSellTitle';
  return (
    <>
      <DrawerHeader
        title={cryptoText(isReceipt ? 'drawerTradeReceiptTitle' : title)}
        icon={isReceipt ? <Receipt aria-hidden /> : <CryptoIcon />}
        goBack={onBackClick}
      />
      {activeStep === CryptoTradeStep.Review && (
        <AutoFocusElement className="text-center mb-3">
          <Text>{cryptoText('drawerTradeReviewSubTitle')}</Text>
        </AutoFocusElement>
      )}
    </>
  );
}

/**
 * The receipt has no entry, as nothing follows it: done has to deal with that step before it looks
 * here.
 */
const nextStep = { trade: CryptoTradeStep.Review, review: CryptoTradeStep.Receipt };

/** Nobody knows whether the trade was made: the list of trades does. */
const UncertainTrade = ({ onShowTransactions }: Pick<CryptoTradeDrawerProps, 'onShowTransactions'>) => (
  <div className={cryptoColumn}>
    <Alert status="warning" mb={3}>
      <Text as="p" weight="bold">
        {cryptoText('drawerReviewUncertainTitle')}
      </Text>
      {cryptoText('drawerReviewUncertainText')}
    </Alert>
    <Button block color="callToAction" onClick={onShowTransactions}>
      {cryptoText('drawerReviewUncertainButton')}
    </Button>
  </div>
);

/** Buys or sells: amount, review at a price that holds for seconds, receipt. Each opening needs a key of its own. */
export function CryptoTradeDrawer({ isOpen, onClose, onShowTransactions, type }: CryptoTradeDrawerProps) {
  const [step, setStep] = useState<CryptoTradeStep>(CryptoTradeStep.Trade);
  // Kept when the customer goes back from the review, so that the form can start with the account
  // and amount entered before.
  const [data, setData] = useState<TradeData>({});
  // Nothing here sets it back to false; a new key, and with it a new mount, does.
  const [isUncertain, setUncertain] = useState(false);
  // An uncertain trade leaves the step at Review but no longer counts as one, which takes away the
  // way back and lets the drawer close. In the line for isHeld the hook stands first, so that it
  // runs on each render whatever isReview says.
  const isReview = step === CryptoTradeStep.Review && !isUncertain;
  // Until the bank has answered, nobody leaves: the answer says whether money has moved.
  const isHeld = useIsSending() && isReview;
  const close = () => {
    if (!isHeld) onClose();
  };
  // The steps call it when they are finished. On the receipt it closes the drawer, and what is
  // passed is ignored.
  const done = (found?: TradeData) => {
    if (step === CryptoTradeStep.Receipt) {
      close();
      return;
    }
    // New findings replace older ones of the same name, so a second quote takes the place of the
    // first while the rest stays.
    setData({ ...data, ...found });
    setStep(nextStep[step]);
  };
  return (
    <Drawer isOpen={isOpen} onClose={close} className="crypto-trade-drawer">
      <CryptoTradeDrawerHeader
        activeStep={step}
        type={type}
        onBackClick={isReview && !isHeld ? () => setStep(CryptoTradeStep.Trade) : undefined}
      />
      <DrawerContent>
        {isUncertain ? (
          <UncertainTrade onShowTransactions={onShowTransactions} />
        ) : (
          <Wizard activeId={step} data={data} done={done} error={(failure: unknown) => notifyError({ message: failure })}>
            <CryptoTradeForm id={CryptoTradeStep.Trade} type={type} />
            <CryptoQuoteReview id={CryptoTradeStep.Review} type={type} onUncertain={() => setUncertain(true)} />
            <CryptoTradeReceiptStep id={CryptoTradeStep.Receipt} />
          </Wizard>
        )}
      </DrawerContent>
    </Drawer>
  );
}
