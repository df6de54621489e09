import { ActionType } from '@/core/actions';

/** Features forget what belonged to the page left behind. */
export const setRoute = (path: string) => ({ type: ActionType.SET_ROUTE, name: path });
