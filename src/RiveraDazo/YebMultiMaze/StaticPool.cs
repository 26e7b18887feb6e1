/*
 * Closes the kit's generic pool component over itself, adding no members.
 */
using RiveraDazo.Kits;

namespace YebMultiMaze;

public class StaticPool : StaticPoolComponent<StaticPool>;
