/** One part of a ring. */
export interface PieSlice {
  /** Tells two slices of one name apart. */
  id: string;
  name: string;
  /** Decides how large it is; below zero it isn't drawn. */
  value: number;
  /** What its label tells, where that isn't the value. */
  amount?: number;
}
