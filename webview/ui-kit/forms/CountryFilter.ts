/** Names the flag that a country must have for a purpose. */
export const CountryFilter = {
  IntlWireEnabled: 'internationalWireEnabled',
  CardControlsEnabled: 'cardControlsEnabled',
} as const;
export type CountryFilter = (typeof CountryFilter)[keyof typeof CountryFilter];
