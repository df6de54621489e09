/*
 * Renders the choice of where the code is sent as a radio group named `destinationId`, whose value
 * the surrounding form holds. Until a step arrives, disabled placeholder rows stand in its place.
 */
import { translate } from '@/core/l10n';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { Text } from '@/ui-kit/text/Text';
import type { OtpDestinationStep } from './featureOtp';
import { otpMessages } from './otpMessages';

interface OtpDestinationsProps {
  step?: OtpDestinationStep;
  /** Given after the destinations could not be loaded. */
  onRetry?: () => void;
}

/**
 * These ids may equal those of real destinations, such as `destination_radio_1`, which works
 * because the two lists are never rendered together.
 */
const placeholders = [1, 2, 3].map((position) => ({
  id: `destination_radio_${position}`,
  value: String(position),
  label: <ContentLoader height={10} width={128} />,
  disabled: true,
}));

export function OtpDestinations({ step, onRetry }: OtpDestinationsProps) {
  const { description, label, kind } = otpMessages.destinations;
  // Stays undefined without a step, which selects the placeholders; an empty list of destinations
  // is kept as an empty group. Numeric ids become strings for the radios, so id 1 is held in the
  // form as '1'.
  const items = step?.destinations.map(({ id, value, type, disabled }) => ({
    id: `destination_radio_${id}`,
    value: String(id),
    label: `${value} ${kind(type)}`,
    disabled,
  }));
  return (
    <div className="otp-destinations">
      <Text tag="p" mb={3}>
        {description()}
      </Text>
      <div className={items ? undefined : 'destinations-loading'}>
        <RadioGroupField name="destinationId" label={label()} showLabel={false} items={items ?? placeholders} />
      </div>
      {onRetry && <TextButton onClick={onRetry}>{translate('common.loading-failed.btn.retry')}</TextButton>}
    </div>
  );
}
