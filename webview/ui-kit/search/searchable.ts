/** For looking one text up in another: in any case, and with the straight apostrophe where phones write a curly one. */
export const searchable = (text?: string | null): string => (text ?? '').toLowerCase().replace(/[‘’]/g, "'");
