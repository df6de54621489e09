import { Receipt } from 'lucide-react';
import { useRef, useState } from 'react';
import { CryptoOrderType } from '@/api/crypto';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { notifyError } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { Text } from '@/ui-kit/text/Text';
import { CryptoIcon } from '../CryptoIcon';
import { cryptoText } from '../cryptoText';
import { CryptoQuoteReview } from './CryptoQuoteReview';
import { CryptoTradeForm } from './CryptoTradeForm';
import { CryptoTradeReceiptStep } from './CryptoTradeReceiptStep';
import { CryptoTradeStep, type TradeData } from './tradeWizard';

interface CryptoTradeDrawerProps {
  isOpen: boolean;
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

const nextStep = { trade: CryptoTradeStep.Review, review: CryptoTradeStep.Receipt };

type TradeWizardProps = Omit<CryptoTradeDrawerProps, 'isOpen'> & { onBusyChange: (isBusy: boolean) => void };

function TradeWizard({ type, onClose, onShowTransactions, onBusyChange }: TradeWizardProps) {
  const [step, setStep] = useState<CryptoTradeStep>(CryptoTradeStep.Trade);
  const [data, setData] = useState<TradeData>({});
  const [isUncertain, setUncertain] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const done = (found?: TradeData) => {
    if (step === CryptoTradeStep.Receipt) {
      onClose();
      return;
    }
    setData({ ...data, ...found });
    setStep(nextStep[step]);
  };
  const canGoBack = step === CryptoTradeStep.Review && !isUncertain && !isBusy;
  return (
    <>
      <CryptoTradeDrawerHeader
        activeStep={step}
        type={type}
        onBackClick={canGoBack ? () => setStep(CryptoTradeStep.Trade) : undefined}
      />
      <DrawerContent>
        <Wizard activeId={step} data={data} done={done} error={(failure: unknown) => notifyError({ message: failure })}>
          <CryptoTradeForm id={CryptoTradeStep.Trade} type={type} />
          <CryptoQuoteReview
            id={CryptoTradeStep.Review}
            type={type}
            onUncertain={() => setUncertain(true)}
            onShowTransactions={onShowTransactions}
            onBusyChange={(busy) => {
              setBusy(busy);
              onBusyChange(busy);
            }}
          />
          <CryptoTradeReceiptStep id={CryptoTradeStep.Receipt} />
        </Wizard>
      </DrawerContent>
    </>
  );
}

/** Buys or sells: amount, review at a price that holds for seconds, receipt. */
export function CryptoTradeDrawer({ isOpen, onClose, ...wizard }: CryptoTradeDrawerProps) {
  // Until the bank has answered, nobody leaves: the answer says whether money has moved.
  const isBusy = useRef(false);
  const close = () => {
    if (!isBusy.current) onClose();
  };
  return (
    <Drawer isOpen={isOpen} onClose={close} className="crypto-trade-drawer">
      <TradeWizard
        {...wizard}
        onClose={close}
        onBusyChange={(busy) => {
          isBusy.current = busy;
        }}
      />
    </Drawer>
  );
}
