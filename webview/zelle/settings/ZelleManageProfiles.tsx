/*
 * Lists the tokens of the customer's profile from the store, tags and other contacts in separate
 * sections, and leads to a token's details or to adding another one. The profile decides what is
 * drawn: with it the lists appear, without it a retry notice if it is marked unavailable, and
 * otherwise a placeholder. A row passes its whole token object on in the router state, from which
 * the details page starts.
 */
import { useSelector } from 'react-redux';
import { ZelleTokenType, type ZelleProfileToken } from '@/api/zelle';
import { useHistory } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { accountLabel } from '@/ui-kit/format';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { findAccount } from '../model/accounts';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { RecipientItemButton } from '../recipients/RecipientItem';
import { useZelleResources } from '../state/ZelleResources';
import { getEligibleAccounts, getZelleProfile } from '../state/zelleSlice';
import { manageProfilesTexts as texts } from '../texts/settingsTexts';
import { loadingTexts, say } from '../texts/zelleText';

function ZelleTokenItem({ tokenResource }: { tokenResource: ZelleProfileToken }) {
  const history = useHistory();
  // The account is not part of the token. It comes from the profile's single `endpointId`, so all
  // rows show the same label, and without a matching account they show none.
  const account = findAccount(useSelector(getEligibleAccounts), useSelector(getZelleProfile)?.endpointId);
  return (
    <RecipientItemButton
      displayName={formatZelleToken(tokenResource.token)}
      avatarName={tokenResource.paymentProfileName ?? ''}
      formattedToken={account && accountLabel(account, false)}
      onClick={() => history.push(ZellePaths.SettingsTokenDetail, { tokenResource })}
    />
  );
}

function TokenList({ title, className, tokens }: { title: string; className: string; tokens: ZelleProfileToken[] }) {
  // An empty section would leave a heading with nothing below it.
  if (!tokens.length) return null;
  return (
    <section className={className}>
      <Heading size="lg">{title}</Heading>
      {tokens.map((token) => (
        <ZelleTokenItem key={token.token} tokenResource={token} />
      ))}
    </section>
  );
}

/** The contacts and tags with which people pay the customer. */
export default function ZelleManageProfiles() {
  const history = useHistory();
  const profile = useSelector(getZelleProfile);
  const { isProfileUnavailable, reloadProfile } = useZelleResources();
  const isTag = ({ tokenType }: ZelleProfileToken) => tokenType === ZelleTokenType.ZelleTag;
  // Without a token list both sections vanish, while the button for adding a contact stays as long
  // as there is a profile.
  const tokens = profile?.tokens ?? [];
  // With tag enrollment off, tags appear in neither section, because the second list leaves them
  // out by the same `isTag`. With it on and no tag yet, the create button stands where the tags
  // would be.
  const tags = profile?.zelleTagEnrollmentEnabled ? tokens.filter(isTag) : [];
  // Both add buttons send this flag in the router state; the one for tags adds a second flag of
  // its own.
  const fromSettings = { isAddNewTokenFromSettings: true };
  return (
    <ZelleStepContainer className="zelle-manage-profiles" title={texts.title} backUrl={ZellePaths.Settings} hideActions>
      {profile ? (
        <>
          <TokenList className="zelle-tags" title={say(texts.tagsListTitle)} tokens={tags} />
          {profile.zelleTagEnrollmentEnabled && !tags.length && (
            <Button
              block
              outlined
              onClick={() => history.push(ZellePaths.ZelleTagFeatureIntro, { ...fromSettings, isAddZelleTagFromSettings: true })}
            >
              {say(texts.createZelleTagButton)}
            </Button>
          )}
          <TokenList
            className="zelle-tokens"
            title={say(texts.tokensListTitle)}
            tokens={tokens.filter((token) => !isTag(token))}
          />
          <Button block outlined onClick={() => history.push(ZellePaths.EnrollTokens, fromSettings)}>
            {say(texts.addNewTokensButton)}
          </Button>
        </>
      ) : isProfileUnavailable ? (
        <LoadFailure text={say(loadingTexts.profile)} onRetry={reloadProfile} />
      ) : (
        <ListPlaceholder />
      )}
    </ZelleStepContainer>
  );
}
