/*
 * Lets the customer choose who a payment, request or split is for, from saved recipients and phone
 * contacts narrowed by a search. Outside a split one click is enough: the person is resolved to a
 * saved recipient, checked, written to the worksheet, and the amount step follows. In a split,
 * clicks gather people in local state, and the same path runs for all of them when the customer
 * goes on. Somebody unknown leads to the create step instead. The buttons at the bottom change
 * with what has been typed, chosen and loaded.
 */
import { UserPlus } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { isMobileApp } from '@/core/bridge';
import { getState } from '@/core/global';
import { useHistory, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Icon } from '@/ui-kit/icons/Icon';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { useStepsGuard } from '../payment/useStepsGuard';
import { useWorksheet } from '../payment/useWorksheet';
import { isSplit, withRecipients } from '../payment/worksheet';
import { QRCodeTile } from '../qr/QRCodeTile';
import { createZelleRecipient } from '../services/recipientServices';
import { checkSelectedRecipients, loadReadyContacts, resolveSelectedRecipients } from '../services/selectionServices';
import { getPaymentRequestId, getZelleProfile } from '../state/zelleSlice';
import { createRecipientTexts, selectRecipientTexts as texts } from '../texts/recipientTexts';
import { loadingTexts, navigationTexts, say } from '../texts/zelleText';
import { isDeviceContact, orderRecipientChoices, type ReadyContact, type RecipientChoice } from './choices';
import { RecipientChoiceList } from './RecipientChoiceList';
import { RecipientSearchBox, SEARCH_INPUT_ID } from './RecipientSearchBox';
import { useRecipients } from './useRecipients';

/**
 * One shared array, so that renders without contacts don't each produce a new one.
 */
const noContacts: ReadyContact[] = [];

interface NewPerson {
  newRecipient?: string;
  fullName?: string;
}

