/**
 * Builds the fixed list of sample customers and finds one of them by user name. A Person is the
 * short form of the data: consumer makes the private profile from it, atCompany a business profile
 * together with a Company, and customer joins them into one record. Permissions come from lists of
 * areas that change trims and extends and grant turns into access rights. The list is built once,
 * when the module loads, so the constants and arrow functions it uses must stand above it, and
 * whoever changes a record changes it for all who read it.
 */
type Operation = 'CREATE' | 'READ' | 'UPDATE' | 'DELETE';

/**
 * An email address or a phone number, told apart by type. The ids are unique within a profile but
 * not within a customer: two company profiles of the same person both use "11" and "12".
 */
export interface ContactDestination {
  id: string;
  type: 'EMAIL' | 'PHONE';
  subType: string;
  label: string;
  value: string;
  primary: boolean;
  outOfBand: boolean;
  defaultDest: boolean;
  verified: boolean;
  sms?: boolean;
  readOnly?: boolean;
}

/**
 * One role in which a customer banks, either privately or for one company. Names and loginId are
 * those of the person in both cases, while a business profile takes its contacts and address from
 * the company.
 */
export interface CustomerProfile {
  profileType: 'CONSUMER' | 'BUSINESS';
  /** A company's first user, and its clerks. */
  type: 'PRIMARY' | 'SECONDARY';
  loginId: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  businessName?: string;
  emailAddresses: ContactDestination[];
  phoneNumbers: ContactDestination[];
  physicalAddress: Record<string, string>;
  mailingAddress?: Record<string, string>;
  dateOfBirth?: string;
  taxIdExists: boolean;
  enrolled: boolean;
  servicePermissions: Record<string, { access: Operation[] }>;
  attributes: Record<string, string>;
}

/**
 * Someone who can sign in. The first profile is the private one, and destinationsOf and the
 * account history read profiles[0] on that understanding; company profiles follow it.
 */
export interface Customer {
  userName: string;
  password: string;
  /** What a person should know before choosing this customer. */
  about: string;
  /**
   * Different for each customer in the list.
   */
  startupKey: number;
  profiles: CustomerProfile[];
  /** What is still to be set up after signing in. */
  owes?: { setupSteps: string[]; tos: string[]; paperless: boolean };
}

/**
 * Shared by all sample customers.
 */
const PASSWORD = 'demo';
const ALL: Operation[] = ['CREATE', 'READ', 'UPDATE', 'DELETE'];

type Permissions = CustomerProfile['servicePermissions'];

/**
 * Gives full access to each area named: grant(['crypto']) is { crypto: { access: ['CREATE',
 * 'READ', 'UPDATE', 'DELETE'] } }. The operations are copied for each area, so changing the access
 * to one leaves the others alone.
 */
const grant = (areas: string[]): Permissions => Object.fromEntries(areas.map((area) => [area, { access: [...ALL] }]));

const CONSUMER_AREAS = [
  'accounts',
  'accounts.account-opening',
  'accounts.aggregation',
  'accounts.cardControls.advanced',
  'accounts.documents',
  'accounts.documents.estatements',
  'accounts.documents.notices',
  'accounts.documents.tax',
  'accounts.offline',
  'crypto',
  'financial.wellness',
  'financial.wellness.budget',
  'financial.wellness.dashboard',
  'financial.wellness.goals',
  'financial.wellness.insights',
  'financial.wellness.money-map',
  'financial.wellness.personetics.insights',
  'financial.wellness.pulse',
  'money-movement.ebills',
  'money-movement.payments',
  'money-movement.payments.recipients',
  'money-movement.transfer-now.enroll',
  'money-movement.transfers',
  'money-movement.transfers.recipients',
  'money-movement.wire',
  'money-movement.wire-templates',
  'money-movement.zelle',
  'settings.alerts.global-destinations',
  'settings.profile.mfa',
];

/** Without these areas, and with these further ones. */
const change = (areas: string[], without: RegExp, ...more: string[]) => [...areas.filter((area) => !without.test(area)), ...more];

/**
 * The pattern is tied to the start of the name but not to its end, so "financial" also removes
 * what lies below it, such as "financial.wellness.goals". Of the 29 consumer areas 17 remain, and
 * 10 are added. Clerks' areas are cut from this list in turn, so an area added here reaches them
 * as well unless their pattern removes it.
 */
