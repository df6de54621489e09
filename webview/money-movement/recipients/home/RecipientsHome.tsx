/*
 * Lays out the recipients page, with the searchable list on the left and the quick tools and a
 * banner on the right. It waits for the offers first, and loads recipients into the store only if
 * these leave at least one transfer method for the content type. The left column then shows a
 * failure, a loader or the list, one at a time, with a failure taking precedence. A retry reloads
 * the offers if they failed, and the recipients otherwise.
 */
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import type { RootState } from '@/core/global';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { PageHeading } from '@/ui-kit/layout/PageHeading';
import { SplitLayout } from '@/ui-kit/layout/SplitLayout';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { InsightBanner, InsightBannerType } from '@/ui-kit/widgets/InsightBanner';
import type { AddRecipientType } from '../../model/enumerations';
import { getRecipientsSearch, MoneyMovementActions } from '../../state/moneyMovementSlice';
import { getAvailableTransferMethods } from '../../state/providerProps';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { recipientListL10n } from '../../texts/recipientListTexts';
import { RecipientList } from '../list/RecipientList';
import { useOffers } from '../useOffers';
import { RecipientsListLoader } from './RecipientsListLoader';
import { RecipientsQuickTools } from './RecipientsQuickTools';
import { RecipientsUnavailable } from './RecipientsUnavailable';

/** The payees or the transfer accounts, with what one starts from there. */
export function RecipientsHome({ recipientContentType }: { recipientContentType: AddRecipientType }) {
  const isMobile = useIsMobile();
  const offers = useOffers();
  const hasMethods = offers.isKnown;
  // The methods are asked for only once the offers are known. Known offers without any method mean
  // no fetch and no quick tools, and the list gets undefined for its recipients.
  const isEnabled = hasMethods && getAvailableTransferMethods(recipientContentType).length > 0;
  const { recipients, hasFetchedRecipients, areRecipientsUnavailable, failure } = useSelector(
    RecipientsSelectors.getRecipientsState,
  );
  // The term is kept in the store by content type, so payees and transfer accounts don't share one
  // search.
  const searchTerm = useSelector((state: RootState) => getRecipientsSearch(state, recipientContentType));
  const setSearch = useAction(MoneyMovementActions.setRecipientsSearch);
  const getRecipients = useAction(RecipientsActions.getRecipients);
  // Has to stay the same function between renders, since the effect below depends on it: a new one
  // each time would fetch again after every render.
  const load = useCallback(() => void getRecipients(recipientContentType), [getRecipients, recipientContentType]);
  // Runs once the methods are known, and again when the content type changes.
  useEffect(() => {
    if (isEnabled) load();
  }, [isEnabled, load]);

  const heading = recipientListL10n.heading(recipientContentType);
  // A failure to get recipients counts only where there are methods to get them for.
  const isFailed = Boolean(offers.failure) || (isEnabled && areRecipientsUnavailable);
  // Without methods no fetch is started from here, so waiting for hasFetchedRecipients then could
  // leave the loader standing.
  const isLoading = !hasMethods || (isEnabled && !hasFetchedRecipients);
  return (
    <div className="recipients-home">
      <PageHeading text={heading} />
      <SplitLayout mobileTitle={heading} mobileTopColumn="right">
        <SplitLayout.LeftColumn>
          {isFailed && (
            <RecipientsUnavailable
              error={offers.failure ?? failure}
              recipientContentType={recipientContentType}
              onRetry={offers.failure ? offers.reload : load}
            />
          )}
          {!isFailed && isLoading && <RecipientsListLoader />}
          {!isFailed && !isLoading && (
            <RecipientList
              recipients={isEnabled ? recipients : undefined}
              searchTerm={searchTerm}
              onSearchChange={(term) => setSearch(term, recipientContentType)}
              searchable
              editable
              useLinks
              recipientContentType={recipientContentType}
            />
          )}
        </SplitLayout.LeftColumn>
        <SplitLayout.RightColumn>
          {/* Phones have one tile above the list. */}
          {isMobile && !hasMethods && !isFailed && <ContentLoader height={52} margin="0 0 1rem" />}
          {isEnabled && (
            <RecipientsQuickTools
              recipientContentType={recipientContentType}
              isListEmpty={!isFailed && !isLoading && !recipients?.length}
            />
          )}
          <InsightBanner className="mt-2" type={InsightBannerType.mediumRectangle} showOnMobile={false} />
        </SplitLayout.RightColumn>
      </SplitLayout>
    </div>
  );
}
