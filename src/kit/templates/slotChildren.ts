import { Children, type ComponentType, isValidElement, type ReactElement, type ReactNode } from 'react';

/** The children of one kind; a template gives each kind its place. */
export function childrenOfKind<Props>(
  children: ReactNode,
  kind: ComponentType<Props>,
): ReactElement<Props>[] {
  return Children.toArray(children).filter(
    (child): child is ReactElement<Props> => isValidElement(child) && child.type === kind,
  );
}

export const lastOfKind = <Props>(children: ReactNode, kind: ComponentType<Props>) =>
  childrenOfKind(children, kind).at(-1);
