/*
 * Draws the people who can be picked for a payment: suggested tiles, other saved people, search
 * hits and contacts from the phone. It keeps no list of its own; the arrays arrive sorted into
 * their groups, and a click hands the record back through onSelect. Somebody picked with the
 * phone's own contact button leaves by another way, onContactPick, because that record is a
 * ScannedPerson and not a choice. When there is nobody to show, a notice takes the place of the
 * whole list.
 */
import { useSelector } from 'react-redux';
import type { ZelleRecipient } from '@/api/zelle';
import { isMobileApp } from '@/core/bridge';
import { ButtonBase } from '@/ui-kit/buttons/ButtonBase';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { getFormattedRecipientToken, getZelleRecipientName, isRecipientZelleEnrolled } from '../model/recipient';
import type { ScannedPerson } from '../services/native';
import { getZelleProfile } from '../state/zelleSlice';
import { selectRecipientTexts as texts } from '../texts/recipientTexts';
import { say } from '../texts/zelleText';
import { isDeviceContact, type ReadyContact, type RecipientChoice } from './choices';
import { AccessContactsNotice, DeviceContactButton, DeviceContactItem } from './DeviceContacts';
import { RecipientItemButton } from './RecipientItem';
import { HITS_ID } from './RecipientSearchBox';

type Select = (choice: RecipientChoice) => void;

const useStyles = makeStyles((theme) => ({
  tiles: { display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(6.5rem, 1fr))', gap: theme.spacing(2) },
  tile: {
    flexDirection: 'column',
    gap: theme.spacing(2),
    padding: theme.spacing(2, 1),
    boxShadow: 'none',
    fontWeight: 'inherit',
    overflowWrap: 'anywhere',
    '&:hover': { background: theme.palette.default.main },
  },
}));

function SuggestedRecipients({ recipients, onSelect }: { recipients: ZelleRecipient[]; onSelect: Select }) {
  const classes = useStyles();
  return (
    <section>
      <Heading size="lg">{say(texts.suggested)}</Heading>
      <div className={classes.tiles}>
        {recipients.map((recipient) => {
          // Worked out once, since the avatar and the label under it must show the same name.
          const name = getZelleRecipientName(recipient);
          return (
            <ButtonBase key={recipient.id} className={classes.tile} onClick={() => onSelect(recipient)}>
              <ZelleAvatar name={name} showZLogo={isRecipientZelleEnrolled(recipient)} />
              {name}
            </ButtonBase>
          );
        })}
      </div>
    </section>
  );
}

/** Stands where nobody is listed. */
export function NoRecipientsNotice({ isSearch, addRecipient }: { isSearch: boolean; addRecipient: string }) {
  // The profile may be missing; the app then falls back to the wording for contacts that are
  // switched off.
  const profile = useSelector(getZelleProfile);
  // A search answers with one sentence on web and app alike and leaves addRecipient unused.
  if (isSearch) return <Text tag="p">{say(texts.noHit)}</Text>;
  const inApp = profile?.zelleReadyContactsEnabled ? texts.notFound : texts.notFoundZRCDisable;
  return (
    <div className="zelle-no-recipients">
      <Text tag="p">{say(isMobileApp() ? inApp : texts.notFoundWeb)}</Text>
      {isMobileApp() && <Text tag="p">{addRecipient}</Text>}
    </div>
  );
}

/**
 * The row of somebody saved, shared by the others and the hits, so both show name, token and
 * enrolment in the same way.
 */
const Saved = ({ recipient, onSelect }: { recipient: ZelleRecipient; onSelect: Select }) => (
  <RecipientItemButton
    displayName={getZelleRecipientName(recipient)}
    formattedToken={getFormattedRecipientToken(recipient)}
    isEnrolled={isRecipientZelleEnrolled(recipient)}
    onClick={() => onSelect(recipient)}
  />
);

interface RecipientChoiceListProps {
  suggested: ZelleRecipient[];
  others: ZelleRecipient[];
  /**
   * May mix saved people with phone contacts; isDeviceContact decides for each one which row is
   * drawn. Their section carries HITS_ID, by which the search box finds the first button when
   * Enter is pressed.
   */
  hits: RecipientChoice[];
  contacts: ReadyContact[];
  /**
   * The select step sets this when the search text gives a candidate for somebody new. The
   * sentence about no hit then also stands below hits that were found.
   */
  isSearch: boolean;
  showContactsNotice: boolean;
  onSelect: Select;
  /** Somebody from the phone's own list. */
  onContactPick: (contact: ScannedPerson) => void;
}

export function RecipientChoiceList({
  suggested,
  others,
  hits,
  contacts,
  isSearch,
  showContactsNotice,
  onSelect,
  onContactPick,
}: RecipientChoiceListProps) {
  // The others are not counted here, so the caller must fill them only together with suggested,
  // hits or contacts; on their own they would be replaced by the notice. The notice about contact
  // access goes before the one about nobody found.
  if (!suggested.length && !hits.length && !contacts.length) {
    return showContactsNotice ? <AccessContactsNotice /> : <NoRecipientsNotice isSearch={isSearch} addRecipient={say(texts.addRecipient)} />;
  }
  return (
    <>
      {suggested.length > 0 && <SuggestedRecipients recipients={suggested} onSelect={onSelect} />}
      {others.length > 0 && (
        <section>
          <Heading size="lg">{say(texts.others)}</Heading>
          {others.map((recipient) => (
            <Saved key={recipient.id} recipient={recipient} onSelect={onSelect} />
          ))}
        </section>
      )}
      {hits.length > 0 && (
        <section id={HITS_ID}>
          {hits.map((choice) =>
            isDeviceContact(choice) ? (
              <DeviceContactItem key={choice.id} contact={choice} onSelect={() => onSelect(choice)} />
            ) : (
              <Saved key={choice.id} recipient={choice} onSelect={onSelect} />
            ),
          )}
        </section>
      )}
      {isSearch && <NoRecipientsNotice isSearch addRecipient="" />}
      {contacts.length > 0 && (
        <section>
          {contacts.map((contact) => (
            <DeviceContactItem key={contact.id} contact={contact} onSelect={() => onSelect(contact)} />
          ))}
          <DeviceContactButton onContactSelect={onContactPick} />
        </section>
      )}
    </>
  );
}
