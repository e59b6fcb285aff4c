/**
 * Puts one line of ours in the place of one that somebody else wrote. Where that line has gone a new release has come,
 * and the build stops until the patch has been looked at again.
 */
function patchSource(source, { original, patched }, place) {
  if (source.includes(patched)) return source;
  if (!source.includes(original))
    throw new Error(`${place} has changed: it no longer contains "${original}"`);
  return source.replaceAll(original, () => patched);
}

module.exports = { patchSource };
