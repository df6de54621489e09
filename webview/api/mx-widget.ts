/*
 * Declares one GET, by widget type, whose answer may lack the `url`.
 */
import { answer, get, serviceClass } from './frame';

export class MxWidgetApi extends serviceClass({
  requestWidget: get('/v4/mx/widget/{widgetType}', answer<{ url?: string }>()),
}) {}
