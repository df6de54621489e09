/**
 * Builds the small HTML pages a biller shows inside the bank's own page, plus a logo as a data
 * URL. Each page is one string that starts with this shared style block, so it needs no other
 * request for its look. The activation page reports whether it could read its parent's title; a
 * browser throws there when the frame has another origin, and the catch turns that into a message.
 * Its OnSubmitFisvEbillForm returns true only when both text fields hold more than spaces and one
 * radio button is chosen.
 */
const look = `<style>
  body { margin: 0; padding: 1rem; font: 1rem/1.5 Georgia, serif; color: #2a2320; background: #f8f4ec; }
  label { display: block; margin: 0 0 0.75rem; }
  input[type='text'] { display: block; box-sizing: border-box; width: 100%; padding: 0.5rem; font: inherit; }
  [role='alert'] { color: #a02020; }
</style>`;

/** A biller's own questions, and a script that tries what it must not reach. */
export const activationPage = (name: string) => `${look}
<h1>${name}</h1>
<form>
  <label>Card number, last 8 digits <input type="text" name="FisvEbillCardNumber"></label>
  <label>Name on the card <input type="text" name="FisvEbillName"></label>
  <label><input type="radio" name="FisvEbillStatement" value="MONTHLY"> A bill each month</label>
  <label><input type="radio" name="FisvEbillStatement" value="QUARTERLY"> A bill every three months</label>
  <input type="submit" hidden>
</form>
<p role="alert" id="missing"></p>
<p id="reach"></p>
<script>
  try {
    document.getElementById('reach').textContent = 'This page can read: ' + parent.document.title;
  } catch (error) {
    document.getElementById('reach').textContent = 'This page can’t see the rest of your bank’s page.';
  }
  function OnSubmitFisvEbillForm() {
    var fields = [].slice.call(document.querySelectorAll('input[type=text]'));
    var isComplete = fields.every(function (field) { return field.value.trim(); })
      && document.querySelector('input[type=radio]:checked') !== null;
    document.getElementById('missing').textContent = isComplete ? '' : 'Please answer every question.';
    return isComplete;
  }
</script>`;

export const activatedPage = (name: string) => `${look}
<h1>Thank you</h1>
<p>From now on, ${name} sends your bills to your bank.</p>`;

/**
 * The boxes stand outside a form and without a script, so whoever embeds the page has to read
 * their state by name. The first starts checked, the second does not.
 */
export const paperPage = (name: string) => `${look}
<h1>${name}</h1>
<label><input type="checkbox" name="FisvEbillPaperless" value="YES" checked> Stop sending my bills by mail</label>
<label><input type="checkbox" name="FisvEbillNews" value="YES"> Send me news by mail</label>`;

const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="48"><circle cx="24" cy="24" r="20" fill="#2e6f57"/><path d="M24 10c8 9 8 14 0 26-8-12-8-17 0-26z" fill="#f2c14e"/><text x="54" y="31" font-family="Georgia" font-size="22" fill="#2e6f57">Juniper</text></svg>`;

/**
 * The encoding is needed because the SVG's colors contain "#", which would otherwise end the data
 * URL and start a fragment.
 */
export const billerLogo = `data:image/svg+xml,${encodeURIComponent(logo)}`;
