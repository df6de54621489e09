export type TextParameters = Record<string, string | number>;

/** What the native app lends to a conversion. */
export interface TransformerContext {
  l10nTranslator: { translate(key: string, parameters: TextParameters): string };
  companyAttributesProvider: {
    stringValueFor(key: string): string | null | undefined;
    boolValueFor(key: string): boolean;
    intValueFor(key: string): number;
  };
  requestSender: { performOOBRequest(body: string): void };
}

export const translate = (context: TransformerContext, key: string, parameters: TextParameters = {}): string =>
  context.l10nTranslator.translate(key, parameters);

export const isBusinessTabEnabled = (context: TransformerContext): boolean =>
  context.companyAttributesProvider.boolValueFor('businessAuthentication.businessTab.enabled');

/** The limits of a length as the bank has set them, ready to be named in a text. */
export const lengthLimits = (context: TransformerContext, setting: string) => ({
  minLength: context.companyAttributesProvider.intValueFor(`${setting}.min`),
  maxLength: context.companyAttributesProvider.intValueFor(`${setting}.max`),
});

export const ANSWER_LENGTH = 'consumerAuthentication.security.answer.length';
export const PASSWORD_LENGTH = 'consumerAuthentication.password.length';
