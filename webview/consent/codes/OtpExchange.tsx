/*
 * Joins both steps of the confirmation in one form: first the destination, then the code.
 * `useOtpExchange` holds the progress and the requests, and this component picks the view from
 * what it returns: a `verification` brings the code field, its absence the destinations. Both
 * steps submit through the same `submit`, while resend and cancel receive the form so that they
 * can work with its state.
 */
import { useMemo } from 'react';
import { mediaQueries } from '@/core/theme';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getOtpValidationSchema } from './getOtpValidationSchema';
import { OtpCode } from './OtpCode';
import { OtpDestinations } from './OtpDestinations';
import { otpMessages } from './otpMessages';
import { initialOtpValues, useOtpExchange, type OtpExchangeOptions } from './useOtpExchange';

export interface OtpExchangeProps extends OtpExchangeOptions {
  allowCancel?: boolean;
  /** Both buttons share their row in equal halves at every width. */
  compact?: boolean;
}

/**
 * A zero basis with equal growth makes the halves equal whatever their labels; `min-content` keeps
 * a long word whole, and the row wraps when both no longer fit.
 */
const halves = { '&& > *': { flex: '1 1 0', minWidth: 'min-content' } };

/**
 * The doubled `&&` is repeated in each variant, so that `halves` has the same specificity as the
 * 8rem minimum and replaces it by coming later.
 */
const useStyles = makeStyles({
  buttons: {
    display: 'flex',
    flexWrap: 'wrap',
    gap: '0.75rem',
    marginTop: '1.5rem',
    overflowWrap: 'normal',
    '&& > *': { minWidth: '8rem' },
    [mediaQueries.sm.max]: halves,
  },
  compact: halves,
});

export function OtpExchange({ allowCancel = true, compact = false, ...options }: OtpExchangeProps) {
  const classes = useStyles();
  const { start, hasNoChoice, verification, retry, submit, resend, cancel } = useOtpExchange(options);
  // Depends on the presence of a verification alone, so a newer one after a resend keeps the same
  // validation schema.
  const isCodeStep = Boolean(verification);
  const validationSchema = useMemo(() => getOtpValidationSchema(isCodeStep), [isCodeStep]);

  return (
    <FormContainer initialValues={initialOtpValues} validationSchema={validationSchema} onSubmit={submit}>
      {(form) => (
        <Form>
          {hasNoChoice && <Text tag="p">{otpMessages.destinations.none()}</Text>}
          {verification ? (
            <OtpCode step={verification} onResend={() => resend(form.values, form)} />
          ) : (
            !hasNoChoice && <OtpDestinations step={start} onRetry={retry} />
          )}
          <div className={cx(classes.buttons, compact && classes.compact)}>
            {allowCancel && (
              <AsyncButton outlined className="cancel-btn" disabled={form.isSubmitting} onClick={() => cancel(form)}>
                {otpMessages.cancel()}
              </AsyncButton>
            )}
            {!hasNoChoice && <SubmitButton className="next-btn">{otpMessages.next(isCodeStep)}</SubmitButton>}
          </div>
        </Form>
      )}
    </FormContainer>
  );
}
