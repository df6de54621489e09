import type { PaymentCard } from '@/api/card-accounts';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardName } from '../CardName';
import { SettingsSection } from '../SettingsSection';
import { SwitchList } from '../SwitchList';

export const TransactionBlocksTab = ({ card }: { card: PaymentCard }) => (
  <div className="transaction-blocks-tab-content">
    <Text as="p">{texts.cardBlockHeader}</Text>
    <CardName card={card} />
    <SettingsSection
      name="transactionThreshold"
      id="transaction-threshold-toggle"
      label={texts.cardBlockTransactionThresholdToggle}
      className="transaction-threshold-section"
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
      id="transaction-types-toggle"
      label={texts.cardBlockTransactionTypesToggle}
      className="transaction-types-section"
      list="transactionTypes"
    >
      <SwitchList name="transactionTypeControls.transactionTypes" label="transactionTypeLabel" />
    </SettingsSection>
    <Divider my={3} />
    <SettingsSection
      name="merchantAuthControls"
      id="merchant-auth-toggle"
      label={texts.cardBlockMerchantAuthToggle}
      className="merchant-auth-section"
      list="merchantTypes"
    >
      <SwitchList name="merchantAuthControls.merchantTypes" label="merchantTypeLabel" />
    </SettingsSection>
  </div>
);
