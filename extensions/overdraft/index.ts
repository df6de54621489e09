/*
 * Waits for two account pages and hands the element found on each, with the name of a task, to the
 * part of 'overdraft' that is loaded later.
 */
import { registerExtension } from '../host-contract';
import { createLaterPatch } from '../shared/later';

type Task = 'guard' | 'preselect';

const act = createLaterPatch<[Task, Element]>('overdraft');

registerExtension({
  uiVersion: '4.16',
  init({ eventService }, done) {
    const listen = (page: string, domSelector: string, task: Task) =>
      eventService.addRouteListener(`accounts/:id/${page}`, {
        domSelector,
        onSuccess(element) {
          // Nobody gets through before the bank has answered.
          if (task === 'guard') element.setAttribute('disabled', 'true');
          // Comes after the disabling, because the task may lift it again.
          act(task, element);
        },
      });
    listen('manage', 'button.overdraft-protection', 'guard');
    listen('overdraft-protection', 'div.overdraft-preference', 'preselect');
    done();
  },
});
