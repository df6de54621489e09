type Operation = 'CREATE' | 'READ' | 'UPDATE' | 'DELETE';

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

export interface CustomerProfile {
  profileType: 'CONSUMER' | 'BUSINESS';
  loginId: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  businessName?: string;
  emailAddresses: ContactDestination[];
  phoneNumbers: ContactDestination[];
  physicalAddress: Record<string, string>;
  dateOfBirth?: string;
  taxIdExists: boolean;
  enrolled: boolean;
  servicePermissions: Record<string, { access: Operation[] }>;
  attributes: Record<string, string>;
}

export interface Customer {
  userName: string;
  password: string;
  /** What a person should know before choosing this customer. */
  about: string;
  startupKey: number;
  profiles: CustomerProfile[];
}

const PASSWORD = 'demo';
const ALL: Operation[] = ['CREATE', 'READ', 'UPDATE', 'DELETE'];

const grant = (areas: string[]) => Object.fromEntries(areas.map((area) => [area, { access: [...ALL] }]));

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
  'money-movement.transfer-now',
  'money-movement.transfer-now.enroll',
  'money-movement.transfers',
  'money-movement.transfers.recipients',
  'money-movement.wire',
  'money-movement.wire-templates',
  'money-movement.zelle',
  'settings.alerts.global-destinations',
  'settings.profile.mfa',
];

const BUSINESS_AREAS = [
  ...CONSUMER_AREAS.filter((area) => !/^(crypto|financial|money-movement\.zelle)/.test(area)),
  'approvals',
  'approvals.ach-template',
  'approvals.money-movement',
  'approvals.stop-payment',
  'settings.approvals',
  'settings.business.profile',
  'settings.usermanagement',
  'settings.usermanagement.approvals',
  'user.security.reset-mfa',
];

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
}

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

const consumer = (person: Person): CustomerProfile => ({
  profileType: 'CONSUMER',
  loginId: person.userName,
  firstName: person.firstName,
  ...(person.middleName && { middleName: person.middleName }),
  lastName: person.lastName,
  emailAddresses: [email('1', person.email)],
  phoneNumbers: [phone('2', person.mobile), ...(person.home ? [phone('3', person.home, 'HOME')] : [])],
  physicalAddress: { ...person.address, countryCode: 'US' },
  dateOfBirth: person.born,
  taxIdExists: true,
  enrolled: true,
  servicePermissions: grant(CONSUMER_AREAS),
  attributes: {
    displayName: person.firstName,
    mxEnrollmentStatus: 'ACTIVE',
    zelleEnrollmentStatus: 'ACTIVE',
  },
});

const customer = (startupKey: number, about: string, person: Person, ...more: CustomerProfile[]): Customer => ({
  userName: person.userName,
  password: PASSWORD,
  about,
  startupKey,
  profiles: [consumer(person), ...more],
});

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
  }),
  customer(
    48344,
    'Banks for herself and for her company',
    {
      userName: 'business',
      firstName: 'Rosalind',
      lastName: 'Achterberg',
      email: 'rosalind@example.com',
      mobile: '2075550119',
      born: '1979-11-02',
      address: { line1: '9 Ferry Landing', city: 'Portland', state: 'ME', postalCode: '04101' },
    },
    {
      profileType: 'BUSINESS',
      loginId: 'business',
      firstName: 'Rosalind',
      lastName: 'Achterberg',
      businessName: 'Harbor & Pine Joinery LLC',
      emailAddresses: [email('11', 'office@harborandpine.example.com')],
      phoneNumbers: [phone('12', '2075550170', 'WORK')],
      physicalAddress: { line1: '31 Commercial Wharf', city: 'Portland', state: 'ME', postalCode: '04101', countryCode: 'US' },
      taxIdExists: true,
      enrolled: true,
      servicePermissions: grant(BUSINESS_AREAS),
      attributes: {},
    },
  ),
  customer(48377, 'Gets a code by e-mail or text message', {
    userName: 'code',
    firstName: 'Priya',
    lastName: 'Raman',
    email: 'priya.raman@example.com',
    mobile: '4015550133',
    born: '1994-07-30',
    address: { line1: '77 Hope Street', city: 'Providence', state: 'RI', postalCode: '02906' },
  }),
  customer(48401, 'Answers two secret questions', {
    userName: 'questions',
    firstName: 'Declan',
    lastName: "O'Rourke",
    email: 'declan.orourke@example.com',
    mobile: '8025550164',
    born: '1965-01-23',
    address: { line1: '480 Maple Hollow Road', city: 'Burlington', state: 'VT', postalCode: '05401' },
  }),
  customer(48415, 'Has to choose a new password', {
    userName: 'expired',
    firstName: 'Grace',
    lastName: 'Abernathy',
    email: 'grace.abernathy@example.com',
    mobile: '6035550108',
    born: '1958-09-12',
    address: { line1: '12 Granite Square', city: 'Concord', state: 'NH', postalCode: '03301' },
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
];

export const customers: readonly Customer[] = CUSTOMERS;

export const findCustomer = (userName: string): Customer | undefined =>
  CUSTOMERS.find((one) => one.userName === userName.trim().toLowerCase());
