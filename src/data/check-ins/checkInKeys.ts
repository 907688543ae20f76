/** What the keys of all that the query cache holds about check-ins begin with. */
export const checkInKeys = {
  checkIns: ['checkIns'],
  responses: ['checkInResponses'],
  completion: ['checkInsCompletionData'],
  /** Where the member's symptoms belong. */
  glp1SymptomContext: ['glp1SymptomContext'],
  /** Those that the member has chosen. */
  configuration: ['userCheckInConfiguration'],
  allDefaults: ['allDefaultCheckInConfigurations'],
  defaults: ['defaultCheckInConfiguration'],
  defaultsPreview: ['defaultCheckInConfigurationPreview'],
};
