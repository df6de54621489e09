/** The version of this interface. The addresses of extension files carry it, so a new version fetches them anew. */
export const appVersion = '4.16.247';
