import { translate } from '@/core/l10n/translate';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

const centred = styleClass({ width: '100%', padding: '2rem 1rem', textAlign: 'center' });

export function DefaultErrorView() {
  return (
    <div role="alert" className={cx('default-error', centred)}>
      <Text tag="h1" size="h1">
        {translate('common.errorBoundary.title', 'An Error Has Occurred')}
      </Text>
      <div className="description">
        {translate('common.errorBoundary.description', 'Please try again or contact support if the error persists.')}
      </div>
    </div>
  );
}
