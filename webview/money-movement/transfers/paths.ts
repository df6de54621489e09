/*
 * Holds the route patterns of the payment and transfer pages and turns them into addresses to go
 * to. Which list of coming payments applies is decided at each call, by the kind of profile.
 */
import { isBusinessProfile } from '../model/recipient';

// Every address of the lists of payments and transfers, and of what they lead to.

export const PaymentPaths = {
  UpcomingPaymentsHome: '/money-movement/transfers',
  UpcomingPaymentDetail: '/money-movement/transfers/:id',
  PastPaymentsHome: '/money-movement/history',
  PastPaymentDetail: '/money-movement/history/:id',
} as const;

/**
 * `/money-movement/transfers/my-payments` also fits the pattern `/money-movement/transfers/:id`
 * above, so a router that takes the first match has to try these first.
 */
export const BusinessPaymentPaths = {
  DDPayments: '/money-movement/transfers/direct-deposit',
  DDPaymentDetail: '/money-movement/transfers/direct-deposit/:id',
  MyPayments: '/money-movement/transfers/my-payments',
  MyPaymentDetail: '/money-movement/transfers/my-payments/:id',
  DDPastPayments: '/money-movement/history/direct-deposit',
  DDPastPaymentDetail: '/money-movement/history/direct-deposit/:id',
  MyPastPayments: '/money-movement/history/my-payments',
  MyPastPaymentDetail: '/money-movement/history/my-payments/:id',
} as const;

export const TransferPaths = {
  TransfersHistoryHome: '/transfers/history',
  TransfersHistoryDetail: '/transfers/history/:id',
  TransferScheduleDetail: '/transfers/schedule/:id',
} as const;

/**
 * `detailPath('/transfers/history/:id', 7)` gives `/transfers/history/7`; a path without `:id`
 * comes back unchanged.
 */
export const detailPath = (path: string, id: number | string): string => path.replace(':id', String(id));

/** Where the customer sees the coming payments. */
export const upcomingPaymentsPath = (): string =>
  isBusinessProfile() ? BusinessPaymentPaths.MyPayments : PaymentPaths.UpcomingPaymentsHome;
