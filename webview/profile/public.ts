export { ProfilePaths } from './ProfilePaths';
