/*
 * Shows the e-mail and phone lists in two columns and swaps them for the form that adds a
 * destination or the question that deletes one. What is opened lives in one state object, and an
 * empty object means the lists. A finished addition or deletion tells its success, fetches the
 * destinations anew and then closes, while a cancelled addition brings the latest destinations
 * with it and needs no fetch. The destinations themselves belong to the parent, which passes them
 * in again after a change.
 */
import { useState } from 'react';
import type { MfaDestination, MfaDestinations } from '@/api/profile';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { useColumnStyles } from '../useColumnStyles';
import { AddMfaDestination } from './AddMfaDestination';
import { DeleteMfaDestination } from './DeleteMfaDestination';
import { MfaDestinationKind, MfaDestinationListType } from './mfaEnrollment';
import { MfaDestinationList } from './MfaDestinationList';
import { mfaAddDestinationL10n, mfaL10n as texts } from './mfaL10n';
import { startAddMfaDestination, type MfaAddition } from './mfaRequests';

interface Props {
  destinations: MfaDestinations;
  updateDestinations: (destinations: MfaDestinations) => void;
  fetchDestinations: () => Promise<unknown>;
}

/** What stands in place of the list. */
interface Opened {
  /**
   * The type is kept beside the data because the success message is chosen by it once the addition
   * is done.
   */
  addition?: { type: MfaDestinationKind; data: MfaAddition };
  deletion?: MfaDestination;
}

/** The list, in place of it a new destination, or the question before one is deleted. */
export function MfaDestinationsManager({ destinations, updateDestinations, fetchDestinations }: Props) {
  const columns = useColumnStyles();
  const [{ addition, deletion }, setOpened] = useState<Opened>({});
  const { emails, phones, allowNewEmail, allowNewPhone, token } = destinations;
  // False on the first showing, so the heading is wrapped in AutoFocusElement only after a form or
  // question has been left.
  const [hasReturned, setHasReturned] = useState(false);
  // Counts both lists together, so the last destination cannot be deleted here: one e-mail and one
  // phone give 2 and either may go, one e-mail alone gives 1 and hides its bin.
  const isDeleteAllowed = emails.length + phones.length > 1;

  const showList = () => {
    setHasReturned(true);
    setOpened({});
  };
  /** The list shows again once it is up to date. */
  const refresh = async () => {
    // If this rejects, showList is not reached and the form or question stays open.
    await fetchDestinations();
    showList();
  };
  // The deletion gets this function itself and can set isDeleted; the addition leaves it out and
  // gets the text for a new destination.
  const done = (kind: 'email' | 'phone', isDeleted = false) => {
    notifySuccess({ message: isDeleted ? texts.delete.success[kind]() : mfaAddDestinationL10n[kind].success() });
    return refresh();
  };
  const add = async (type: MfaDestinationKind) => {
    try {
      // The request runs before anything opens, so the customer can still press another button
      // meanwhile.
      const started = { type, data: await startAddMfaDestination(type, token) };
      // Something else may have been opened meanwhile.
      setOpened((current) => (current.addition || current.deletion ? current : { addition: started }));
    } catch (failure) {
      notifyError({ message: failure });
      // Each list can begin one addition.
      await fetchDestinations();
    }
  };

  if (addition) {
    return (
      <AddMfaDestination
        {...addition}
        done={() => done(addition.type === MfaDestinationKind.Email ? 'email' : 'phone')}
        cancel={(latest) => {
          // The cancelled addition answers with the current destinations, so they are set directly
          // before the lists show.
          updateDestinations(latest);
          showList();
        }}
        refresh={refresh}
      />
    );
  }
  if (deletion) return <DeleteMfaDestination destination={deletion} onCancel={showList} done={done} refresh={refresh} />;
  // Spread into both lists, so one rule and one handler hold for e-mail and phone alike.
  const list = { isDeleteAllowed, onDelete: (destination: MfaDestination) => setOpened({ deletion: destination }) };
  const header = (
    <Text tag="h2" weight="bold" mb={3}>
      {texts.listHeader()}
    </Text>
  );
  return (
    <Card>
      {hasReturned ? <AutoFocusElement>{header}</AutoFocusElement> : header}
      <div className={columns.columns}>
        <div className={columns.entries}>
          <MfaDestinationList {...list} type={MfaDestinationListType.Email} destinations={emails} />
          {allowNewEmail && (
            <AsyncButton outlined block className="add-mfa-email-btn" onClick={() => add(MfaDestinationKind.Email)}>
              {texts.add.email()}
            </AsyncButton>
          )}
        </div>
        <div className={columns.entries}>
          <MfaDestinationList {...list} type={MfaDestinationListType.Phone} destinations={phones} />
          {allowNewPhone && (
            <AsyncButton outlined block className="add-mfa-phone-btn" onClick={() => add(MfaDestinationKind.Phone)}>
              {texts.add.phone()}
            </AsyncButton>
          )}
        </div>
      </div>
    </Card>
  );
}
