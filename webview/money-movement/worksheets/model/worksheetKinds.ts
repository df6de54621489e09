/*
 * Sorts worksheets and templates into kinds by transfer method and destination type, and derives
 * their names and groups from the same pair. The pair becomes a key for looking up translated
 * texts. Templates are first brought into the shape of a worksheet, so both go through the same
 * functions. The worksheet type and the employee check also depend on the current profile, not
 * just on their arguments.
 */
import type { Worksheet, WorksheetTemplate } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { translateCode } from '@/core/l10n';
import { isBusinessProfile } from '../../model/recipient';
import { dashed } from '../../texts/recipientNames';

type Kind = Pick<Worksheet, 'name' | 'provider' | 'destinationType'>;

/** "ach.person" for payments to employees. */
export const getWorksheetTemplateKey = (method = '', destinationType = ''): string =>
  [method, destinationType].map((part) => dashed(part)).join('.');

const keyOf = ({ provider, destinationType }: Kind) => getWorksheetTemplateKey(provider?.transferMethod, destinationType);

export const getDefaultTemplateGroup = (worksheet: Kind): string =>
  translateCode(`pay-multiple.template.default.group.${keyOf(worksheet)}`, worksheet.destinationType ?? '');

/**
 * A name of its own wins; an empty one counts as missing and gives way to the translated default.
 */
export const getDefaultTemplateName = (worksheet: Kind): string =>
  worksheet.name || translateCode(`pay-multiple.template.default.name.${keyOf(worksheet)}`, worksheet.destinationType ?? '');

/**
 * False as well for a worksheet without a provider.
 */
const isAch = ({ provider }: Kind) => provider?.transferMethod === TransferMethod.Ach;

/** Payments to a company's employees. */
const isAchPersonWorksheet = (worksheet: Kind): boolean =>
  isAch(worksheet) && worksheet.destinationType === EndpointType.Person;

/** Payments to other companies. */
const isAchCompanyWorksheet = (worksheet: Kind): boolean =>
  isAch(worksheet) && worksheet.destinationType === EndpointType.Company;

export const WorksheetType = { Default: 'DEFAULT', DirectDeposit: 'DIRECT_DEPOSIT', DirectPay: 'DIRECT_PAY' } as const;
/**
 * Shares its name with the constant, so WorksheetType serves both as a value and as the union of
 * its three strings.
 */
export type WorksheetType = (typeof WorksheetType)[keyof typeof WorksheetType];

/** Only companies pay wages and other companies in batches of their own kind. */
export function getCurrentWorksheetType(worksheet: Kind): WorksheetType {
  // Comes first, so an ACH batch to persons is still a default one outside a business profile.
  if (!isBusinessProfile()) return WorksheetType.Default;
  if (isAchPersonWorksheet(worksheet)) return WorksheetType.DirectDeposit;
  // ACH batches to neither persons nor companies end up as default, like those of every other
  // method.
  return isAchCompanyWorksheet(worksheet) ? WorksheetType.DirectPay : WorksheetType.Default;
}

/** Templates name their method beside them, where a batch keeps it with its provider. */
const toKind = ({ name, transferMethod, destinationType }: WorksheetTemplate): Kind => ({ name, provider: { transferMethod }, destinationType });

export const getTemplateName = (template: WorksheetTemplate): string => getDefaultTemplateName(toKind(template));

export const getTemplateGroup = (template: WorksheetTemplate): string => getDefaultTemplateGroup(toKind(template));

/**
 * Sorts by the name as displayed, so templates without their own name are placed by their
 * translated default. toSorted returns a new array and leaves the readonly input in its order.
 */
export const sortTemplates = (templates: readonly WorksheetTemplate[]): WorksheetTemplate[] =>
  templates.toSorted((a, b) => getTemplateName(a).localeCompare(getTemplateName(b)));

/** Somebody who is paid wages, maybe into two accounts. */
export const isEmployee = ({ transferMethod, type }: { transferMethod?: TransferMethod; type?: EndpointType }): boolean =>
  isBusinessProfile() && transferMethod === TransferMethod.Ach && type === EndpointType.Person;
