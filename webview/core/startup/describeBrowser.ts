import { load } from '@fingerprintjs/fingerprintjs';
import { type DeviceInfo, isAndroid, isIOS, isMobileDevice, isTablet } from '@/core/bridge';

/** What a browser tells about its device; a desktop computer has only the fingerprint. */
export async function describeBrowser(): Promise<DeviceInfo> {
  // The library would otherwise report its use to its makers, and wait up to 100 ms for the page to be idle.
  const browser = await load({ monitoring: false, delayFallback: 1 });
  const device: DeviceInfo = { fingerprint: (await browser.get()).visitorId };
  if (isIOS()) Object.assign(device, { os: 'ios', platform: 'iOS' });
  else if (isAndroid()) Object.assign(device, { os: 'android', platform: 'Android' });
  if (isTablet()) device.deviceType = 'tablet';
  else if (isMobileDevice()) device.deviceType = 'mobile';
  return device;
}
