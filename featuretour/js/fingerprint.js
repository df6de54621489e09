const [thumb, red, grey] = ['thumb', 'circle_red', 'circle_grey'].map((id) => document.getElementById(id));
const drawing = document.querySelector('.thumbSvg');

// Hidden by the page's own style until now: some phones would show it for a moment.
thumb.style.opacity = 0;
thumb.style.display = 'block';

const QUART_OUT = 'cubic-bezier(0.165, 0.84, 0.44, 1)';
const QUART_IN = 'cubic-bezier(0.895, 0.03, 0.685, 0.22)';
const QUART_IN_OUT = 'cubic-bezier(0.77, 0, 0.175, 1)';

/** A finger is pressed and recognized. The native app calls it when the page comes into view. */
window.startAnimation = () => {
  thumb.style.opacity = 1;
  const play = (element, frames, delay, duration, easing) =>
    element.animate(frames, { delay, duration, easing, fill: 'both' });
  play(drawing, { scale: [0.5, 1], opacity: [0.5, 1], rotate: ['35deg', '0deg'] }, 0, 500, QUART_OUT);
  play(red, { scale: [0, 1] }, 1250, 750, QUART_IN);
  play(red, { opacity: [0, 1] }, 1500, 1, 'linear');
  thumb.animate({ scale: [1, 0.9] }, { delay: 1500, duration: 250, easing: QUART_IN_OUT });
  thumb.animate({ scale: [0.9, 1] }, { delay: 1750, duration: 250, easing: QUART_OUT });
  play(grey, { opacity: [1, 0] }, 2000, 250, 'linear');
};
