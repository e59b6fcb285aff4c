import { Children, type ComponentType, isValidElement, type ReactElement, type ReactNode } from 'react';

/** The children of these kinds, in their order; a template gives each kind its place. */
export function childrenOfKind<Props>(
  children: ReactNode,
  ...kinds: ComponentType<Props>[]
): ReactElement<Props>[] {
  return Children.toArray(children).filter(
    (child): child is ReactElement<Props> => isValidElement(child) && kinds.some(kind => child.type === kind),
  );
}

export const lastOfKind = <Props>(children: ReactNode, kind: ComponentType<Props>) =>
  childrenOfKind(children, kind).at(-1);
