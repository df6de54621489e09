/*
 * Reads and creates wire templates through the shared client and unwraps the answer's `data`,
 * while changes and deletions follow a link that the caller passes in, so no id is needed here.
 */
import type { WireTemplate, WireTemplateList } from '@/api/money-movement';
import { followLink, type LinkRecord } from '@/core/rest';
import { moneyMovementApi as api } from './moneyMovementApi';

export const fetchWireTemplates = async (): Promise<WireTemplateList> => (await api.getWireTemplates()).data;

export const addWireTemplate = async (template: WireTemplate): Promise<WireTemplate> =>
  (await api.createWireTemplate(template)).data;

/** Both take the template's own link. */
export const updateWireTemplate = (link: LinkRecord, template: WireTemplate) => followLink<WireTemplate>(link, template);
export const deleteWireTemplate = (link: LinkRecord) => followLink(link);
