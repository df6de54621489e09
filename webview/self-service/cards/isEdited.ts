import { sameValue } from '@/ui-kit/forms/sameProps';

/** What was filled in and emptied again is as good as never touched. */
const filledIn = (values: object): unknown => JSON.parse(JSON.stringify(values, (_name, value: unknown) => value ?? undefined));

export const isEdited = (values: object, start: object): boolean => !sameValue(filledIn(values), filledIn(start));
