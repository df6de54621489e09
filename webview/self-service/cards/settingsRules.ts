import { schema } from '@/ui-kit/validation';

interface Section {
  enabled?: boolean;
}

/** The rule of one section of a card's settings, which counts only while the section is on. */
export const sectionRule = <Fields extends Parameters<typeof schema.object>[0]>(section: Section | undefined, fields: Fields) =>
  schema.object(section?.enabled ? fields : {});

export const isAnyEnabled = (list: unknown) => Array.isArray(list) && list.some(({ enabled }: Section) => enabled);

/** Something of the list has to be switched on. */
export const anyEnabled = (name: string, message: string) => schema.array().test(name, message, isAnyEnabled);
