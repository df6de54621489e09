/*
 * Puts a collapsible sign-in hint into a page's HTML. The style sheet and the list of customers
 * are built once, when the module loads; addDemoHint then splices them in with three string
 * replacements, each of which touches the first match and leaves the page as it is when its marker
 * is missing. Whether the hint is seen is decided in CSS by the body's classes, so it can
 * disappear on a route change without any script here.
 */
import { customers } from './customers';

/** The page's body is marked with the route in view; without a mark, whoever isn't signed in is about to see the sign-in. */
const SIGN_IN = '.route__pre-auth-login, .signed-out:not([class*="route__"])';

/**
 * The hint stays hidden unless the body matches SIGN_IN. The closed summary is at least 2.75rem
 * high, and the same 2.75rem moves #welcome down on narrow screens and is taken off the page's
 * minimum height, so change the three together.
 */
const STYLE = `
body:not(${SIGN_IN}) #demo-hint { display: none; }
#demo-hint { position: relative; z-index: 1; font: 400 0.875rem/1.4 Roboto, system-ui, sans-serif; color: #fff; background: #14323d; }
#demo-hint details { max-width: 36rem; margin: 0 auto; }
#demo-hint summary { display: flex; align-items: center; justify-content: center; gap: 0.5rem; min-height: 2.75rem; padding: 0.25rem 1rem; cursor: pointer; list-style: none; }
#demo-hint summary::-webkit-details-marker { display: none; }
#demo-hint summary::after { content: ""; flex: none; width: 0.4rem; height: 0.4rem; margin: -0.2rem 0.25rem 0; border: solid; border-width: 0 2px 2px 0; transform: rotate(45deg); }
#demo-hint details[open] summary::after { margin-top: 0.2rem; transform: rotate(225deg); }
#demo-hint summary:focus-visible { outline: 2px solid #fff; outline-offset: -4px; }
#demo-hint details > div { padding: 0 1rem 1rem; }
#demo-hint p { margin: 0 0 0.75rem; }
#demo-hint dl { display: grid; grid-template-columns: auto 1fr; gap: 0.375rem 1rem; margin: 0; }
#demo-hint dt { font-weight: 700; }
#demo-hint dd { margin: 0; }
@media (max-width: 767.98px) { #welcome { top: 2.75rem } }
/* The bank's picture and logo keep the left side. */
@media (min-width: 768px) {
  #demo-hint { margin-left: 41.6667%; color: #14323d; background: #e4eef0; }
  #demo-hint summary:focus-visible { outline-color: #14323d; }
}
body:is(${SIGN_IN}) :is(#root, .login-main) { min-height: calc(100dvh - 2.75rem); }
`;

/**
 * One dt and dd pair per customer fills one row of the two-column grid in STYLE.
 */
const list = customers.map(({ userName, about }) => `<dt>${userName}</dt><dd>${about}</dd>`).join('');

/** Tells whoever tries the application out how to sign in. A real bank's page has nothing of the kind. */
export const addDemoHint = (html: string, isSignedIn: boolean): string =>
  html
    .replace('</head>', () => `<style nonce="__CSP_NONCE__">${STYLE}</style></head>`)
    .replace('<body>', (body) => (isSignedIn ? body : '<body class="signed-out">'))
    .replace(
      '<div id="root">',
      (root) => `<aside id="demo-hint" aria-label="Demo"><details>
<summary><span>Demo: <b>customer</b>, password <b>demo</b></span></summary>
<div><p>The password is always <b>demo</b>, every code is <b>123456</b>. Other user names show other ways in:</p><dl>${list}</dl></div>
</details></aside>${root}`,
    );
