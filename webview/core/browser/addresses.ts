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
