/** The pictures take what the words leave of the window; the native app sizes the page by its own view. */
function setPhoneSize() {
  const height = `${window.outerHeight - document.querySelector('.copy').offsetHeight - 20}px`;
  const pictures = document.getElementById('thumb') ? '.screenshotWrapper, .phoneDim' : '.screenshotWrapper';
  for (const picture of document.querySelectorAll(pictures)) picture.style.height = height;

  const [desktop, tablet, phone] = ['desktop', 'tablet', 'phone'].map((id) => document.getElementById(id));
  if (!desktop) return;
  desktop.style.height = `${desktop.offsetWidth * 0.854}px`;
  const tabletHeight = tablet.offsetWidth * 0.714;
  tablet.style.height = `${tabletHeight}px`;
  phone.style.height = `${tabletHeight}px`;
  phone.style.width = `${tabletHeight * 0.4967}px`;
}

window.addEventListener('load', setPhoneSize);
window.addEventListener('resize', setPhoneSize);

/** Lets the pictures rise into their places, one after the other. They stay out of sight until then. */
window.riseOneByOne = (pictures) => {
  for (const picture of pictures) picture.style.opacity = 0;
  return () => {
    pictures.forEach((picture, index) => {
      const timing = { duration: 1000, delay: index * 750, fill: 'backwards' };
      picture.style.opacity = 1;
      picture.animate({ opacity: [0, 1] }, timing);
      // A little too far, and back.
      picture.animate({ translate: ['0 100px', '0 0'] }, { ...timing, easing: 'cubic-bezier(0.3, 1.25, 0.6, 1)' });
    });
  };
};
