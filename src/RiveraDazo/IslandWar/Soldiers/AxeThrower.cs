using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Swings a long axe.</summary>
public class AxeThrower : MeleeSolider
{
    public override ESoliderType SoliderType => ESoliderType.AxeThrower;
}
