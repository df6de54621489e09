import { ActionType } from '@/core/actions';
import { isMobileApp, logToNative, requestNative } from '@/core/bridge';
import { eventService } from '@/core/events';
import { dispatch } from '@/core/global';
import { featureTourTexts } from './featureTour';

/** Some phones let people type past an input's limit. */
function clipToMaxLength({ target }: Event): void {
  const input = (target as Element | null)?.closest?.<HTMLInputElement>('input[type="text"]');
  if (!input?.hasAttribute('maxlength') || input.value.length <= input.maxLength) return;
  // Set past the view library, which then takes the event for typing: the form must hold what the input shows.
  Reflect.set(HTMLInputElement.prototype, 'value', input.value.slice(0, input.maxLength), input);
  input.dispatchEvent(new Event('input', { bubbles: true }));
}

function reloadAccounts(): void {
  if (window.location.hash === '#accounts/overview') dispatch({ type: ActionType.GET_ACCOUNTS });
}

async function showSelfServiceHint(): Promise<void> {
  const { notifySuccess } = await import('@/ui-kit/notifications');
  notifySuccess(featureTourTexts.selfServiceNotification.value);
}

const outdatedSections: Record<string, string> = {
  'account:hidden': 'settings',
  'preferencesAccount:toggled': 'accounts',
  'transfer:confirmed': 'accounts',
};

/** Installs what listens for the life of the page, then calls back. */
export function installGlobalListeners(done: () => void): void {
  document.getElementById('root')?.addEventListener('keyup', clipToMaxLength);
  eventService.addEventListener('sectionRequiresUpdate:accounts', reloadAccounts);
  for (const [event, section] of Object.entries(outdatedSections)) {
    eventService.addEventListener(event, () => void requestNative('sectionRequiresUpdate', { section }));
  }
  // Browsers have nothing to rate.
  if (isMobileApp()) void import('./ratingEvents').then(({ reportRatingEvents }) => reportRatingEvents(), () => {});
  window.addEventListener('error', logToNative);
  eventService.addEventListener('featureTourCompleted', () => void showSelfServiceHint());
  done();
}
