// What this game does in its own way.
using RiveraDazo.Kits;

namespace YebMultiMaze;

public class StaticPool : StaticPoolComponent<StaticPool>;
