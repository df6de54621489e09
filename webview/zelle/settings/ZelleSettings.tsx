/*
 * Draws the settings menu: the carousel of the customer's tokens above two rows that lead to the
 * profile's tokens and to the saved recipients. The page holds no state of its own, as each row
 * navigates by itself through the path that it gets.
 */
import { Heading } from '@/ui-kit/text/Heading';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { ZelleTokenCarousel } from '../qr/ZelleTokenCarousel';
import { manageProfilesTexts, manageRecipientsTexts, settingsTexts } from '../texts/settingsTexts';
import { say } from '../texts/zelleText';
import { ZelleSettingsListItem } from './ZelleSettingsListItem';

export default function ZelleSettings() {
  return (
    <ZelleStepContainer className="zelle-settings" title={settingsTexts.title} backUrl={ZellePaths.Zelle} hideActions>
      <ZelleTokenCarousel />
      <section>
        <Heading size="lg">{say(settingsTexts.profile)}</Heading>
        <ZelleSettingsListItem title={say(manageProfilesTexts.title)} to={ZellePaths.SettingsManageProfiles} />
        <ZelleSettingsListItem title={say(manageRecipientsTexts.title)} to={ZellePaths.SettingsManageRecipientsSearch} />
      </section>
    </ZelleStepContainer>
  );
}
