/**
 * Walks a rendered tree and reports controls that lie within other controls. The nearest control
 * above is handed down through the recursion: for a button in a link in a tab, the button is
 * reported against the link and the link against the tab.
 */
export interface View {
  props: {
    accessibilityLabel?: string;
    accessibilityRole?: string;
    importantForAccessibility?: string;
    testID?: string;
  };
  children: readonly (View | string)[] | null;
}

const CONTROLS = ['button', 'checkbox', 'link', 'menuitem', 'radio', 'switch', 'tab'];

/** Names controls within controls, of which a screen reader may reach only one: the outer one wants `holdsControls`. */
export function findHeldControls({ children, props }: View, holder?: string): string[] {
  const { accessibilityRole = '', importantForAccessibility } = props;
  // A control marked 'no' is not counted itself, but its children are still searched, under the
  // holder from further up.
  const isControl = CONTROLS.includes(accessibilityRole) && importantForAccessibility !== 'no';
  const name = props.testID ?? props.accessibilityLabel ?? accessibilityRole;
  const inner = isControl ? name : holder;
  return [
    ...(isControl && holder ? [`"${name}" is a control within "${holder}"`] : []),
    ...(children ?? []).flatMap((child) => (typeof child === 'string' ? [] : findHeldControls(child, inner))),
  ];
}
