/**
 * A file of a small level in `kits/sample`, as another level has it.
 * @param {string} text
 * @param {{ id: string, rootName: string, hasPanel: boolean }} level
 */
export const adapt = (text, { id, rootName, hasPanel }) =>
  text
    .replace(/name="900_lv_1"( panel="\w+")?/, `name="${rootName}"${hasPanel ? ` panel="${id}"` : ''}`)
    // The sample's test can't open it by its number.
    .replace(/^import .* from '\.\/(scene|sounds)';\n/gm, '')
    .replace(/openScene\(.*?\)/g, `openLevel('${id}')`)
    .replaceAll('openScene', 'openLevel')
    .replaceAll('900_1', id);
