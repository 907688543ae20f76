/** What the member has told about health, habits and diet. A single answer that is not given yet is absent. */
export interface HealthHistoryGoalsProfile {
  healthGoals: string[];
  medicalConditions: string[];
  medications: string[];
  supplements: string[];
  sleepHours?: string;
  stressLevel?: string;
  exerciseDays?: string;
  alcoholConsumption?: string;
  tobaccoUse?: boolean;
  dietApproach: string[];
  foodAllergies: string[];
}
