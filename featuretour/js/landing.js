/** The native app calls it when the page comes into view. */
window.startAnimation = window.riseOneByOne(['desktop', 'phone', 'tablet'].map((id) => document.getElementById(id)));
