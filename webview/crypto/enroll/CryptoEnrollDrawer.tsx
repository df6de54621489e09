/*
 * Runs the enrolment in a drawer as a wizard of two steps, sign-up and tax information. A step
 * reports its result through done, which stores it and either moves on or shows the success
 * dialog; a step's error brings up the dialog about the terms. Step, collected data and open
 * dialog are state of EnrollWizard, inside the Drawer, while the caller owns whether the drawer is
 * open. Closing the success dialog ends the flow and leads to the new account if its id is known.
 */
import { useState } from 'react';
import type { CryptoEligibility } from '@/api/crypto';
import { useHistory } from '@/core/router';
import { isEnabled } from '@/core/settings';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { useAppTheme } from '@/ui-kit/style';
import { CryptoIcon } from '../CryptoIcon';
import { CryptoInfoModal } from '../CryptoInfoModal';
import { cryptoText } from '../cryptoText';
import { CryptoSignUpStep } from './CryptoSignUpStep';
import { CryptoTaxInformationStep } from './CryptoTaxInformationStep';
import { CryptoEnrollStep, type EnrollData } from './enrollment';
import { UnsavedModal } from './UnsavedModal';

export interface CryptoEnrollDrawerProps {
  isOpen: boolean;
  /**
   * Runs when the drawer is closed, when an unchanged form is cancelled, when the customer leaves
   * despite unsaved entries, and after success. The caller must set isOpen to false in it if the
   * drawer is to go.
   */
  onClose: () => void;
  /**
   * Handed on to the sign-up step, where it decides which questions are asked.
   */
  eligibilityCheck: CryptoEligibility;
  /** False where the drawer is all there is. */
  allowClose?: boolean;
}

function EnrollWizard({ onClose, eligibilityCheck, allowClose = true }: Omit<CryptoEnrollDrawerProps, 'isOpen'>) {
  const history = useHistory();
  const { images } = useAppTheme();
  const [step, setStep] = useState<CryptoEnrollStep>(CryptoEnrollStep.SignUp);
  // What the steps have reported so far. The Wizard gets it back as its data, and finish reads the
  // account's id from it.
  const [data, setData] = useState<EnrollData>({});
  // One value for three dialogs, so no two of them can be open together; undefined means none.
  const [dialog, setDialog] = useState<'terms' | 'unsaved' | 'success'>();
  const closeDialog = () => setDialog(undefined);
  const isSignUp = step === CryptoEnrollStep.SignUp;
  // Needs the setting and also a picture in the current theme, as the sign-up step draws that
  // picture as its banner. The same flag picks the success text, so banner and text agree.
  const isBonusEnabled = isEnabled('crypto.currency.sign.up.bonus.enabled') && Boolean(images.cryptoSignUpIncentive);

  // Both steps end here. The active step tells them apart: after sign-up the tax step follows,
  // after the tax step the success dialog.
  const done = (found: EnrollData) => {
    setData({ ...found, ...data });
    if (isSignUp) setStep(CryptoEnrollStep.TaxInformation);
    else setDialog('success');
  };
  // Undefined where closing isn't allowed, so the steps get no cancel handler at all. Otherwise an
  // untouched form closes at once, and a changed one asks first through the "unsaved" dialog.
  const cancel = allowClose ? (hasChanged: boolean) => (hasChanged ? setDialog('unsaved') : onClose()) : undefined;
  // Serves both the button and any other closing of the success dialog, so the customer reaches
  // the account either way.
  const finish = () => {
    closeDialog();
    onClose();
    // An id of 42 leads to /accounts/crypto/42?firstTime=true. Without an id the flow ends with
    // the closed drawer and the customer stays on the page.
    if (data.userAccountId) history.push(`/accounts/crypto/${data.userAccountId}?firstTime=true`);
  };

  return (
    <>
      <DrawerHeader
        allowClose={allowClose}
        title={cryptoText(isSignUp ? 'drawerEnrollSignUpTitle' : 'drawerEnrollTaxInfoTitle')}
        subTitle={cryptoText(isSignUp ? 'drawerEnrollSignUpSubTitle' : 'drawerEnrollTaxInfoSubTitle')}
        icon={<CryptoIcon />}
      />
      <DrawerContent>
        <Wizard activeId={step} data={data} done={done} error={() => setDialog('terms')}>
          <CryptoSignUpStep
            id={CryptoEnrollStep.SignUp}
            onCancel={cancel}
            eligibilityCheck={eligibilityCheck}
            isBonusEnabled={isBonusEnabled}
          />
          <CryptoTaxInformationStep id={CryptoEnrollStep.TaxInformation} onCancel={cancel} />
        </Wizard>
      </DrawerContent>
      <CryptoInfoModal
        isOpen={dialog === 'success'}
        onClose={finish}
        icon={<CryptoIcon size={3} />}
        title={cryptoText('drawerEnrollSuccessModalTitle')}
        text={cryptoText(isBonusEnabled ? 'drawerEnrollSuccessWithIncentiveModalText' : 'drawerEnrollSuccessModalText')}
        closeBtnText={cryptoText('drawerEnrollSuccessModalConfirmBtn')}
        onCloseBtnClick={finish}
      />
      <CryptoInfoModal
        isOpen={dialog === 'terms'}
        onClose={closeDialog}
        title={cryptoText('drawerEnrollTocModalTitle')}
        text={cryptoText('drawerEnrollTocModalText')}
        closeBtnText={cryptoText('drawerEnrollTocModalConfirmBtn')}
        onCloseBtnClick={closeDialog}
      />
      <UnsavedModal isOpen={dialog === 'unsaved'} onClose={closeDialog} onLeave={onClose} />
    </>
  );
}

/** Joining: the terms, then what the tax office wants to know. Each opening begins anew. */
export const CryptoEnrollDrawer = ({ isOpen, onClose, ...wizard }: CryptoEnrollDrawerProps) => (
  <Drawer isOpen={isOpen} onClose={onClose} className="crypto-enroll-drawer">
    <EnrollWizard {...wizard} onClose={onClose} />
  </Drawer>
);
