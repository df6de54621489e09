/*
 * Draws each notice as an alert in a React root of its own, outside the tree of the component that
 * asks. The host shared by this module receives the element, its time on show and a callback that
 * unmounts the root; the alert's close button goes through the same host.
 */
import { createRoot } from 'react-dom/client';
import { getCompanyAttribute } from '@/core/settings';
import { mediaQueries, ThemeContext } from '@/core/theme';
import { translate } from '@/core/l10n';
import { Alert, type AlertStatus } from '@/ui-kit/layout/Alert';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { ToastHost } from './ToastHost';

export interface Notice {
  status: AlertStatus;
  /** A text key, a text, or the error of a failed request. */
  message?: unknown;
  isClosable?: boolean;
  /** Milliseconds; null keeps the notice until it is closed. */
  duration?: number | null;
}

const timeoutSettings: Partial<Record<AlertStatus, string>> = {
  success: 'system.successFailureMessages.successTimeout.secs',
  error: 'system.successFailureMessages.failureTimeout.secs',
};

const place = styleClass({
  width: '100%',
  pointerEvents: 'auto',
  [mediaQueries.md.min]: { width: '50vw', margin: '1rem 1rem 0' },
  [mediaQueries.lg.min]: { width: '30vw' },
});

const host = new ToastHost();

function durationOf(status: AlertStatus): number {
  // A status without a setting gives 0, which keeps the toast until it is closed; a setting of 5
  // seconds gives 5000.
  const setting = timeoutSettings[status];
  return setting ? 1000 * Number(getCompanyAttribute(setting, 0)) : 0;
}

function textOf(message: unknown): string {
  if (typeof message === 'string') return message;
  // Only an answer of the server brings its own text; an Error without a response gets the general
  // one, whatever its message says.
  const answer = message as { response?: { data?: { message?: string } } } | undefined;
  return answer?.response?.data?.message ?? translate('alert.error.default', 'An error has occurred');
}

/** Shows a status alert as a toast, in the theme of the screen that asks for it. */
export function useNotify(): (notice: Notice) => void {
  // Context does not cross into a separate root, so the theme is read here and provided again
  // below.
  const theme = useAppTheme();
  return ({ status, message, isClosable = true, duration }) => {
    const toast = document.createElement('div');
    toast.className = place;
    const root = createRoot(toast);
    // Leaving `duration` out takes the time of the status, while null becomes 0.
    host.place(toast, { timeout: duration === undefined ? durationOf(status) : (duration ?? 0) }, () => root.unmount());
    root.render(
      <ThemeContext value={theme}>
        <Alert status={status} onClose={isClosable ? () => host.close(toast) : undefined}>
          <L10n name={textOf(message)} />
        </Alert>
      </ThemeContext>,
    );
  };
}
