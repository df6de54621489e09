/*
 * Joins the names with single spaces, skipping empty or absent ones.
 */
import type { ProfileNames } from '@/core/session';

/**
 * First "Ann", middle empty, last "Lee" gives "Ann Lee", without a double space.
 */
export const formatFullName = ({ firstName, middleName, lastName }: ProfileNames = {}): string =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');
