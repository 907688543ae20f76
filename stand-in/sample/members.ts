export interface SampleMember {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  zone: string;
  /** For how many days, today included, a sensor has sent readings. */
  daysWithSensor: number;
  /** Follows the program for members on a GLP-1 medication. */
  takesGLP1?: boolean;
  /** How a new member is set up: by the usual tasks, by those before a challenge, or step by step. */
  setup?: 'challenge' | 'steps';
  about: string;
}

export const SAMPLE_PASSWORD = process.env.SAMPLE_PASSWORD || 'sample-password';

export const SAMPLE_MEMBERS: SampleMember[] = [
  {
    id: '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1a01',
    email: 'ann@example.com',
    firstName: 'Ann',
    lastName: 'Miller',
    zone: 'America/New_York',
    daysWithSensor: 90,
    about: '90 days with a sensor, in New York',
  },
  {
    id: '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1b02',
    email: 'ben@example.com',
    firstName: 'Ben',
    lastName: 'Carter',
    zone: 'Europe/London',
    daysWithSensor: 0,
    about: 'new, without any data, in London',
  },
  {
    id: '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1c03',
    email: 'cleo@example.com',
    firstName: 'Cleo',
    lastName: 'Nguyen',
    zone: 'America/New_York',
    daysWithSensor: 60,
    takesGLP1: true,
    about: 'six weeks on a GLP-1 medication, in New York',
  },
  {
    id: '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1d04',
    email: 'dana@example.com',
    firstName: 'Dana',
    lastName: 'Okafor',
    zone: 'America/New_York',
    daysWithSensor: 0,
    setup: 'challenge',
    about: 'new, with a challenge ahead, in New York',
  },
  {
    id: '6f1d2c1e-0a55-4c57-9a0e-5a6f3c7d1e05',
    email: 'eli@example.com',
    firstName: 'Eli',
    lastName: 'Haddad',
    zone: 'America/New_York',
    daysWithSensor: 0,
    setup: 'steps',
    about: 'new, led through the first steps, in New York',
  },
];
