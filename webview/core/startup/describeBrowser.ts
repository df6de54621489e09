// Not on demand: the first requests carry the fingerprint and would wait for its code.
import { load } from '@fingerprintjs/fingerprintjs';
import { type DeviceInfo, isAndroid, isIOS, isMobileDevice, isTablet } from '@/core/bridge';

/** What a browser tells about its device; a desktop computer has only the fingerprint. */
export async function describeBrowser(): Promise<DeviceInfo> {
  // The library would otherwise report its use to its makers.
  const browser = await load({ monitoring: false });
  const device: DeviceInfo = { fingerprint: (await browser.get()).visitorId };
  if (isIOS()) Object.assign(device, { os: 'ios', platform: 'iOS' });
  else if (isAndroid()) Object.assign(device, { os: 'android', platform: 'Android' });
  if (isTablet()) device.deviceType = 'tablet';
  else if (isMobileDevice()) device.deviceType = 'mobile';
  return device;
}
