/*
 * Shows one token of the customer's profile and lets them change the account behind it, change the
 * contact of a tag, or remove the token. A pressed row calls `ask`, which sets the preselected
 * choice and the open question, and the dialog for that question confirms through its own handler.
 * The handlers describe the change as a partial profile and give it to `save`. The token on
 * display is looked up in the store on each render, so a changed profile shows here without a new
 * visit.
 */
import { QrCode } from 'lucide-react';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ZelleTokenType, type ZelleProfileToken } from '@/api/zelle';
import { useHistory, useLocation } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { accountLabel, accountOptionLabel } from '@/ui-kit/format';
import { RadioGroup, type RadioGroupProps } from '@/ui-kit/forms/RadioGroup';
import { Icon } from '@/ui-kit/icons/Icon';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { findAccount, isSameAccount } from '../model/accounts';
import { formatZelleToken, isSameToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { readQrProfiles, showQrCodes } from '../qr/qrCodes';
import { ZelleTokenCarousel } from '../qr/ZelleTokenCarousel';
import { ZelleWorksheetType } from '../state/records';
import { useZelleConfig } from '../state/zelleConfig';
import { useZelleResources } from '../state/ZelleResources';
import { getEligibleAccounts, getZelleProfile } from '../state/zelleSlice';
import { manageProfilesTexts, tokenDetailTexts as texts } from '../texts/settingsTexts';
import { loadingTexts, say } from '../texts/zelleText';
import { useProfileChange } from './changeProfile';
import { ZelleSettingsListItem } from './ZelleSettingsListItem';

const useStyles = makeStyles(({ palette }) => ({
  remove: { color: palette.error.main, borderColor: palette.error.main },
  breakable: { minWidth: 0, overflowWrap: 'anywhere' },
}));

type Question = 'account' | 'contact' | 'unregister';

interface ChoiceQuestionProps {
  title: string;
  items: RadioGroupProps['items'];
  /**
   * The value of the selected item; while it is empty, the confirm button is disabled.
   */
  chosen: string;
  onChoose(value: string): void;
  onConfirm(): unknown;
  onClose(): void;
}

/**
 * `dialog` gathers the remaining props, `onConfirm` and `onClose`, for the modal. The page renders
 * this component only while its question is open, which is why `isOpen` is constant.
 */
const ChoiceQuestion = ({ title, items, chosen, onChoose, ...dialog }: ChoiceQuestionProps) => (
  <ConfirmModal
    {...dialog}
    isOpen
    title={title}
    cancelText={say(texts.cancelBtn)}
    confirmText={say(texts.saveBtn)}
    confirmDisabled={!chosen}
  >
    <RadioGroup name="choice" aria-label={title} items={items} selected={chosen} onChange={onChoose} />
  </ConfirmModal>
);

/** One contact or tag: the account behind it, the contact of a tag, and the way out. */
export default function ZelleTokenDetails() {
  const history = useHistory();
  const classes = useStyles();
  // The state has to carry the token, which is the object as it was when its row was pressed.
  const { tokenResource } = useLocation<{ tokenResource: ZelleProfileToken }>().state;
  const profile = useSelector(getZelleProfile);
  const accounts = useSelector(getEligibleAccounts);
  const { areAccountsUnavailable, reloadAccounts } = useZelleResources();
  const { activeProfileTokens, fetchProfiles } = useZelleConfig();
  const { save, codeModal } = useProfileChange();
  const { start } = useWorksheet();
  // Names the open dialog, with undefined for none. A single value instead of three flags rules
  // out two dialogs at once.
  const [question, setQuestion] = useState<Question>();
  // Serves both radio dialogs: an account id in one, the value of a contact in the other. `ask`
  // therefore sets it anew each time, or the choice from one dialog would turn up in the other.
  const [choice, setChoice] = useState('');

  // Compares the tokens themselves and not the objects, since a profile that was loaded again
  // holds new objects.
  const isThis = ({ token }: ZelleProfileToken) => isSameToken(token, tokenResource.token);
  // The store's version comes first, because its `tagContact` may have changed since the row was
  // pressed. Without a profile, or once the token is removed from it, the copy from the router
  // state still gives the page something to draw.
  const shown = profile?.tokens?.find(isThis) ?? tokenResource;
  // The account belongs to the profile and not to the token, so changing it here changes it for
  // all of the customer's tokens.
  const account = findAccount(accounts, profile?.endpointId);
  // Unverified contacts are offered too; `changeContact` sends those to verification instead of
  // saving them.
  const contacts = [...activeProfileTokens.emailAddresses, ...activeProfileTokens.phoneNumbers];
  // An undefined `selected`, as when no account matches, becomes an empty string, which keeps
  // saving disabled until the customer picks something.
  const ask = (next: Question, selected = '') => {
    setChoice(selected);
    setQuestion(next);
  };
  const close = () => setQuestion(undefined);

  const unregister = async () => {
    // The change holds the complete list without this token, so the others have to be carried
    // over: with A, B and C in the profile, removing B gives A and C. If there is no list,
    // `tokens` stays undefined.
    const isGone = await save(
      ({ tokens }) => ({ tokens: tokens?.filter((token) => !isThis(token)) }),
      say(texts.unregisterSuccess),
    );
    // The dialog closes whatever the result. Only after a successful removal does the customer go
    // up to the list, as this page has then lost its subject.
    close();
    if (isGone) history.goUpTo(ZellePaths.SettingsManageProfiles);
  };

  const changeAccount = async () => {
    // Confirming the account that is in use already sends no request and just closes the dialog.
    if (!isSameAccount(choice, profile?.endpointId)) {
      const isSaved = await save(() => ({ endpointId: choice }), say(texts.accountUpdateSuccess));
      if (isSaved) {
        // The new account also becomes the selected one of a Send worksheet, but only after the
        // save, so a failed change leaves the worksheet alone. Unlike the start of a payment, this
        // call names no path to go to.
        start({ type: ZelleWorksheetType.Send, selectedAccount: choice });
        // The next visit begins with the account that the customer's profile names.
        fetchProfiles();
      }
    }
    close();
  };

  const changeContact = async () => {
    // Exact comparison is enough here, because the radio items carry these same values. Without a
    // match both branches below are skipped and the dialog closes.
    const contact = contacts.find(({ value }) => value === choice);
    // This comes before the comparison with the present contact, so even the one that the tag has
    // already leads to verification if it is unverified. The next page gets the tag along with the
    // contact.
    if (contact && !contact.verified) {
      return history.push(ZellePaths.VerifyDestination, { destination: contact, isUpdateZelleTag: true, tokenResource: shown });
    }
    // The contact that the tag has already needs no request.
    if (contact && !isSameToken(choice, shown.tagContact)) {
      // Only the matching token is replaced, by a copy that differs in `tagContact`; the others
      // pass through in their order. The result is not looked at, since the dialog closes either
      // way.
      await save(
        ({ tokens }) => ({ tokens: tokens?.map((token) => (isThis(token) ? { ...token, tagContact: choice } : token)) }),
        say(texts.contactUpdateSuccess),
      );
    }
    return close();
  };

  // The account row needs the accounts, though an empty list is enough. The contact row is for
  // tags only, and the row for the codes needs at least one stored QR profile.
  return (
    <ZelleStepContainer
      className="zelle-token-details"
      title={manageProfilesTexts.title}
      backUrl={ZellePaths.SettingsManageProfiles}
      hideActions
    >
      <ZelleTokenCarousel firstToken={shown.token} />
      <div>
        {accounts ? (
          <ZelleSettingsListItem
            title={say(texts.account)}
            textRight={account && accountLabel(account, false)}
            onClick={() => ask('account', account?.id)}
          />
        ) : areAccountsUnavailable ? (
          <LoadFailure text={say(loadingTexts.accounts)} onRetry={reloadAccounts} />
        ) : (
          <ListPlaceholder />
        )}
        {shown.tokenType === ZelleTokenType.ZelleTag && (
          <ZelleSettingsListItem
            title={say(texts.contactTitle)}
            textRight={formatZelleToken(shown.tagContact)}
            onClick={() => ask('contact', contacts.find(({ value }) => isSameToken(value, shown.tagContact))?.value)}
          />
        )}
        {readQrProfiles().length > 0 && (
          <ZelleSettingsListItem title={say(texts.qrCode)} textRight={<Icon icon={QrCode} />} onClick={() => showQrCodes()} />
        )}
      </div>
      <Button block outlined className={`zelle-delete-token-button ${classes.remove}`} onClick={() => ask('unregister')}>
        <span className={classes.breakable}>
          {say(texts.unregister)} {formatZelleToken(shown.token)}
        </span>
      </Button>
      {question === 'unregister' && (
        <ConfirmModal
          isOpen
          onClose={close}
          cancelText={say(texts.cancelBtn)}
          title={say(texts.unregisterTitle)}
          text={say(texts.unregisterSubtitle, { token: formatZelleToken(shown.token) })}
          confirmText={say(texts.okBtn)}
          onConfirm={unregister}
        />
      )}
      {question === 'account' && accounts && (
        <ChoiceQuestion
          title={say(texts.accountsTitle)}
          items={accounts.map((one) => ({ value: one.id, label: accountOptionLabel(one) }))}
          chosen={choice}
          onChoose={setChoice}
          onConfirm={changeAccount}
          onClose={close}
        />
      )}
      {question === 'contact' && (
        <ChoiceQuestion
          title={say(texts.tokensTitle)}
          items={contacts.map(({ value = '' }) => ({ value, label: formatZelleToken(value) }))}
          chosen={choice}
          onChoose={setChoice}
          onConfirm={changeContact}
          onClose={close}
        />
      )}
      {codeModal}
    </ZelleStepContainer>
  );
}
