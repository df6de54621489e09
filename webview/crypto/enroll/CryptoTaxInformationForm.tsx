/*
 * Draws the complete tax form: the fields, the certification with its legal texts, the date and
 * the buttons. The caller supplies the button labels and the handlers, so the form knows nothing
 * of what happens to the values. FormContainer checks them against the schema and hands them to
 * onSubmit, while cancelling reports only whether something was changed.
 */
import { useState } from 'react';
import { getBankToday } from '@/core/session';
import { boxCorner } from '@/core/theme';
import { formatDisplayDate } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoDisclosureType } from '../cryptoLinks';
import { cryptoColumn } from '../cryptoStyles';
import { CryptoHtml, cryptoText } from '../cryptoText';
import { CryptoTaxInformationFields } from './CryptoTaxInformationFields';
import { createTaxSchema, emptyTaxForm, type TaxFormValues } from './taxForm';

/**
 * Without onCancel the buttons get no cancel handler. The promise from onSubmit must last as long
 * as the request, since the form counts as busy for just that time.
 */
interface CryptoTaxInformationFormProps {
  /** Gets whether anything was entered. */
  onCancel?: (hasChanged: boolean) => void;
  /** The form is busy until it ends. */
  onSubmit: (values: TaxFormValues) => Promise<unknown>;
  cancelText: string;
  confirmText: string;
  /** Asks also whoever leaves by another way than "Cancel". */
  isGuarded?: boolean;
}

/**
 * The frame vanishes when the disclosure inside draws nothing, as no bare border should be left.
 * This works only while the box has no other child: ":empty" no longer matches once there is any
 * element or text in it.
 */
const useStyles = makeStyles(({ palette }) => ({
  box: { 'padding': '1rem', 'margin': '1rem 0', 'border': `1px solid ${palette.grey.main}`, 'borderRadius': boxCorner, '&:empty': { display: 'none' } },
}));

/** What the tax office wants to know, and the customer's word for it. */
export function CryptoTaxInformationForm({ onCancel, onSubmit, cancelText, confirmText, isGuarded = false }: CryptoTaxInformationFormProps) {
  const classes = useStyles();
  // The function itself is passed, not its result: React calls it once, on the first render, and
  // the schema then stays the same for as long as the form is mounted. Calling it here would build
  // a new schema on each render.
  const [schema] = useState(createTaxSchema);
  // Starts from the empty form at each mounting; unlike the sign-up step, it takes up no earlier
  // answers. The date near the end is the bank's current day, not that of the device, and is only
  // displayed: it isn't among the values that onSubmit gets.
  return (
    <FormContainer initialValues={emptyTaxForm} validationSchema={schema} onSubmit={onSubmit}>
      {({ dirty }) => (
        <Form className={`crypto-tax-form ${cryptoColumn}`}>
          {isGuarded && <TypedGuard />}
          <CryptoTaxInformationFields />
          <Card>
            <Divider mb={3} />
            <CheckboxField name="userCertification" label={cryptoText('drawerEnrollTaxInfoCertifyLabel')} />
            <CryptoHtml tag="div" html={cryptoText('drawerEnrollTaxInfoCertifyList')} />
            <Text as="p" weight="bold">
              {cryptoText('drawerEnrollTaxInfoCertifyStatement')}
            </Text>
            <Text as="p">{cryptoText('drawerEnrollTaxInfoCertifyInstructions')}</Text>
            <Divider my={3} />
            <CryptoDisclosure type={CryptoDisclosureType.DrawerTaxUpdateCertificationStatement} />
            <div className={classes.box}>
              <CryptoDisclosure type={CryptoDisclosureType.DrawerTaxUpdateInfo} />
            </div>
            <Text>{`${cryptoText('drawerEnrollTaxInfoDateLabel')} ${formatDisplayDate(getBankToday())}`}</Text>
          </Card>
          <FormActions
            cancelLabel={cancelText}
            onCancel={onCancel && (() => onCancel(dirty))}
            submitLabel={confirmText}
          />
        </Form>
      )}
    </FormContainer>
  );
}
