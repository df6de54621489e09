import type { TextParameters, TransformerContext } from './context';

/** To the script engine a value of the app is an object: `typeof` and `===` tell nothing about it. */
type HostValue = string | number | boolean | null | undefined;

/** The Android app's own object. */
export interface AndroidMaster {
  translate(key: string, parameters: TextParameters): HostValue;
  stringCompanyAttribute(key: string): HostValue;
  booleanCompanyAttribute(key: string): HostValue;
  intCompanyAttribute(key: string): HostValue;
  performOobRequest(body: string): void;
}

const plainText = (value: HostValue): string => (value == null ? '' : String(value));

export function androidMasterToJs(master: AndroidMaster): TransformerContext {
  return {
    l10nTranslator: {
      translate(key, parameters) {
        // The app reads the very map it is given, and takes texts only.
        Object.keys(parameters).forEach((name) => {
          parameters[name] = String(parameters[name]);
        });
        return plainText(master.translate(key, parameters));
      },
    },
    companyAttributesProvider: {
      stringValueFor: (key) => plainText(master.stringCompanyAttribute(key)),
      // An object that stands for "false" would count as true.
      boolValueFor: (key) => plainText(master.booleanCompanyAttribute(key)) === 'true',
      intValueFor: (key) => parseInt(plainText(master.intCompanyAttribute(key)), 10),
    },
    requestSender: {
      performOOBRequest(body) {
        master.performOobRequest(body);
      },
    },
  };
}
