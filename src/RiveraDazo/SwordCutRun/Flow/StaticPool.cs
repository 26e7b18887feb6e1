using RiveraDazo.Kits;

namespace SwordCutRun;

/// <summary>The game has no tables.</summary>
public class StaticPool : StaticPoolComponent<StaticPool>;
