import type { BankCategory } from './categories';

export interface CategoryShare extends Pick<BankCategory, 'id' | 'name' | 'group'> {
  amount: number;
}

export interface BankTransaction {
  id: number;
  accountId: number;
  /** "YYYY-MM-DD". */
  date: string;
  name: string;
  originalName: string;
  /** The name that the customer gave it. */
  renamed?: string;
  memo?: string;
  amount: number;
  type: 'CREDIT' | 'DEBIT';
  status: 'PENDING' | 'POSTED';
  /** What the account held afterwards. */
  balance?: number;
  categories: CategoryShare[];
  checkNum?: string;
  imagesExist: boolean;
  merchantLogo?: string;
  /** The group of its transaction code. */
  code: string;
  lineItems?: { type: string; amount: number }[];
  originationDate?: string;
  location?: { city?: string; state?: string; postalCode?: string };
  merchantCategoryDescription?: string;
}