const COMPANY_AREAS = change(
  CONSUMER_AREAS,
  /^(crypto|financial|money-movement\.(zelle|transfer-now)|accounts\.cardControls)/,
  'approvals',
  'approvals.ach-template',
  'approvals.money-movement',
  'approvals.stop-payment',
  'settings.approvals',
  'settings.business.profile',
  'settings.usermanagement',
  'settings.usermanagement.approvals',
  'settings.usermanagement.username',
  'user.security.reset-mfa',
);

/** Pays, but neither approves nor looks after users. */
const CLERK_AREAS = change(COMPANY_AREAS, /^(approvals|settings\.(approvals|usermanagement)|user\.security)/);

/**
 * What has to be written down for a sample customer; the builders below add the rest. A business
 * profile uses nothing of it but the user name and the first and last name.
 */
interface Person {
  userName: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  email: string;
  mobile: string;
  home?: string;
  born: string;
  address: { line1: string; line2?: string; city: string; state: string; postalCode: string };
  mailing?: Record<string, string>;
  /** Where it differs from the rights of most customers. */
  permissions?: Permissions;
  /** An attribute that is undefined here is missing. */
  attributes?: Record<string, string | undefined>;
}

/**
 * A business that sample customers act for. Several customers can share one, each with a profile
 * of their own.
 */
export interface Company {
  businessName: string;
  email: string;
  phone: string;
  address: Record<string, string>;
  /** Its accounts are numbered from here. */
  firstAccount: number;
  /** What a second user has to approve. */
  approvalNeeded: string[];
}

/**
 * Has two users: Rosalind as the first user and Priya as a clerk. Its accounts in the history are
 * 2001 to 2004.
 */
const harborAndPine: Company = {
  businessName: 'Harbor & Pine Joinery LLC',
  email: 'office@harborandpine.example.com',
  phone: '2075550170',
  address: { line1: '31 Commercial Wharf', city: 'Portland', state: 'ME', postalCode: '04101' },
  firstAccount: 2001,
  approvalNeeded: ['BILL_PAY', 'ACH', 'USER_MANAGEMENT'],
};

/**
 * Has Rosalind as its one user. Its accounts in the history are 3001 to 3004.
 */
const seaglassBakery: Company = {
  businessName: 'Seaglass Bakery Inc.',
  email: 'hello@seaglassbakery.example.com',
  phone: '2075550156',
  address: { line1: '118 Wharf Street', city: 'Portland', state: 'ME', postalCode: '04101' },
  firstAccount: 3001,
  approvalNeeded: ['ACH', 'FEDWIRE'],
};

export const companies: readonly Company[] = [harborAndPine, seaglassBakery];

/**
 * The three flags follow from the subtype, so an address of another subtype than "PRIMARY" is
 * neither primary nor used out of band. It counts as verified either way; atCompany overrides
 * that.
 */
const email = (id: string, value: string, subType = 'PRIMARY'): ContactDestination => ({
  id,
  type: 'EMAIL',
  subType,
  label: subType,
  value,
  primary: subType === 'PRIMARY',
  outOfBand: subType === 'PRIMARY',
  defaultDest: subType === 'PRIMARY',
  verified: true,
});

/**
 * A mobile number is primary, verified and able to get text messages; a "HOME" or "WORK" number is
 * none of these. No phone is the default destination, because the primary email address is.
 */
const phone = (id: string, value: string, subType = 'MOBILE'): ContactDestination => ({
  id,
  type: 'PHONE',
  subType,
  label: subType,
  value,
  primary: subType === 'MOBILE',
  outOfBand: subType === 'MOBILE',
  defaultDest: false,
  verified: subType === 'MOBILE',
  sms: subType === 'MOBILE',
});

/**
 * Drops the keys whose value is undefined, so that looking for the key itself also finds nothing.
 * The type predicate tells TypeScript that the values left are strings.
 */
const withoutMissing = (values: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(values).filter((entry): entry is [string, string] => entry[1] !== undefined));

/**
 * Optional parts are spread in under a condition, so a person without a middle name or mailing
 * address has no such key at all. The person's own attributes come after the defaults and win: an
 * undefined zelleEnrollmentStatus replaces "ACTIVE" and is then removed by withoutMissing.
 * Permissions are not merged that way; if given, they replace the default set completely.
 */
