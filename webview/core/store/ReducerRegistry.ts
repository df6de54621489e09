import type { Reducer } from 'redux';

export type ReducerMap = Record<string, Reducer<any, any>>;

/** The slices of the store by name. Features and extensions add theirs while the page runs. */
export class ReducerRegistry {
  private reducers: ReducerMap = {};
  private listener?: (reducers: ReducerMap) => void;

  getReducers(): ReducerMap {
    return { ...this.reducers };
  }

  register(name: string, reducer: Reducer<any, any>): void {
    this.registerAll({ [name]: reducer });
  }

  registerAll(reducers: ReducerMap): void {
    this.reducers = { ...this.reducers, ...reducers };
    this.listener?.(this.getReducers());
  }

  setChangeListener(listener: (reducers: ReducerMap) => void): void {
    if (this.listener) throw new Error('[ReducerRegistry]: "setChangeListener" can only be called once.');
    this.listener = listener;
  }
}
