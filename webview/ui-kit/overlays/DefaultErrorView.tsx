import { translate } from '@/core/l10n/translate';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadingFailed } from './LoadingFailed';

// The bundler's loader reports here what it could not fetch; a boundary only knows that drawing failed.
let hasLoadingFailed = false;
window.addEventListener('vite:preloadError', () => {
  hasLoadingFailed = true;
});

const centred = styleClass({ width: '100%', padding: '2rem 1rem', textAlign: 'center' });

/** Takes the place of what could not be drawn: a page, or one part of it. */
export function DefaultErrorView({ isPart = false }) {
  if (hasLoadingFailed) return <LoadingFailed />;
  return (
    <div role="alert" className={cx('default-error', centred)}>
      <Text tag={isPart ? 'h2' : 'h1'} size={isPart ? 'h3' : 'h1'}>
        {translate('common.errorBoundary.title', 'An Error Has Occurred')}
      </Text>
      <div className="description">
        {translate('common.errorBoundary.description', 'Please try again or contact support if the error persists.')}
      </div>
    </div>
  );
}
