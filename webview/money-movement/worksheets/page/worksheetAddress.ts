export const PAY_MULTIPLE = '/money-movement/multiple';

const sections = ['form', 'review', 'results', 'details'] as const;
export type WorksheetSection = (typeof sections)[number] | 'select';

export interface WorksheetAddress {
  /** Of a batch or a template; NaN where the address names something else. */
  id?: number;
  section: WorksheetSection;
}

const isSection = (text: string | undefined): text is WorksheetSection => sections.some((section) => section === text);

/** Which batch the address names, and which of its pages. */
export function readWorksheetAddress(pathname: string): WorksheetAddress {
  const [first, second] = pathname.slice(PAY_MULTIPLE.length).split('/').filter(Boolean);
  if (!first) return { section: 'select' };
  if (isSection(first)) return { section: first };
  return { id: /^\d+$/.test(first) ? Number(first) : Number.NaN, section: isSection(second) ? second : 'select' };
}

export const worksheetPath = (id: number | string | undefined, section?: WorksheetSection): string =>
  [PAY_MULTIPLE, id, section].filter((part) => part !== undefined).join('/');