/** The first step of every payment, request and split: who it is for. */
export default function ZelleSelectRecipients() {
  const history = useHistory();
  const { worksheet, change, start } = useWorksheet();
  useStepsGuard(Boolean(worksheet.memo));
  const { state } = useLocation<{ isContactsPromptRequired?: boolean } | undefined>();
  const profile = useSelector(getZelleProfile);
  const { recipients, error, isLoading, reload } = useRecipients();
  const isShown = useIsShown();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);

  const isForSplit = isSplit(worksheet);
  const [search, setSearch] = useState('');
  // A split that is returned to starts with the people its worksheet already holds; otherwise a
  // click goes straight on and nothing is gathered.
  const [selected, setSelected] = useState<RecipientChoice[]>(isForSplit ? worksheet.recipients : []);
  const [focusedId, setFocusedId] = useState<string>();
  const [isResolving, setResolving] = useState(false);
  const areContactsEnabled = Boolean(profile?.zelleReadyContactsEnabled);

  // Starts as true when the intro step sent the customer here with the flag; later only the button
  // for contact access sets it.
  const [areContactsWanted, setContactsWanted] = useState(Boolean(state?.isContactsPromptRequired));
  // Waits until the saved recipients are there, since loadReadyContacts is given them. Both
  // conditions are watched, so loading starts when the later one is met.
  const [contacts = noContacts, contactsProgress] = useAsync(
    async () => (areContactsWanted && !isLoading ? loadReadyContacts(recipients, areContactsEnabled) : noContacts),
    { watchers: [areContactsWanted, isLoading], onError: (failure) => notifyError({ message: failure }) },
  );

  // Whoever looks for somebody else no longer answers the request.
  const forgetRequest = useEffectEvent(() => {
    // Starts the worksheet afresh but keeps its type, so a request stays a request.
    if (getPaymentRequestId(getState()) !== null) start({ type: worksheet.type });
  });
  // Runs once on opening; the effect event reads the current worksheet without making it a
  // dependency.
  useEffect(() => forgetRequest(), []);

  const choices = orderRecipientChoices(recipients, contacts, search, worksheet.type);
  const { candidate, enrolledContacts } = choices;
  const isEmpty = !choices.suggested.length && !choices.hits.length && !contacts.length;
  // The phone may ask its owner first, or keep silent: whoever is saved already can be paid meanwhile.
  const isBusy = isLoading || isResolving || (contactsProgress.isLoading && !recipients.length);
  const hasSplitSelection = isForSplit && selected.length > 0;

  /** The people as the bank has them go into the payment, which then leads on. */
  const goOn = async (people: RecipientChoice[], lead: () => void) => {
    // A second click while the first is still being worked on does nothing, so that nobody is
    // created twice.
    if (isResolving) return;
    setResolving(true);
    destroyNotifications(ToastType.Error);
    try {
      // Goes through the guarded send, because saving a contact as a recipient may call for a code
      // first; codeModal must therefore stay rendered.
      const create = (contact: ReadyContact) =>
        send((options) => createZelleRecipient(contact.name, contact.token, options));
      const resolved = await resolveSelectedRecipients(people, recipients, create);
      // Without a result the customer stays here with the selection as it was, and no error is
      // shown.
      if (!resolved) return;
      // Comes before the worksheet is changed: if the check throws, the payment keeps its former
      // people.
      await checkSelectedRecipients(resolved);
      change((now) => withRecipients(now, resolved));
      lead();
    } catch (failure) {
      // Nobody is told of a failure on a screen they have left.
      if (!isShown()) return;
      notifyError({ message: failure, defaultText: say(createRecipientTexts.failed) });
      // A contact may have been saved before the failure, so the list is fetched again.
      void reload();
    } finally {
      // Runs after the early returns too; otherwise the placeholder would stay and every further
      // click be ignored.
      setResolving(false);
    }
  };

  const toAmount = () => history.push(ZellePaths.EnterAmount);

  // Called without an argument it takes the candidate from the search, which is undefined when
  // nothing fitting was typed. In a split the people chosen so far are stored first, since local
  // state is lost on leaving this step.
  const addNew = (person: NewPerson = { newRecipient: candidate }) => {
    const lead = () => history.push(`${ZellePaths.CreateRecipient}?type=${worksheet.type}`, { ...person, previousPath: worksheet.type });
    // Whoever was taken out of a split may be its last person.
    return isForSplit ? goOn(selected, lead) : lead();
  };

  const select = (choice: RecipientChoice) => {
    // The bank saves nobody without a name.
    if (isDeviceContact(choice) && !choice.name) return void addNew({ newRecipient: choice.token });
    if (!isForSplit) return void goOn([choice], toAmount);
    // Nobody is added twice; a second click on the same person marks their chip instead.
    if (selected.some(({ id }) => id === choice.id)) return setFocusedId(choice.id);
    setSelected([...selected, choice]);
    setSearch('');
    // The search is cleared and focused, so the next person can be typed at once; the page doesn't
    // scroll to the field.
    document.getElementById(SEARCH_INPUT_ID)?.focus({ preventScroll: true });
  };

  // Offered in the app as long as there is nobody to show, nothing to add and contacts haven't
  // been asked for.
  const canLoadContacts = isMobileApp() && isEmpty && !areContactsWanted && !candidate;
  // The order decides: with a candidate typed and two people already chosen in a split, the button
  // adds the candidate, and only after the search is cleared does it lead to the amount.
  const first = candidate
    ? { submitTitle: say(texts.continueBtn, { candidate }), onSubmit: () => addNew() }
    : hasSplitSelection
      ? { submitTitle: say(texts.enterAmountBtn), onSubmit: () => goOn(selected, toAmount) }
      : canLoadContacts
        ? { submitTitle: say(texts.accessContactsBtn), onSubmit: () => setContactsWanted(true) }
        : {};
  // Is false when the first button already adds somebody or goes on with a split; spreading false
  // adds no props.
  const second = !candidate && !hasSplitSelection && { cancelTitle: say(texts.addNewRecipientBtn), onCancel: () => addNew() };
  const hasActions = Boolean(candidate) || hasSplitSelection || (isMobileApp() && isEmpty && !isBusy);

  return (
    <ZelleStepContainer
      className="zelle-select-recipients"
      hasFields
      title={isForSplit ? texts.splitTitle : texts.title}
      backUrl={ZellePaths.Zelle}
      showRightNavButton
      rightNavigationConfig={{
        className: 'zelle-navigation-add-user',
        ariaLabel: say(navigationTexts.addUser),
        icon: <Icon icon={UserPlus} size="lg" />,
        // Wrapped, so that the click event isn't taken for the person to add.
        onClick: () => void addNew(),
      }}
      hideActions={!hasActions}
      submitAllowed
      cancelAllowed
      {...first}
      {...second}
    >
      {isBusy ? (
        <ListPlaceholder />
      ) : (
        <>
          <RecipientSearchBox
            {...{ selected, focusedId, setFocusedId, search, setSearch }}
            onUnselect={(choice) => {
              // Clears the mark along with the chip, so focusedId never names somebody who was
              // just removed.
              setFocusedId(undefined);
              setSelected(selected.filter(({ id }) => id !== choice.id));
            }}
          />
          <QRCodeTile type={worksheet.type} />
          {error && !recipients.length && !search ? (
            <LoadFailure text={say(loadingTexts.recipients)} onRetry={reload} />
          ) : (
            <RecipientChoiceList
              {...choices}
              contacts={enrolledContacts.length ? enrolledContacts : contacts}
              isSearch={Boolean(candidate)}
              showContactsNotice={canLoadContacts}
              onSelect={select}
              onContactPick={({ token, name }) => void addNew({ newRecipient: token, fullName: name })}
            />
          )}
        </>
      )}
      {codeModal}
    </ZelleStepContainer>
  );
}
