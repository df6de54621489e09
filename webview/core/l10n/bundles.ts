/** Texts by key, as the server sends them. */
export type BundleResources = Record<string, string>;

export const L10nBundle = {
  Default: 'ui',
  AlertManagement: 'ui-alert-mgmt',
  Alerts: 'ui-alerts',
  FeatureTour: 'ui-feature-tour',
  CardControls: 'ui-card-controls',
  Insight: 'ui-insight',
  FinancialWellness: 'ui-financial-wellness',
  WireTemplates: 'ui-wire-templates',
  Recipients: 'ui-recipients',
  SelfService: 'ui-self-service',
} as const;
export type L10nBundle = (typeof L10nBundle)[keyof typeof L10nBundle];

/** How a text is written; without one it is plain. */
export const L10nContentType = { Markdown: 'md', Html: 'html' } as const;
export type L10nContentType = (typeof L10nContentType)[keyof typeof L10nContentType];

/** One text of the application: where it stands, and what shows while its bundle has none. */
export interface L10nText {
  /** The key. */
  name: string;
  /** The default text; may hold placeholders such as "{{count}}". */
  value: string;
  /** What the text is for, told to whoever translates it. */
  description?: string;
  /** The release that brought the text, such as "4.12", and the one that changed it last. */
  version?: string;
  updatedVersion?: string;
  /** Packages and extensions name bundles of their own. */
  bundle: L10nBundle | (string & {});
  contentType?: L10nContentType;
}

/** Checks a table of definitions and keeps its exact keys. */
export const defineTexts = <Texts extends Record<string, L10nText>>(texts: Texts): Texts => texts;
