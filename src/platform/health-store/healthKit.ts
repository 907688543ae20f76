import type { HealthKitClient } from './HealthKitClient';

const refuse = () => Promise.reject(new Error('HealthKit is on iPhones only'));

/** The health store of iPhones. */
export const healthKit: HealthKitClient = {
  requestAuthorization: refuse,
  getRequestStatus: refuse,
  isHealthDataAvailable: async () => false,
  isProtectedDataAvailable: async () => false,
  readQuantities: refuse,
  readNewestQuantity: refuse,
  readStatistics: refuse,
  readStatisticsByDay: refuse,
  readCategories: refuse,
  readWorkouts: refuse,
  readSources: refuse,
};
