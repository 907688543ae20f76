import { API_URL } from '@/constants/environment';

/** The address of a path of the REST service. */
export const generateAPIUrl = (path: string): string => API_URL + (path.startsWith('/') ? path : `/${path}`);
