/*
 * Edits the custom rights and limits of one account in a form of its own. The account is first
 * turned into starting values by startCustomAccess; while somebody edits, changeAccountAccess is
 * given to the form to apply changes and accountAccessSchema to validate them. Valid values go out
 * through onApply, and Cancel calls onCancel without them. The limit rows are drawn from the
 * form's current values, so warnings and disabled fields follow what is typed.
 */
import { useEffect, useState } from 'react';
import { LimitPeriod } from '@/money-movement/public';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import type { AccountAccessLimit, SubUserAccountAccess } from '../users/accountRights';
import { limitWarning } from '../users/limitWarning';
import { pingUserManagement } from '../users/userRequests';
import { userManagementL10n } from '../userTexts';
import { accountAccessSchema, changeAccountAccess, startCustomAccess } from './accountAccess';
import { accountAccessL10n as texts } from './wizardTexts';

const names = userManagementL10n.details.accountAccessSection;

/**
 * The options are the same for each limit, so they are built once for the module.
 */
const periods = Object.values(LimitPeriod).map((period) => ({ period, label: names.periodLabel(period) }));

/**
 * Fields for the limit at one index. It gets the whole list because the warning for one limit
 * depends on the others, too.
 */
function AccountLimitFields({ limits, index }: { limits: readonly AccountAccessLimit[]; index: number }) {
  const { type, enabled, limit } = limits[index]!;
  // The total has no checkbox and no amount per transaction, just a period and an amount for it.
  const isTotal = type === 'ALL_MM';
  // One flag drives both: a way that is switched off can't be typed into, and must not be
  // required, or its empty fields would block the form.
  const field = { disabled: !enabled, required: enabled };
  // False for a way that is switched off, which leaves its fields without help text.
  const help = enabled && texts.amountLimitHelpText;
  const warning = limitWarning(limits[index]!, limits);
  // One payment may not usefully exceed the whole period: 500 per transaction with 200 per period
  // is flagged, 200 with 200 is not. Number makes the comparison numeric; as texts, '500' would be
  // above '1000'. A missing amount becomes NaN, which compares as false.
  const isIdle = enabled && Number(limit.amount) > Number(limit.periodAmount);
  // Beside the field that has to change.
  const stopsAll = isTotal || limit.periodAmount === 0;
  // The path into the form's values, so index has to be the place in values.limits and not in a
  // filtered list.
  const name = `limits.${index}`;
  return (
    <div className="mt-3">
      {isTotal ? (
        <>
          <Divider my={2} />
          <Text display="block" weight="bold">
            {names.limitName(type)}
          </Text>
          <Text as="p" size="sm">
            {texts.accumulatedLimitHelpText}
          </Text>
        </>
      ) : (
        <CheckboxField name={`${name}.enabled`} id={type} label={names.limitName(type)} />
      )}
      <div className="row">
        <div className="col-12 col-md-4">
          <SelectField name={`${name}.limit.period`} label={names.periodLimitLabel} options={periods} optionLabel="label" fieldValue="period" {...field} />
        </div>
        <div className="col-12 col-md-4">
          <MoneyField name={`${name}.limit.periodAmount`} label={names.periodAmountLabel} {...field} helperText={(stopsAll && warning) || help} />
        </div>
        {!isTotal && (
          <div className="col-12 col-md-4">
            <MoneyField
              name={`${name}.limit.amount`}
              label={names.perTransactionAmountLabel}
              {...field}
              helperText={isIdle ? texts.amountAboveTotalHelpText : (!stopsAll && warning) || help}
            />
          </div>
        )}
      </div>
    </div>
  );
}

/**
 * The owner of the editor decides when it is closed; neither callback hides it from in here.
 */
interface CustomAccessEditorProps {
  /** For buttons outside that apply it, too. */
  formId: string;
  account: SubUserAccountAccess;
  /**
   * Gets the complete account with the edited values, and is called after validation has passed.
   */
  onApply(account: SubUserAccountAccess): void;
  onCancel(): void;
}

/** The rights and limits of one account; nothing of it counts before it is applied. */
export function CustomAccessEditor({ formId, account, onApply, onCancel }: CustomAccessEditorProps) {
  // Pings when the editor opens, and again when it closes, since the returned function is the
  // effect's cleanup. Editing here sends no other request by itself.
  useEffect(() => {
    pingUserManagement();
    return pingUserManagement;
  }, []);
  // Worked out on the first render alone, so the starting values stay the same object when the row
  // draws again.
  const [start] = useState(() => startCustomAccess(account));
  // With no limit other than the total there is no way of paying to set up, and the whole section
  // is left out, the total included.
  const hasRails = account.limits.some(({ type }) => type !== 'ALL_MM');
  // The checkbox for statements is disabled as long as one limit is enabled, so that it can't be
  // changed by hand then. The entitlement checkboxes share one field name per list and differ in
  // their value, so their ids are built from the entitlement to stay distinct.
  return (
    <FormContainer<SubUserAccountAccess>
      initialValues={start}
      validationSchema={accountAccessSchema}
      applyChange={changeAccountAccess}
      onSubmit={(values) => onApply(values)}
    >
      {({ values }) => (
        <Form id={formId} className="custom-access-form">
          <Heading tag="h4" size="h3" className="mb-2">
            {texts.capabilitiesSection.title}
          </Heading>
          <Text as="p" className="mb-3">
            {texts.capabilitiesSection.description}
          </Text>
          <CheckboxField
            name="statementsAndTransactions"
            label={texts.statementsAndTransactionsLabel}
            helperText={texts.statementsAndTransactionsHelpText}
            disabled={values.limits.some(({ enabled }) => enabled)}
          />
          {values.entitlements.map((one) => (
            <CheckboxField key={one} name="selectedEntitlements" id={`selectedEntitlements.${one}`} value={one} label={names.entitlementLabel(one)} />
          ))}
          {values.customEntitlements.map((one) => (
            <CheckboxField key={one} name="selectedCustomEntitlements" id={`selectedCustomEntitlements.${one}`} value={one} label={names.entitlementLabel(one)} />
          ))}
          {hasRails && (
            <>
              <Heading tag="h4" size="h3" className="mt-3 mb-2">
                {texts.mmSection.title}
              </Heading>
              <Text as="p">{texts.mmSection.description}</Text>
              <Text as="p" size="sm">
                {texts.customAccessLimitInfo}
              </Text>
              {values.limits.map(({ type }, index) => (
                <AccountLimitFields key={type} limits={values.limits} index={index} />
              ))}
            </>
          )}
          <ButtonRow className="mt-3">
            <DangerButton text onClick={onCancel}>
              {texts.customAccessCancelBtn}
            </DangerButton>
            <SubmitButton>{texts.customAccessApplyBtn}</SubmitButton>
          </ButtonRow>
        </Form>
      )}
    </FormContainer>
  );
}
