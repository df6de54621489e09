/*
 * Names the translation keys of both enrolments and files the two tables under their enrolment
 * type. Code that serves both, such as the tile and `submitEnrollment`, picks a table by type and
 * reads the same property from either one. Such shared names therefore have to exist in both
 * tables.
 */
import { translateTextTable } from '@/core/l10n';
import { EnrollmentType } from './enrollmentRules';

/**
 * Has labels and validation texts for an account, a birthday and an SSN, for which the other table
 * has no counterpart.
 */
export const billPayEnrollL10n = translateTextTable({
  widget: 'transfers.enroll.widget.bill-pay',
  pageHeader: 'nav.money.movement.enroll',
  placeholder: 'billpay-enroll.preferred-endpoint.placeholder',
  accountsLabel: 'billpay-enroll.preferred-endpoint',
  birthDayLabel: 'billpay-enroll.birthday',
  emailLabel: 'billpay-enroll.email',
  phoneNumberLabel: 'billpay-enroll.phone',
  addressLabel: 'billpay-enroll.address',
  ssnLabel: 'billpay-enroll.ssn',
  ssnPlaceholder: 'billpay-enroll.ssn.sub',
  saveBtn: 'billpay-enroll.btn.save',
  ssnRequired: 'billpay-enroll.validate.ssn.required',
  ssnRange: 'billpay-enroll.validate.ssn.range',
  birthDayRequired: 'billpay-enroll.validate.birthday',
  accountRequired: 'billpay-enroll.validate.preferred-endpoint',
  successTitle: 'billpay-enroll.success.title',
  successMessage: 'billpay-enroll.success.text',
  failTitle: 'billpay-enroll.error.title',
  mayBeEnrolled: 'billpay-enroll.error.may-be-enrolled',
  updateProfile: 'billpay-enroll.update-profile',
  noAccounts: 'billpay-enroll.no-accounts',
});

/**
 * The button's text is `saveButton` here but `saveBtn` in the other table, so it can't be read by
 * type.
 */
export const transferNowEnrollL10n = translateTextTable({
  widget: 'transfers.enroll.widget.transfer-now',
  emailLabel: 'transfernow-enroll.email',
  phoneNumberLabel: 'transfernow-enroll.phone',
  addressLabel: 'transfernow-enroll.address',
  updateProfile: 'transfernow-enroll.update-profile',
  saveButton: 'transfernow-enroll.btn.save',
  title: 'transfernow-enroll.title',
  subtitle: 'transfernow-enroll.sub-title',
  successTitle: 'transfernow-enroll.success.title',
  successMessage: 'transfernow-enroll.success.text',
  failTitle: 'transfernow-enroll.error.title',
  mayBeEnrolled: 'transfernow-enroll.error.may-be-enrolled',
});

/**
 * A lookup by type has no fallback: a further enrolment type needs its entry here.
 */
export const enrollmentL10nByType = {
  [EnrollmentType.BillPay]: billPayEnrollL10n,
  [EnrollmentType.TransferNow]: transferNowEnrollL10n,
};
