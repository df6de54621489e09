/** Where people begin who have not asked for a certain page. */
export const HOME = '/accounts/overview';

/** Where people finish setting up their access. */
export const POST_AUTH = '/post-auth';
