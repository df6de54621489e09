/** The native app calls it when the page comes into view. */
window.startAnimation = window.riseOneByOne([...document.querySelectorAll('.device')]);
