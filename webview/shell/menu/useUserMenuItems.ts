/*
 * Picks the user menu entries from a fixed table by checking the permission of each against the
 * Redux state, in table order. The filter builds a new array on every run, so `shallowEqual`
 * compares the elements instead, and a store change that leaves the selection as it was causes no
 * render.
 */
import { BellRing, SlidersHorizontal, UserRound, UsersRound } from 'lucide-react';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { hasPermission } from '@/core/settings';
import type { IconGlyph } from '@/ui-kit/icons/Icon';

export const UserMenuItem = {
  Alerts: 'alerts',
  Preferences: 'preferences',
  Profile: 'profile',
  Users: 'users',
} as const;
export type UserMenuItem = (typeof UserMenuItem)[keyof typeof UserMenuItem];

/**
 * Stays outside the hook: the entries must keep their identity between runs for that comparison to
 * hold.
 */
const entries: { name: UserMenuItem; to: string; permission: string; icon: IconGlyph }[] = [
  { name: UserMenuItem.Alerts, to: '/alert-management', permission: 'settings.alerts.read', icon: BellRing },
  { name: UserMenuItem.Preferences, to: '/preferences', permission: 'settings.read', icon: SlidersHorizontal },
  { name: UserMenuItem.Profile, to: '/profile', permission: 'settings.profile.read', icon: UserRound },
  { name: UserMenuItem.Users, to: '/user-management', permission: 'settings.usermanagement.read', icon: UsersRound },
];

/** The entries that the active profile may use. */
export const useUserMenuItems = () =>
  useSelector((state: RootState) => entries.filter(({ permission }) => hasPermission(permission, state)), shallowEqual);
