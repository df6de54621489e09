const terms = (kind: string, ...lengths: number[]) => lengths.map((length) => `${kind}${length}`);

/** The bank's products by kind, as their ids begin. */
export const products = {
  securities: ['SEC'],
  mortgages: ['MTG10', 'MTG15', 'MTG20', 'MTG30', 'MTGARM', 'MTGFHA', 'MTGVA'],
  /** By what the money is for and the months of the term. */
  loans: ['LNAUTO', 'LNBOAT', 'LNRV', 'LNHOME', 'LNPERS', 'LNSTUD', 'LNBUS'].flatMap((kind) =>
    terms(kind, 12, 24, 36, 48, 60, 72, 84, 96),
  ),
  securitiesBackedLines: ['LCSEC'],
  /** Lines of credit, and the loans that are drawn like one. */
  creditLines: ['LCHOME', 'LCPERS', 'LCBUS', 'LCAGRI', 'LCPROF', 'LNDRAW', 'LNBRIDGE'].flatMap((kind) => terms(kind, 1, 2, 3)),
  cards: ['CCBASIC', 'CCCASH', 'CCTRAVEL', 'CCREWARD', 'CCBUS'],
};
