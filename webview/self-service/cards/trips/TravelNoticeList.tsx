/*
 * Sorts a card's travel notices by date and splits them into current and past ones, each under its
 * own heading. The status from the bank decides the section, not a comparison with today's date. A
 * section without notices is left out together with its heading, and everything a row needs
 * besides its trip is handed through unchanged.
 */
import { TripNotificationStatus, type CardControlsMeta, type TripNotification } from '@/api/card-accounts';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import type { TravelNoticeProps } from './TravelNoticeDrawer';
import { TravelNoticeRow } from './TravelNoticeRow';
import { useStopNames } from './useStopNames';

interface TravelNoticeListProps extends TravelNoticeProps {
  trips: TripNotification[];
  metaData: CardControlsMeta;
}

/**
 * Joined as text, the departure decides and the return breaks ties. This gives the order of time
 * for dates written year first: "2030-05-01" with a return on "2030-05-04" comes before the same
 * departure with "2030-05-09". A missing date counts as empty text.
 */
const dateOf = ({ departureDate = '', returnDate = '' }: TripNotification) => departureDate + returnDate;
const isPast = ({ status }: TripNotification) => status === TripNotificationStatus.Past;

/** The trips that a card's owner has told the bank about: first those ahead, then those that are over. */
export function TravelNoticeList({ trips, ...row }: TravelNoticeListProps) {
  // The hook is called once here, and the rows share the function it returns.
  const nameOf = useStopNames();
  // `toSorted` leaves the `trips` prop as it is. Both sections take their order from this one
  // list, so the past trips run from the oldest on, too.
  const sorted = trips.toSorted((a, b) => dateOf(a).localeCompare(dateOf(b)));
  const sections = [
    { className: 'active-notices', title: texts.travelNoticeListCurrentTitle, shown: sorted.filter((trip) => !isPast(trip)) },
    { className: 'inactive-notices', title: texts.travelNoticeListPastTitle, shown: sorted.filter(isPast) },
  ];
  return (
    <div className="travel-notices">
      {sections.map(
        ({ className, title, shown }) =>
          shown.length > 0 && (
            <section key={className} className={className}>
              <Divider my={2} />
              <Text as="h3" weight="bold">
                {title}
              </Text>
              {shown.map((trip) => (
                <TravelNoticeRow key={trip.tripRefId} {...row} trip={trip} nameOf={nameOf} />
              ))}
            </section>
          ),
      )}
    </div>
  );
}
