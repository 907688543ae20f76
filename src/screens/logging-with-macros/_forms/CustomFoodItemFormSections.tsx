/*
 * Lays out the three sections of the custom food form: general facts, serving and nutrients. The
 * sections hold no values themselves; each gets the same form state and ties its fields to it by
 * key. Two helpers build the props for that, one for the input and one for the label and error
 * around it. Labels and placeholders come from the validation schema, so a field's wording is
 * changed there and not here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { QuantityInputField } from '../_details/QuantityInputField';
import {
  type CustomFoodField,
  CustomFoodItemFormValidationSchema as SCHEMA,
  NUTRIENT_KEYS,
  type NutrientField,
} from './customFoodFields';
import { NutrientInputField } from './NutrientInputField';
import { TextInputField } from './TextInputField';
import { TextInputFieldWithLabel } from './TextInputFieldWithLabel';
import type { FormState } from './useFormState';

interface SectionProps {
  /**
   * Typed by the schema, so the keys used below must match its fields.
   */
  form: FormState<typeof SCHEMA>;
}

/** Fields keep their own text: they get the first one, and tell of each change. */
const inputOf = ({ form }: SectionProps, key: CustomFoodField) => ({
  accessibilityLabel: SCHEMA[key].label,
  defaultValue: form.initialValues[key]?.toString(),
  // The form is told which field was left as well as what was typed, and it alone decides when an
  // error is shown.
  onBlur: () => form.blur(key),
  onChangeText: (text: string) => form.change(key, text),
});
/**
 * For the frame around an input. The nutrient fields don't use it, as they take their error
 * directly and have no separate frame here.
 */
const fieldOf = ({ form }: SectionProps, key: CustomFoodField) => ({
  errorMessage: form.getShownError(key),
  label: SCHEMA[key].label,
});

/**
 * The message is split off, so that the remaining props are just what the two helpers expect.
 */
export function GeneralInformation({ message, ...props }: SectionProps & { message: string }) {
  const styles = createStyles(useTheme());
  return (
    <View>
      <Callout color="secondary" style={styles.message}>
        {message}
      </Callout>
      <TextInputFieldWithLabel
        {...fieldOf(props, 'foodName')}
        inputField={
          <TextInputField
            {...inputOf(props, 'foodName')}
            autoCapitalize="words"
            multiline
            placeholder={SCHEMA.foodName.placeholder}
            spellCheck
          />
        }
        isRequired
      />
      <TextInputFieldWithLabel
        {...fieldOf(props, 'barcode')}
        inputField={
          <QuantityInputField {...inputOf(props, 'barcode')} placeholder={SCHEMA.barcode.placeholder} />
        }
        style={styles.explained}
      />
      <Example>
        Include all digits below the barcode. Example: If the numbers under the barcode are{' '}
        <Strong>8 05509 99859 5</Strong>, enter <Strong>805509998595</Strong> as the barcode.
      </Example>
    </View>
  );
}

/**
 * Weight is optional and amount is required, as the marks on the labels say. Each is a pair of a
 * number and a free unit text, stored under separate keys.
 */
export function ServingInformation(props: SectionProps) {
  const styles = createStyles(useTheme());
  // Side by side, large labels would run into each other.
  const place = [styles.paired, useIsTextLarge() ? styles.whole : styles.half];
  // In a pair, two halves share the row equally through flex. With large text each field takes
  // 100% of the width, and the wrapping row puts the second below the first.
  return (
    <View>
      <SectionTitle>Serving information</SectionTitle>
      <View style={styles.pair}>
        <TextInputFieldWithLabel
          {...fieldOf(props, 'servingWeightValue')}
          inputField={<QuantityInputField {...inputOf(props, 'servingWeightValue')} />}
          style={place}
        />
        <TextInputFieldWithLabel
          {...fieldOf(props, 'servingWeightUnit')}
          inputField={<TextInputField {...inputOf(props, 'servingWeightUnit')} />}
          style={place}
        />
      </View>
      <Example>
        Example: If the weight of a serving is 50 grams, enter <Strong>50</Strong> for the weight value and{' '}
        <Strong>g</Strong> for the unit.
      </Example>
      <View style={styles.pair}>
        <TextInputFieldWithLabel
          {...fieldOf(props, 'servingSizeValue')}
          inputField={<QuantityInputField {...inputOf(props, 'servingSizeValue')} />}
          isRequired
          style={place}
        />
        <TextInputFieldWithLabel
          {...fieldOf(props, 'servingSizeUnit')}
          inputField={<TextInputField {...inputOf(props, 'servingSizeUnit')} autoCorrect spellCheck />}
          isRequired
          style={place}
        />
      </View>
      <Example>
        Example: If the serving amount is 1/2 cup, enter <Strong>0.5</Strong> for the amount and{' '}
        <Strong>cup</Strong> for the serving name.
      </Example>
    </View>
  );
}

/** Parts of the nutrient above them, as on a nutrition label. */
const INSETS: { [Key in NutrientField]?: number } = {
  saturatedFat: 1,
  transFat: 1,
  fiber: 1,
  sugar: 1,
  sugarAdded: 2,
};

/**
 * The order is that of the schema's nutrient keys, so an inset reads correctly only while a part
 * follows its whole there: added sugar, at 2, belongs under sugar, at 1. Nutrients without an
 * entry get an undefined inset.
 */
export const NutritionInformation = (props: SectionProps) => (
  <View>
    <SectionTitle>Nutrition per serving</SectionTitle>
    {NUTRIENT_KEYS.map((key) => (
      <NutrientInputField
        {...inputOf(props, key)}
        errorMessage={props.form.getShownError(key)}
        insetMultiple={INSETS[key]}
        key={key}
        macro={key}
      />
    ))}
  </View>
);

/**
 * The header role lets screen reader users jump from section to section. This constant and those
 * below stand after their users, which works because they are read on render, when the module has
 * finished loading.
 */
const SectionTitle = ({ children }: { children: string }) => (
  <Title3 accessibilityRole="header" color="secondary" style={createStyles(useTheme()).title}>
    {children}
  </Title3>
);

/**
 * Takes nodes rather than a string, because the hints mix text with emphasized values. The
 * explicit blanks in them are needed where a line breaks before such a value, as JSX drops the
 * line break and the spaces around it.
 */
const Example = ({ children }: { children: ReactNode }) => (
  <Footnote color="tertiary" style={createStyles(useTheme()).example}>
    {children}
  </Footnote>
);

/**
 * Marks what the member would literally type, by weight within the sentence.
 */
const Strong = ({ children }: { children: string }) => <Footnote fontWeight="700">{children}</Footnote>;

/**
 * Paired fields carry their own bottom margin, which also keeps them apart once they wrap, as the
 * row sets a gap between columns only.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  message: { marginBottom: spacing.l, marginHorizontal: 10 },
  explained: { marginBottom: spacing.s },
  title: { marginBottom: spacing.m, marginHorizontal: 10, marginTop: 32 },
  pair: { columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
  paired: { marginBottom: spacing.s },
  half: { flex: 1 },
  whole: { width: '100%' },
  example: { marginBottom: spacing.m, marginHorizontal: 10 },
}));
