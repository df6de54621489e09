/** "serviceZip_code_id" as people read it: "Service Zip Code". */
export const readableName = (name: string): string =>
  name
    .replace(/_id$/i, '')
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map((word) => word[0]!.toUpperCase() + word.slice(1))
    .join(' ');
