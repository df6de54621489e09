/*
 * Gathers the texts of the settings for one-time codes, nearly all as functions, so that a text is
 * translated when it is drawn and not when the module loads. Small helpers build them from keys
 * under settings.mfa, and groups of the same shape, such as a title with a description, share one
 * helper. The section and list, the form for a new destination, the code form and the identity
 * provider's enrollment each have their own object.
 */
import { translate } from '@/core/l10n';
import { htmlParameters } from '@/core/l10n/escape';

/**
 * Keys are given without the prefix: text('header') looks up settings.mfa.header at each call.
 * Calling translate here directly would fix the text at import.
 */
const text = (key: string) => () => translate(`settings.mfa.${key}`);

/**
 * Gives the factor's part of a key, so 'voice' leads to settings.mfa.factor.voice.label. The
 * Factor type is taken from these names, so a new factor has to be entered here before its label
 * can be asked for.
 */
const byFactor = { email: 'email', sms: 'sms', voice: 'voice' } as const;
type Factor = keyof typeof byFactor;

/** Title, text and success of the deletion of a factor. */
const factorDeletion = (key: string) => ({ title: text(`${key}.title`), text: text(`${key}.text`), success: text(`${key}.success`) });

/**
 * The drawer titles are whole keys and not functions, because MfaDrawerContent keeps a key in its
 * state. Passing them through text() would add the prefix a second time.
 */
export const mfaL10n = {
  changeMFAHeader: text('header'),
  changeMFABtn: text('btn.change'),
  title: 'settings.mfa.drawer.header',
  /** Where a change whose answer got lost can be seen. */
  place: text('place'),
  listHeader: text('list.header'),
  destination: { email: text('list.email'), phone: text('list.phone') },
  noEmails: text('list.email.none'),
  noPhones: text('list.phone.none'),
  add: { email: text('btn.add-email'), phone: text('btn.add-phone') },
  delete: {
    button: text('btn.delete'),
    // The destination is passed without htmlParameters, so this sentence belongs in plain text, as
    // MfaQuestion draws its question.
    question: (destination: string) => translate('settings.mfa.delete.question', { destination }),
    confirmBtn: text('delete.btn.confirm'),
    cancelBtn: text('delete.btn.cancel'),
    success: { email: text('delete.email.success'), phone: text('delete.phone.success') },
  },
  okta: {
    title: 'settings.mfa.drawer.header',
    addTitle: 'settings.mfa.factor.drawer.header',
    description: text('factor.description'),
    addAnotherBtn: text('factor.btn.add'),
    destinationLabel: (factor: Factor) => translate(`settings.mfa.factor.${byFactor[factor]}.label`),
    delete: {
      email: factorDeletion('factor.email.delete'),
      sms: factorDeletion('factor.sms.delete'),
      voice: factorDeletion('factor.voice.delete'),
      confirmBtn: text('delete.btn.confirm'),
      cancelBtn: text('delete.btn.cancel'),
    },
  },
};

/**
 * The email and phone groups use the same names for instructions, label, placeholder and success,
 * so code can pick a group by kind and read it the same way, as MfaDestinationsManager does with
 * success. The disclaimer exists for phones alone.
 */
export const mfaAddDestinationL10n = {
  title: text('add.title'),
  email: {
    instructions: text('add.email.instructions'),
    label: text('add.email.label'),
    placeholder: text('add.email.placeholder'),
    success: text('add.email.success'),
  },
  phone: {
    instructions: text('add.phone.instructions'),
    label: text('add.phone.label'),
    placeholder: text('add.phone.placeholder'),
    disclaimer: text('add.phone.disclaimer'),
    success: text('add.phone.success'),
  },
  validation: {
    email: { required: text('add.email.required'), invalid: text('add.email.invalid') },
    phone: { required: text('add.phone.required'), invalid: text('add.phone.invalid') },
  },
  cancelBtn: text('btn.cancel'),
  submitBtn: text('add.btn.submit'),
};

/**
 * The description is used by mfaEnrollL10n as well, so a change to it shows in both flows. It
 * needs htmlParameters because the destination ends up inside markup.
 */
export const mfaVerifyL10n = {
  heading: text('code.heading'),
  /** Drawn as markup. */
  description: (destination: string) => translate('settings.mfa.code.description', htmlParameters({ destination })),
  otpLabel: text('code.label'),
  otpPlaceholder: text('code.placeholder'),
  resendText: text('code.resend.text'),
  resendButton: text('code.resend.btn'),
  resendSuccess: text('code.resend.success'),
  verifyButtonText: text('code.btn.submit'),
  cancelButtonText: text('btn.cancel'),
};

/**
 * The key is a prefix: factor('factor.sms') reads settings.mfa.factor.sms.label, and for the
 * description settings.mfa.factor.sms.help.
 */
const factor = (key: string) => ({ label: text(`${key}.label`), description: text(`${key}.help`) });
/**
 * step('enroll.email') reads settings.mfa.enroll.email.title and
 * settings.mfa.enroll.email.description.
 */
const step = (key: string) => ({ title: text(`${key}.title`), description: text(`${key}.description`) });

/**
 * Keyed by item types in upper case, unlike the factor names above. The undefined in the type
 * reminds a reader that a type may have no title here.
 */
const codeTitles: Record<string, (() => string) | undefined> = {
  EMAIL: text('enroll.code.email.title'),
  SMS: text('enroll.code.sms.title'),
  VOICE: text('enroll.code.voice.title'),
};

/**
 * The names under steps equal the values of IdpEnrollStep, so a step's text can be found by its
 * id; rename them together. The title of verifyCode falls back to SMS: title('VOICE') gives the
 * voice title, while title() and an unlisted type give the one for SMS.
 */
export const mfaEnrollL10n = {
  submitBtn: text('enroll.btn.submit'),
  cancelBtn: text('btn.cancel'),
  restartBtn: text('enroll.btn.restart'),
  factorType: {
    ...step('enroll.factor'),
    factors: {
      label: text('enroll.factor.label'),
      byName: { email: factor('factor.email'), sms: factor('factor.sms'), voice: factor('factor.voice') },
    },
  },
  pickDestination: {
    email: step('enroll.email'),
    sms: step('enroll.sms'),
    voice: step('enroll.voice'),
    fieldLabel: text('enroll.destination.label'),
  },
  verifyCode: {
    /** By the type of the item that says where the code went. */
    title: (type = '') => (codeTitles[type] ?? codeTitles.SMS!)(),
    description: mfaVerifyL10n.description,
    input: { label: text('code.label') },
  },
  confirmation: {
    title: text('enroll.complete.title'),
    description: text('enroll.complete.description'),
    anotherBtn: text('enroll.complete.btn.another'),
    doneBtn: text('enroll.complete.btn.done'),
  },
  resendHelpText: text('code.resend.text'),
  resendBtn: text('code.resend.btn'),
  resendSuccess: text('code.resend.success'),
  required: text('enroll.required'),
  noChoice: text('enroll.no-choice'),
  codeRequired: text('code.required'),
  steps: {
    FactorType: text('enroll.step.factor'),
    PickDestination: text('enroll.step.destination'),
    VerifyCode: text('enroll.step.code'),
    Confirmation: text('enroll.step.confirmation'),
  },
};
