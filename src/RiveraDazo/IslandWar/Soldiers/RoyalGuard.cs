using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Lives long behind his tall shield.</summary>
public class RoyalGuard : MeleeSolider
{
    public override ESoliderType SoliderType => ESoliderType.RoyalGuard;
}
