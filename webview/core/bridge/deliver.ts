import { velto } from '@/core/global';

/** Hands a call to the native app in the form of its shell. */
export function deliver(type: string, data: { promiseId?: string; [member: string]: unknown }): void {
  try {
    if (window.veltoShell) {
      window.veltoShell.postMessage(JSON.stringify({ type, promiseId: data.promiseId, data }));
    } else if (velto.mobile === 'ios') {
      window.webkit!.messageHandlers![type]!.postMessage(data);
    } else if (velto.mobile === 'android') {
      window.Android![type]!(JSON.stringify(data));
    } else {
      console.debug('Mobile communication unavailable.');
    }
  } catch (error) {
    console.debug(error);
  }
}
