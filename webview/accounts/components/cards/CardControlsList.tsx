/*
 * Picks between locks and plain on/off switches for the cards by a single permission. The same
 * permission adds the link to the self-service card controls and, outside the mobile app, a
 * further line of text. The close button depends on allowClose alone.
 */
import { SlidersHorizontal } from 'lucide-react';
import { isMobileApp } from '@/core/bridge';
import { hasPermission } from '@/core/settings';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { AdvancedCardControls } from './AdvancedCardControls';
import { BasicCardControls } from './BasicCardControls';
import { cardControlsWidgetTexts as texts } from './cardTexts';

export interface CardControlsListProps {
  /**
   * Run by the close button; CardControlsDrawer passes its `done` here.
   */
  toggleOpen(): void;
  allowClose?: boolean;
}

export function CardControlsList({ toggleOpen, allowClose = true }: CardControlsListProps) {
  // Read once for each render, so text, list and link agree. Only the chosen list is mounted, and
  // so only its requests are sent.
  const isAdvanced = hasPermission('accounts.cardControls.advanced.read');
  return (
    <div className="card-controls-list">
      <div className="card-controls-widget-subtitle text-center text-md-left">
        <Text as="p">{texts.widgetSubTitle}</Text>
        {isAdvanced && !isMobileApp() && <SecondaryText as="p">{texts.widgetAdvancedWebText}</SecondaryText>}
      </div>
      <Divider my={3} />
      {isAdvanced ? <AdvancedCardControls /> : <BasicCardControls />}
      {isAdvanced && (
        <LinkButton text block className="card-management-tools-btn mb-2" to="/self-service/card-controls">
          <Icon icon={SlidersHorizontal} /> {texts.managementToolsBtn}
        </LinkButton>
      )}
      {allowClose && (
        <OutlinedButton block className="close-card-controls-button" onClick={toggleOpen}>
          {texts.closeBtn}
        </OutlinedButton>
      )}
    </div>
  );
}
