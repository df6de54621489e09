/*
 * Reads one setting from the store and renders the component again when the selected value
 * changes.
 */
import { useSelector } from 'react-redux';
import { getSystemSetting } from '@/core/actions/systemSetting';
import type { RootState } from '@/core/global';

export const useSystemSetting = <Value = string>(key: string): Value | undefined =>
  useSelector((state: RootState) => getSystemSetting<Value>(state, key));
