/** Names of person-to-person recipients, unless the bank sets a pattern of its own. */
export const defaultZelleRecipientNameRegex = /^[A-Za-z0-9 _,-:?*$!\u201c\u2019]+$/;
