using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A sword and a round shield.</summary>
public class Infantry : MeleeSolider
{
    public override ESoliderType SoliderType => ESoliderType.Infantry;
}
