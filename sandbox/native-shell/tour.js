const PAGES = ['1_landing', '2_ModuleA', '3_ModuleB', '4_ModuleC'];

const tour = document.getElementById('tour');
const frame = tour.querySelector('iframe');
const next = tour.querySelector('button');
let place = 0;
let onSeen = () => {};

function showPage(index) {
  place = index;
  next.textContent = index < PAGES.length - 1 ? 'Next' : 'Done';
  // Replaced, so that no "Back" of the browser leads through the tour.
  frame.contentWindow.location.replace(`/featuretour/${PAGES[index]}.html`);
}

frame.addEventListener('load', () => {
  const page = frame.contentWindow;
  if (!page.startAnimation) return;
  // Inside the app the page's window is its view; a frame tells the size of the whole browser.
  Object.defineProperty(page, 'outerHeight', { get: () => page.innerHeight });
  page.dispatchEvent(new Event('resize'));
  page.startAnimation();
});

next.addEventListener('click', () => {
  if (place < PAGES.length - 1) {
    showPage(place + 1);
    return;
  }
  tour.hidden = true;
  onSeen();
});

/** Shows the pages one after the other over the application, as the app does after its first start. */
export function startTour(whenSeen) {
  onSeen = whenSeen;
  tour.hidden = false;
  showPage(0);
  next.focus();
}
