import type * as phone from './measureInWindow';

export const measureInWindow: typeof phone.measureInWindow = (view, tell) => view?.measureInWindow(tell);
