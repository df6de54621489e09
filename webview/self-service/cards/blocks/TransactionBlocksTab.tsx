/*
 * Draws the transaction half of the block settings: a spending threshold, transaction types and
 * merchant types, each in a section of its own. It keeps no state, since the fields reach the
 * surrounding form through their dotted names.
 */
import type { PaymentCard } from '@/api/card-accounts';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardName } from '../CardName';
import { SettingsSection } from '../SettingsSection';
import { SwitchList } from '../SwitchList';

/**
 * The section names are the keys that the transaction branch of `cardBlocksSchema` checks, and
 * `list` names the array that the `SwitchList` inside edits. `card` serves only to show which card
 * is meant; the settings themselves are not read from it.
 */
export const TransactionBlocksTab = ({ card }: { card: PaymentCard }) => (
  <div className="transaction-blocks-tab-content">
    <Text as="p">{texts.cardBlockHeader}</Text>
    <CardName card={card} />
    <SettingsSection
      name="transactionThreshold"
      part="transaction-threshold"
      label={texts.cardBlockTransactionThresholdToggle}
    >
      <MoneyField
        name="transactionThreshold.spendAmountThreshold"
        id="thresholdAmount"
        required
        label={texts.cardBlockTransactionThresholdInput}
      />
    </SettingsSection>
    <Divider my={3} />
    <SettingsSection
      name="transactionTypeControls"
      part="transaction-types"
      label={texts.cardBlockTransactionTypesToggle}
      list="transactionTypes"
    >
      <SwitchList
        name="transactionTypeControls.transactionTypes"
        label="transactionTypeLabel"
        className="transaction-type-checkbox-container"
      />
    </SettingsSection>
    <Divider my={3} />
    <SettingsSection
      name="merchantAuthControls"
      part="merchant-auth"
      label={texts.cardBlockMerchantAuthToggle}
      list="merchantTypes"
    >
      <SwitchList
        name="merchantAuthControls.merchantTypes"
        label="merchantTypeLabel"
        className="merchant-auth-checkbox-container"
      />
    </SettingsSection>
  </div>
);
