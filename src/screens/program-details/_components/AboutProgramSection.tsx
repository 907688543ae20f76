/*
 * Looks up a fixed paragraph for a program type and shows it as secondary body text. The texts are
 * static and keyed by the enum, so nothing is loaded here.
 */
import { ProgramType } from '@/data/gql/enums';
import { Body } from '@/design-system/typography/Body';

/**
 * Stands in when the lookup gives undefined, which the types rule out but a run-time value outside
 * the enum can still cause.
 */
const GENERAL = 'This program helps you build healthy habits through evidence-based recommendations.';
/**
 * The Record over ProgramType turns a missing entry into a compile error, so a new enum member
 * needs its text here before the code type-checks.
 */
const DESCRIPTIONS: Readonly<Record<ProgramType, string>> = {
  [ProgramType.HeartHealth]:
    'Adopt habits proven to improve heart health when maintaining healthy cholesterol levels. This program focuses on reducing ApoB levels through targeted nutrition and lifestyle changes.',
  [ProgramType.GlucoseHealth]:
    'Learn to maintain stable glucose levels through targeted nutrition habits and lifestyle modifications that support metabolic health.',
  [ProgramType.WeightManagement]:
    'Build sustainable habits for healthy weight management through balanced nutrition and consistent lifestyle practices.',
  [ProgramType.Glp1Program]:
    'Support GLP-1 treatment by reinforcing evidence-based behaviors proven to retain muscle and increase body fat loss, including medication check-ins, weight tracking, protein, fiber, and exercise habits.',
  [ProgramType.ExploreMetabolism]:
    "This flexible program puts you in the driver's seat. Whether you're experimenting with habit loops like fiber, protein, or movement, or just want to explore without a set focus, you'll get the structure and tools to guide your own journey.",
};

/** What the program is about. */
export const AboutProgramSection = ({ programType }: { programType: ProgramType }) => (
  <Body color="secondary" style={{ lineHeight: 22 }}>
    {DESCRIPTIONS[programType] ?? GENERAL}
  </Body>
);
