/**
 * Looks an import up each time it is used, so that after a restart of the application a test means the new store and
 * the new screens. The local service runs on, and packages' default exports and the names in JSX stay what they were.
 */
module.exports = ({ types: t }) => {
  const isOurs = source => /^(\.|@\/)/.test(source);

  /** What the name stands for, as an expression; undefined when it has to stay as it is. */
  function lookUp(specifier, source) {
    const module = t.callExpression(t.identifier('require'), [t.stringLiteral(source)]);
    if (t.isImportNamespaceSpecifier(specifier)) return module;
    if (t.isImportSpecifier(specifier)) return t.memberExpression(module, specifier.imported);
    return isOurs(source) ? t.memberExpression(module, t.identifier('default')) : undefined;
  }

  function replaceUses({ node, scope }) {
    if (/\/(service|journeys)\//.test(node.source.value)) return;
    for (const specifier of node.specifiers) {
      const value = specifier.importKind !== 'type' && lookUp(specifier, node.source.value);
      for (const use of value ? scope.getBinding(specifier.local.name).referencePaths : []) {
        if (use.isIdentifier() && !use.parentPath.isTSTypeQuery()) use.replaceWith(t.cloneNode(value));
      }
    }
  }

  return {
    visitor: {
      Program(program) {
        for (const statement of program.get('body')) {
          if (statement.isImportDeclaration() && statement.node.importKind !== 'type') replaceUses(statement);
        }
      },
    },
  };
};
