/** Where people begin who have not asked for a certain page. */
export const HOME = '/accounts/overview';
