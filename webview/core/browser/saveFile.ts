const LONG_ENOUGH = 60_000;

/** Saves the content on the device. It never opens as a page, where markup in it would run with the session. */
export function saveFile(content: Blob, name: string): void {
  const url = URL.createObjectURL(content);
  const link = Object.assign(document.createElement('a'), { href: url, download: name });
  link.click();
  // Some browsers read the content only after the press.
  setTimeout(() => URL.revokeObjectURL(url), LONG_ENOUGH);
}
