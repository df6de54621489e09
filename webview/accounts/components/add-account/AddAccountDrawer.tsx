/*
 * Lets the customer link accounts of another institution or enter one by hand, in a drawer. Where
 * both ways are open the drawer starts with a choice; otherwise it starts in one of the two steps,
 * with no choice to go back to. Both steps end in `finish`, which closes the drawer if it is still
 * shown and fetches the accounts if it is not. The online step runs under a changed drawer
 * context, so that a hold it takes covers the way back as well as the drawer.
 */
import { Suspense, useCallback, useState } from 'react';
import { dispatch } from '@/core/global';
import { hasPermission } from '@/core/settings';
import { AccountAggregation, isAggregationEnabled } from '@/financial-wellness/public';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { KeptStep } from '@/ui-kit/flows/KeptStep';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { BankIcon } from '@/ui-kit/icons/BankIcon';
import { Card } from '@/ui-kit/layout/Card';
import { notifyInfo } from '@/ui-kit/notifications';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerContext, useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { useAskingClose } from '@/ui-kit/overlays/useAskingClose';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { Heading } from '@/ui-kit/text/Heading';
import { accountFormTexts as texts } from '../../accountTexts';
import { accountsActions } from '../../state/accountsActions';
import { OfflineAccountForm } from './OfflineAccountForm';

const AddAccountStep = {
  SelectType: 'SELECT_TYPE',
  OnlineAccount: 'ONLINE_ACCOUNT',
  OfflineAccount: 'OFFLINE_ACCOUNT',
} as const;
/**
 * Shares its name with the object above: as a type it is the union of the three strings, so
 * setStep accepts no other.
 */
type AddAccountStep = (typeof AddAccountStep)[keyof typeof AddAccountStep];

/**
 * A function and not a constant, so the permission is read when the drawer needs it and not when
 * the module loads.
 */
const canAddOffline = () => hasPermission('accounts.offline.create');
const hasChoice = () => isAggregationEnabled() && canAddOffline();

/**
 * With both ways open the choice comes first. With the permission but no aggregation it is the
 * form, and without the permission it is the online step, whatever the aggregation setting says.
 */
function getInitialAddAccountStep(): AddAccountStep {
  if (hasChoice()) return AddAccountStep.SelectType;
  return canAddOffline() ? AddAccountStep.OfflineAccount : AddAccountStep.OnlineAccount;
}

const SelectAccountTypeStep = ({ onChoose }: { onChoose(step: AddAccountStep): void }) => (
  <div className="select-account-type">
    <Heading size="h3" weight="light" mb={4} className="text-center">
      {texts.subtitle()}
    </Heading>
    <div className="row">
      <div className="col-12 col-md-6 mb-3">
        <OutlinedButton contrast block className="add-online-account-btn" onClick={() => onChoose(AddAccountStep.OnlineAccount)}>
          {texts.addOnlineAccountBtn()}
        </OutlinedButton>
      </div>
      <div className="col-12 col-md-6 mb-3">
        <OutlinedButton contrast block className="add-offline-account-btn" onClick={() => onChoose(AddAccountStep.OfflineAccount)}>
          {texts.addOfflineAccountBtn()}
        </OutlinedButton>
      </div>
    </div>
  </div>
);

/**
 * Spread onto AccountAggregation as they are, so these names must stay the ones it takes.
 */
interface OnlineAccountStepProps {
  onAccountAdded(): void;
  /**
   * Left out when there is no choice to return to.
   */
  goBack?(): void;
}

/**
 * The boundary keeps the wait inside this step: if AccountAggregation suspends, only this part
 * gives way to the placeholder, and the drawer's header stays in place.
 */
const OnlineAccountStep = (props: OnlineAccountStepProps) => (
  <div className="add-online-account">
    <Suspense fallback={<AggregationLoading />}>
      <AccountAggregation {...props} />
    </Suspense>
  </div>
);

interface AddAccountDrawerProps {
  isOpen: boolean;
  onClose(): void;
  allowClose?: boolean;
}

/** Lives as long as the drawer is open: the next time begins with the choice again. */
function AddAccountContent({ onClose, allowClose }: Omit<AddAccountDrawerProps, 'isOpen'>) {
  // The function is passed without being called, so it only sets the first step; a permission that
  // changes later doesn't move the customer to another one.
  const [step, setStep] = useState(getInitialAddAccountStep);
  const isShown = useIsShown();
  const isOnline = step === AddAccountStep.OnlineAccount;
  // The pages of other institutions need the whole width of a phone.
  const noGutters = useIsMobile() && isOnline;
  // Undefined without a choice, which takes the way back from the header and from the online step
  // alike.
  const toChoice = hasChoice() ? () => setStep(AddAccountStep.SelectType) : undefined;
  const drawer = useDrawerContext();
  // Taken out of the context object so that the callback below depends on this function alone and
  // not on the whole object.
  const holdDrawer = drawer.hold;
  // What another bank has asked can't be taken up again: the way back asks first, as the drawer's cross does.
  const { close: askBack, hold: holdStep, question } = useAskingClose(toChoice);
  // Takes two holds as one, on the drawer and on the way back, and returns one function that
  // releases both. Releasing just one would leave the customer being asked about a step that is
  // over. It is memoised so that an effect depending on it isn't run again at each render while
  // the two holds stay the same.
  const hold = useCallback(() => {
    const releases = [holdDrawer(), holdStep()];
    return () => releases.forEach((release) => release());
  }, [holdDrawer, holdStep]);
  // Whether the drawer is shown is asked when the work ends and not at render, since an answer can
  // arrive after the customer has closed it.
  const finish = () => {
    if (isShown()) onClose();
    // Whoever had closed the drawer before the bank was done has read the accounts too early.
    else dispatch(accountsActions.getAccounts());
  };
  // The notice belongs to the online step alone: the offline form shows its own success message
  // before it calls `finish`, so moving this into `finish` would show two there.
  const finishOnline = () => {
    notifyInfo({ message: [texts.completedText(), texts.completedSubtext()] });
    finish();
  };
  // The header goes back through askBack, so a question can come first; the online step gets
  // toChoice itself and returns without one. The changed context wraps only the online step, so
  // the offline form still sees the drawer's own.
  return (
    <>
      <DrawerHeader
        title="accounts.add.title"
        icon={BankIcon}
        allowClose={allowClose}
        showBackBtn={step !== AddAccountStep.SelectType}
        goBack={toChoice && askBack}
      />
      <DrawerContent noGutters={noGutters}>
        <Card noGutters={noGutters}>
          {step === AddAccountStep.SelectType && <SelectAccountTypeStep onChoose={setStep} />}
          {isOnline && (
            <DrawerContext value={{ ...drawer, hold }}>
              <OnlineAccountStep onAccountAdded={finishOnline} goBack={toChoice} />
            </DrawerContext>
          )}
          <KeptStep isShown={step === AddAccountStep.OfflineAccount}>
            <OfflineAccountForm onSuccess={finish} />
          </KeptStep>
        </Card>
      </DrawerContent>
      {question}
    </>
  );
}

/** Adds an account to the customer's list: one of another institution, or one kept by hand. */
export default function AddAccountDrawer({ isOpen, onClose, allowClose }: AddAccountDrawerProps) {
  // The content has to be a component below Drawer: useDrawerContext reads the nearest provider
  // above its caller, and called here it would look past this drawer.
  return (
    <Drawer isOpen={isOpen} onClose={onClose} className="add-account-drawer">
      <AddAccountContent onClose={onClose} allowClose={allowClose} />
    </Drawer>
  );
}
