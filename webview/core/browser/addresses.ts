export const forceHttps = (address: string): string => address.replace('http:', 'https:');

export const isAbsoluteUrl = (text: string): boolean => text.startsWith('http');

/** Read as the browser itself reads it, so that no blank or control character hides a scheme. */
function schemeOf(address: string): string | undefined {
  try {
    return new URL(address, 'https://relative.invalid').protocol;
  } catch {
    return undefined;
  }
}

const isOneOf = (schemes: string[], address: string) => schemes.includes(schemeOf(address) ?? '');

/** An http or https address, or one relative to the page. */
export const isWebAddress = (address: string): boolean => isOneOf(['http:', 'https:'], address);

/** What a link may lead to: the web, a mail or a call. */
export const isLinkAddress = (address: string): boolean => isOneOf(['http:', 'https:', 'mailto:', 'tel:'], address);

/**
 * The page's path, to write its own address anew: what begins with two slashes, as a link may have it, would name
 * another host, and the browser refuses that.
 */
export const readOwnPath = (): string => `./${window.location.pathname.split('/').pop()}`;
