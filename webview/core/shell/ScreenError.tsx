import { commonTexts } from '@/core/l10n';
import { L10n } from '@/ui-kit/text/L10n';
import { LoadingFailed } from './LoadingFailed';

// The bundler's loader reports here what it could not fetch; a boundary only knows that drawing failed.
let hasLoadingFailed = false;
window.addEventListener('vite:preloadError', () => {
  hasLoadingFailed = true;
});

/** Takes the place of a screen that failed. */
export function ScreenError() {
  if (hasLoadingFailed) return <LoadingFailed />;
  return (
    <div className="text-center p-5" role="alert">
      <L10n name={commonTexts.errorBoundaryTitle} tag="h1" size="h1" />
      <L10n name={commonTexts.errorBoundaryDescription} tag="p" />
    </div>
  );
}
