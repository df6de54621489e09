import { isMobileApp, isMobileDevice, requestNative } from '@/core/bridge';
import { formatApiUrl } from '@/core/rest/formatApiUrl';
import { forceHttps, isLinkAddress, isWebAddress } from './addresses';

const mobileFileExtensions = ['pdf'];

/** False when the browser blocked the window. The new page gets no handle on this one. */
function openWindow(address: string, target: string): boolean {
  const opened = window.open(address, target);
  if (!opened) return false;
  try {
    if (opened !== window) opened.opener = null;
  } catch {
    // A named window that already shows another site keeps its own opener.
  }
  return true;
}

function open(address: string, target: string, contentType: string | undefined): boolean {
  const url = forceHttps(address);
  if (!isMobileApp()) return openWindow(url, target);
  void requestNative('openUrl', { url, navigation: undefined, contentType });
  return true;
}

/** Opens an outside page. False when it was refused, for not being a web address, or blocked. */
export const openExternalUrl = (address: string, target = '_blank', contentType?: string): boolean =>
  isWebAddress(address) && open(address, target, contentType);

/** As `openExternalUrl`, for links, which may also start a mail or a call. */
export const openLink = (address: string, target = '_blank', contentType?: string): boolean =>
  isLinkAddress(address) && open(address, target, contentType);

/** Opens a document. Phones show PDF files only; any other extension throws. */
export function openFile(address: string, fileExtension: string): boolean {
  if (isMobileDevice() && !mobileFileExtensions.includes(fileExtension.toLowerCase())) {
    throw new Error(
      `Invalid file extension: ${fileExtension}. Supported mobile file extensions are: ${mobileFileExtensions.join(',')}`,
    );
  }
  const url = formatApiUrl(address, false);
  if (!isMobileApp()) return openWindow(url, '_blank');
  void requestNative('download', { url });
  return true;
}
