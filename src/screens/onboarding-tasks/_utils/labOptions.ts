/*
 * Defines the lab work choices offered to members, each with its texts, an icon and a web app
 * path. Two lists are built from the same three entries and differ in order and in the wording of
 * the schedule entry.
 */
import type { TideraCommunityIconProps } from '@/design-system/icons/TideraCommunityIcon';

/** A page of the web app on which something about lab work is done. */
export interface LabWorkOption {
  id: string;
  icon: TideraCommunityIconProps['name'];
  title: string;
  description: string;
  /**
   * Starts with a slash and names no host, so whoever opens it has to supply the base address.
   */
  path: string;
}

/**
 * Has no leading question mark; each path adds it. A path with a query of its own would need an
 * ampersand instead.
 */
const IN_APP = 'darkMode=true&appMode=true';

const SCHEDULE: LabWorkOption = {
  id: 'schedule',
  icon: 'calendar-clock',
  title: 'Schedule Lab Appointment',
  description: 'Purchase and/or schedule a lab blood draw appointment.',
  path: `/labs?${IN_APP}`,
};
const UPLOAD: LabWorkOption = {
  id: 'upload',
  icon: 'file-upload-outline',
  title: 'Upload Previous Lab Results',
  description: 'Upload existing lab results. Tap the + button on the My Documents page to add your files.',
  path: `/account/document-center?${IN_APP}`,
};
const VIEW: LabWorkOption = {
  id: 'view',
  icon: 'flask-outline',
  title: 'View Lab Results',
  description: 'View your lab results and history.',
  path: `/labs/results?${IN_APP}`,
};

export const LAB_OPTIONS: readonly LabWorkOption[] = [SCHEDULE, UPLOAD, VIEW];

/** For members whose labs are paid for. */
export const SCHEDULE_LAB_OPTIONS: readonly LabWorkOption[] = [
  { ...SCHEDULE, description: 'Schedule your included lab blood draw appointment.' },
  VIEW,
  UPLOAD,
];
