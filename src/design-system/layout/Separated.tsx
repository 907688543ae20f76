/*
 * Puts a separator before each child but the first: three rows get two lines. `toArray` drops null
 * and booleans, the filter also 0 and empty strings.
 */
import { Children, type ComponentType, Fragment, isValidElement, type ReactNode } from 'react';

import { type SeparatorProps, SeparatorWithoutMargin } from './SeparatorWithoutMargin';

interface SeparatedProps extends SeparatorProps {
  SeparatorComponent?: ComponentType<SeparatorProps>;
  /**
   * A fragment counts as one child, and so does a component that renders null.
   */
  children?: ReactNode;
}

/** Puts a separator between the children that show something. */
export const Separated = ({
  SeparatorComponent = SeparatorWithoutMargin,
  children,
  ...props
}: SeparatedProps) =>
  Children.toArray(children)
    .filter(Boolean)
    .map((child, index) => (
      <Fragment key={isValidElement(child) ? child.key : index}>
        {index > 0 && <SeparatorComponent {...props} />}
        {child}
      </Fragment>
    ));
