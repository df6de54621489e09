export const isOverview = (route: string): boolean => /^accounts\/overview$/i.test(route);

/** The page in view, for what comes after its navigation was told. */
export const currentRoute = (): string => location.hash.replace(/^#\/?/, '').replace(/\?.*$/, '');

/** An account's own page, not those below it. */
export const isAccountPage = (route: string): boolean => /accounts\/\d+$/.test(route);