const consumer = (person: Person): CustomerProfile => ({
  profileType: 'CONSUMER',
  type: 'PRIMARY',
  loginId: person.userName,
  firstName: person.firstName,
  ...(person.middleName && { middleName: person.middleName }),
  lastName: person.lastName,
  emailAddresses: [email('1', person.email)],
  phoneNumbers: [phone('2', person.mobile), ...(person.home ? [phone('3', person.home, 'HOME')] : [])],
  physicalAddress: { ...person.address, countryCode: 'US' },
  ...(person.mailing && { mailingAddress: { ...person.mailing, countryCode: 'US' } }),
  dateOfBirth: person.born,
  taxIdExists: true,
  enrolled: true,
  servicePermissions: person.permissions ?? grant(CONSUMER_AREAS),
  attributes: withoutMissing({
    displayName: person.firstName,
    mxEnrollmentStatus: 'ACTIVE',
    zelleEnrollmentStatus: 'ACTIVE',
    ...person.attributes,
  }),
});

/**
 * The person's own permissions and attributes do not carry over: rights depend on the type alone,
 * with the company's areas for "PRIMARY" and the clerk's for "SECONDARY". The spread must come
 * before verified, or the true that email sets would win.
 */
const atCompany = (company: Company, person: Person, type: CustomerProfile['type'] = 'PRIMARY'): CustomerProfile => ({
  profileType: 'BUSINESS',
  type,
  loginId: person.userName,
  firstName: person.firstName,
  lastName: person.lastName,
  businessName: company.businessName,
  // Codes go to the person who signs in.
  emailAddresses: [{ ...email('11', company.email), verified: false }],
  phoneNumbers: [phone('12', company.phone, 'WORK')],
  physicalAddress: { ...company.address, countryCode: 'US' },
  taxIdExists: true,
  enrolled: true,
  servicePermissions: grant(type === 'PRIMARY' ? COMPANY_AREAS : CLERK_AREAS),
  attributes: {},
});

/**
 * Puts the private profile in front of the company profiles, the order that readers of profiles[0]
 * depend on.
 */
const customer = (startupKey: number, about: string, person: Person, ...more: CustomerProfile[]): Customer => ({
  userName: person.userName,
  password: PASSWORD,
  about,
  startupKey,
  profiles: [consumer(person), ...more],
});

/**
 * Stands apart from the list because three profiles are built from it, one private and two for
 * companies. The undefined attribute takes away the "ACTIVE" that consumer would fill in, so the
 * history shows no payments to people for her.
 */
const rosalind: Person = {
  userName: 'business',
  firstName: 'Rosalind',
  lastName: 'Achterberg',
  email: 'rosalind@example.com',
  mobile: '2075550119',
  born: '1979-11-02',
  address: { line1: '9 Ferry Landing', city: 'Portland', state: 'ME', postalCode: '04101' },
  attributes: { zelleEnrollmentStatus: undefined },
};

/**
 * Lacks "financial.wellness.goals" and "accounts.documents.tax", and may read the budget but not
 * change it. The budget entry has to follow the spread, which would otherwise put full access
 * back. None of this limits her as a clerk.
 */
const priya: Person = {
  userName: 'code',
  firstName: 'Priya',
  lastName: 'Raman',
  email: 'priya.raman@example.com',
  mobile: '4015550133',
  born: '1994-07-30',
  address: { line1: '77 Hope Street', city: 'Providence', state: 'RI', postalCode: '02906' },
  permissions: {
    ...grant(change(CONSUMER_AREAS, /\.(goals|tax)$/)),
    'financial.wellness.budget': { access: ['READ'] },
  },
};

/** Where one-time codes confirm changes, this customer has yet to say where they go. */
function withoutCodes(one: Customer): Customer {
  // Changes the contacts in place and returns the same customer, so it should be given a record
  // that was just built and shares no contacts with another.
  for (const { emailAddresses, phoneNumbers } of one.profiles) {
    for (const contact of [...emailAddresses, ...phoneNumbers]) contact.outOfBand = false;
  }
  return one;
}

/**
 * User names must be in small letters, because findCustomer lowers what it is given and not what
 * is stored here. Where permissions use change, mind the anchors: for "questions", the $ after
 * "payments" removes "money-movement.payments" but keeps "money-movement.payments.recipients".
 * "expired" is left with the four areas that begin with "accounts.documents".
 */
