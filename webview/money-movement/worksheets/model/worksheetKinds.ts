import type { Worksheet } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { translate } from '@/core/l10n';
import { dashed } from '../../texts/recipientNames';

type Kind = Pick<Worksheet, 'name' | 'provider' | 'destinationType'>;

/** "ach.person" for payments to employees. */
export const getWorksheetTemplateKey = (method = '', destinationType = ''): string =>
  [method, destinationType].map((part) => dashed(part)).join('.');

const keyOf = ({ provider, destinationType }: Kind) => getWorksheetTemplateKey(provider?.transferMethod, destinationType);

export const getDefaultTemplateGroup = (worksheet: Kind): string =>
  translate(`pay-multiple.template.default.group.${keyOf(worksheet)}`);

export const getDefaultTemplateName = (worksheet: Kind): string =>
  worksheet.name || translate(`pay-multiple.template.default.name.${keyOf(worksheet)}`);

const isAch = ({ provider }: Kind) => provider?.transferMethod === TransferMethod.Ach;

/** Payments to a company's employees. */
export const isAchPersonWorksheet = (worksheet: Kind): boolean =>
  isAch(worksheet) && worksheet.destinationType === EndpointType.Person;
