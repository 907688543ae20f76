import { modelId, modelName, osVersion } from 'expo-device';

/** The maker's name for the phone's model. */
export const deviceModel: string = modelId ?? modelName ?? 'unknown';
export const systemVersion: string = osVersion ?? 'unknown';
