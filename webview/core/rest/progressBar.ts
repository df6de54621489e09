/** How far the bar has come; the longer it takes, the slower it goes on. */
const RUNNING = [{ transform: 'scaleX(0.2)' }, { transform: 'scaleX(0.8)', offset: 0.3 }, { transform: 'scaleX(0.99)' }];
const ENDING = [{ transform: 'scaleX(1)', opacity: 1 }, { transform: 'scaleX(1)', opacity: 0 }];

let bar: HTMLElement | undefined;

/** The thin line at the top of the page; its looks come with the theme. */
export const progressBar = {
  start(): void {
    if (bar) return;
    bar = document.createElement('div');
    bar.id = 'nprogress';
    bar.innerHTML = '<div class="bar"></div>';
    document.body.append(bar);
    bar.firstElementChild!.animate?.(RUNNING, { duration: 10_000, fill: 'forwards' });
  },

  done(): void {
    const ended = bar;
    bar = undefined;
    const fading = ended?.firstElementChild!.animate?.(ENDING, { duration: 400 });
    if (fading) fading.onfinish = () => ended!.remove();
    else ended?.remove();
  },
};
