export { profileContactLabels } from './contacts/profileContactLabels';
export { ProfilePaths } from './ProfilePaths';