const CUSTOMERS: Customer[] = [
  customer(48210, 'Signs in with the password alone', {
    userName: 'customer',
    firstName: 'Maya',
    middleName: 'Elin',
    lastName: 'Lindqvist-Okafor',
    email: 'maya.lindqvist@example.com',
    mobile: '6175550142',
    home: '6175550187',
    born: '1988-04-17',
    address: { line1: '214 Beacon Street', line2: 'Apartment 5', city: 'Boston', state: 'MA', postalCode: '02116' },
    mailing: { line1: 'P.O. Box 1142', city: 'Boston', state: 'MA', postalCode: '02117' },
    permissions: grant(change(CONSUMER_AREAS, /transfer-now/, 'money-movement.transfer-now')),
    attributes: {
      preferredAcctId: 'INTERNAL:1001',
      zellePaymentUserAccountId: '1002',
      CustomerDisplayName: 'MAYA LINDQVIST-OKAFOR',
      CustomerHostId: '700048210',
      'veltoMoneyMovement.cryptoCurrency.amount': '5000',
      'veltoMoneyMovement.cryptoCurrency.duration': 'WEEKLY',
    },
  }),
  customer(48344, 'Banks for herself and for two companies', rosalind, atCompany(harborAndPine, rosalind), atCompany(seaglassBakery, rosalind)),
  customer(48377, 'Gets a code by email or text message; a company’s clerk', priya, atCompany(harborAndPine, priya, 'SECONDARY')),
  customer(48401, 'Answers two secret questions', {
    userName: 'questions',
    firstName: 'Declan',
    lastName: "O'Rourke",
    email: 'declan.orourke@example.com',
    mobile: '8025550164',
    born: '1965-01-23',
    address: { line1: '480 Maple Hollow Road', city: 'Burlington', state: 'VT', postalCode: '05401' },
    permissions: grant(
      change(CONSUMER_AREAS, /^money-movement\.payments$|\.(budget|insights)$/, 'money-movement.payments.enroll'),
    ),
    attributes: { mxEnrollmentStatus: undefined, billPayStatus: 'NOT_ENROLLED' },
  }),
  customer(48415, 'Has to choose a new password', {
    userName: 'expired',
    firstName: 'Grace',
    lastName: 'Abernathy',
    email: 'grace.abernathy@example.com',
    mobile: '6035550108',
    born: '1958-09-12',
    address: { line1: '12 Granite Square', city: 'Concord', state: 'NH', postalCode: '03301' },
    permissions: grant(CONSUMER_AREAS.filter((area) => area.startsWith('accounts.documents'))),
  }),
  customer(48466, 'Sets up where codes are sent', {
    userName: 'enrol',
    firstName: 'Samuel',
    lastName: 'Osei',
    email: 'samuel.osei@example.com',
    mobile: '8605550175',
    born: '2001-03-08',
    address: { line1: '305 Asylum Avenue', city: 'Hartford', state: 'CT', postalCode: '06105' },
  }),
  customer(48490, 'Proves to be no robot first', {
    userName: 'captcha',
    firstName: 'Ingrid',
    lastName: 'Vance',
    email: 'ingrid.vance@example.com',
    mobile: '4135550151',
    born: '1983-12-19',
    address: { line1: '56 Mill River Lane', city: 'Northampton', state: 'MA', postalCode: '01060' },
  }),
  withoutCodes({
    ...customer(48512, 'Still has to set up her access', {
      userName: 'newcomer',
      firstName: 'Teresa',
      lastName: 'Marsh',
      email: 'teresa.marsh@example.com',
      mobile: '2075550127',
      born: '1990-06-05',
      address: { line1: '18 Lighthouse Lane', city: 'Rockland', state: 'ME', postalCode: '04841' },
    }),
    owes: {
      setupSteps: ['setup.primary-email-verification.required', 'setup.security-questions.required'],
      tos: ['TERMS_OF_SERVICE'],
      paperless: true,
    },
  }),
];

/**
 * The type keeps others from adding or removing customers, but the records themselves can still be
 * changed through it.
 */
export const customers: readonly Customer[] = CUSTOMERS;

/**
 * Forgives capitals and surrounding spaces: " Customer " finds "customer". An unknown name gives
 * undefined.
 */
export const findCustomer = (userName: string): Customer | undefined =>
  CUSTOMERS.find((one) => one.userName === userName.trim().toLowerCase());
