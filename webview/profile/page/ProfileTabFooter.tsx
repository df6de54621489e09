import type { ProfileTab } from './profileTab';

/** The foot of a tab, by which a bank's own styles and scripts find it. */
export const ProfileTabFooter = ({ tab }: { tab: ProfileTab }) => <div className={`profile-tab-footer ${tab}-tab-footer`} />;
