const userAgentHas = (pattern: RegExp) => pattern.test(navigator.userAgent);

/** Tablets of this maker call themselves desktop computers; only their touch screen gives them away. */
const isIPad = () => userAgentHas(/iPad/) || (userAgentHas(/Macintosh/) && navigator.maxTouchPoints > 1);

export function isIOS(): boolean {
  return userAgentHas(/iPhone|iPod/) || isIPad();
}

export function isAndroid(): boolean {
  return userAgentHas(/Android/);
}

export function isTablet(): boolean {
  return isIPad() || userAgentHas(/Tablet/) || (isAndroid() && !userAgentHas(/Mobile/));
}

export function isMobileDevice(): boolean {
  return !isTablet() && userAgentHas(/Mobi|iPhone|iPod/);
}

export function isDesktop(): boolean {
  return !isMobileDevice() && !isTablet();
}
