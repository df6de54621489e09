import { type DeviceInfo, isAndroid, isIOS, isMobileDevice, isTablet } from '@/core/bridge';
import { getLocalStorageItem, setLocalStorageItem } from '@/core/browser/storage';

const KNOWN = 'veltoDeviceFingerprint';
/** By then the customer has long been typing. */
const RENEWAL = 10_000;

const loadCode = () => import('./computeFingerprint');

export async function takeFingerprint(): Promise<string> {
  // People type their password by now: one lost file doesn't take the page away from them.
  const { computeFingerprint } = await loadCode().catch(loadCode);
  const fingerprint = await computeFingerprint();
  setLocalStorageItem(KNOWN, fingerprint);
  return fingerprint;
}

/** Computing the fingerprint takes a phone more than half a second, so whoever comes back brings the one of the last visit. */
function recallFingerprint(): string | undefined {
  const known = getLocalStorageItem(KNOWN);
  // A browser changes with its updates: the next visit knows it by its new one.
  if (known) setTimeout(() => void takeFingerprint().catch(() => {}), RENEWAL);
  return known ?? undefined;
}

/** What a browser tells about its device; a desktop computer has only the fingerprint, and on a first visit not yet. */
export function describeBrowser(): DeviceInfo {
  const device: DeviceInfo = {};
  const fingerprint = recallFingerprint();
  if (fingerprint) device.fingerprint = fingerprint;
  if (isIOS()) Object.assign(device, { os: 'ios', platform: 'iOS' });
  else if (isAndroid()) Object.assign(device, { os: 'android', platform: 'Android' });
  if (isTablet()) device.deviceType = 'tablet';
  else if (isMobileDevice()) device.deviceType = 'mobile';
  return device;
}
