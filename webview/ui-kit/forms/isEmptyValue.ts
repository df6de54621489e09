/** Whether a field holds nothing yet; 0 and `false` are answers. */
export const isEmptyValue = (value: unknown): boolean => value === undefined || value === null || value === '';
