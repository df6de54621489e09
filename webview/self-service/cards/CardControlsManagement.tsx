/*
 * Brings the card controls page together from two requests, the bank's metadata and the cards. The
 * left column shows a failure, the list or a placeholder; the right one offers card replacement if
 * the bank has it. The parts below do not get reloadCards: they are given tellCardChange to report
 * a change, and the page hands its reloadCards to useCardChanges.
 */
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SectionHeader } from '@/ui-kit/layout/SectionHeader';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { tellCardChange, useCardChanges } from './cardChanges';
import { CardAccountList, type CardAccountListProps } from './CardAccountList';
import { cardControlsService } from './cardControlsService';
import { cardControlsTexts as texts } from './cardControlsTexts';
import type { CardReplacementProps } from './CardReplacementDrawer';
import { CardReplacementWidget } from './CardReplacementWidget';

/**
 * With an accountId the list is narrowed to that account and the page title is left out.
 */
type CardControlsManagementProps = Pick<CardAccountListProps, 'accountId' | 'onViewTransactions'>;

const TITLE = 'nav.self-service.card-controls';

const LockCardInfo = () => (
  <div className="lock-card-info mt-4">
    <Text as="p" className="lock-card-info-text">
      {texts.lockCardInfo}
    </Text>
    <Text as="p">{texts.lockCardInfoHelp}</Text>
  </div>
);

/**
 * Without cards the heading is left out, while the widget is rendered all the same and has to cope
 * with an empty list.
 */
const CardControlsActions = (props: CardReplacementProps) => (
  <>
    {props.cards.length > 0 && (
      <SectionHeader tag="h2" className="card-controls-action-header">
        {texts.actionsHeader}
      </SectionHeader>
    )}
    <CardReplacementWidget {...props} />
  </>
);

export default function CardControlsManagement({ accountId, onViewTransactions }: CardControlsManagementProps) {
  // The method is passed without its object, so it must not rely on this.
  const [metaData, { error: metaError }, reloadMetaData] = useAsync(cardControlsService.getCardControlsMetaData);
  // The first request leaves before it is known what the bank offers, and asks for everything.
  const [answer, { error: cardsError }, reloadCards] = useAsync(
    () =>
      cardControlsService.getCardAccounts({
        includeCardAlertSettings: metaData?.cardAlertsManagementEnabled,
        includeTravelNotices: metaData?.travelNoticesEnabled,
      }),
    { onError: (error) => notifyError({ message: error }) },
  );
  useCardChanges(reloadCards);
  // The metadata's failure comes first if both fail; that of the cards is also announced through
  // onError.
  const error = metaError ?? cardsError;
  // Repeats just what failed: if only the cards did, the first entry is no promise, which
  // Promise.all accepts, and the metadata is not asked for again.
  const retry = () => Promise.all([metaError && reloadMetaData(), cardsError && reloadCards()]);
  // On phones it stands on top: empty, it would move the placeholder of the cards down.
  const hasSideColumn = Boolean(answer && metaData?.cardReplacementEnabled);

  // While the cards are read again they stay, and with them what the customer is typing there.
  const isLoading = !error && (!metaData || !answer);

  // An error outranks data that is there, and the list needs both answers. With the metadata in
  // but the cards pending, isLoading is true and the placeholder stays; when the cards arrive, the
  // key turns from 'true' to 'false' and SplitLayout is mounted anew. The right column gets the
  // cards unfiltered, even when accountId narrows the list on the left.
  return (
    <div>
      {!accountId && <PageHeading text={TITLE} />}
      <SplitLayout
        // What comes first on phones is known with the cards: nothing stands there before, which would have to move.
        key={String(isLoading)}
        className="self-service-card-controls"
        mobileTitle={accountId ? undefined : TITLE}
        mobileTopColumn={hasSideColumn ? 'right' : 'left'}
      >
        <SplitLayout.LeftColumn>
          {error ? (
            <LoadFailure
              className="card-controls-error"
              title="common.errorBoundary.title"
              text={texts.loadingFailed}
              error={error}
              onRetry={retry}
            />
          ) : metaData && answer ? (
            <>
              <SectionHeader tag="h2" className="card-controls-management-header">
                {texts.managementHeader}
              </SectionHeader>
              <CardAccountList
                {...{ metaData, accountId, onViewTransactions }}
                refetchCardAccounts={tellCardChange}
                cards={answer.cards ?? []}
              />
              <LockCardInfo />
            </>
          ) : (
            <ListPlaceholder className="card-accounts-content-loader" />
          )}
        </SplitLayout.LeftColumn>
        {hasSideColumn && (
          <SplitLayout.RightColumn className="card-controls-widgets">
            <CardControlsActions cards={answer?.cards ?? []} refetchCardAccounts={tellCardChange} />
          </SplitLayout.RightColumn>
        )}
      </SplitLayout>
    </div>
  );
}
