/*
 * Adds a push to the melee hit: after the damage, a target that is a soldier slides 5 units along
 * the guard's facing.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>His spear pushes soldiers back.</summary>
public class Ironguard : MeleeSolider
{
    const float Push = 5;

    public override ESoliderType SoliderType => ESoliderType.Ironguard;

    protected override void Hit(IBattleUnit target)
    {
        base.Hit(target);
        if (target is SoliderBehaviour soldier) soldier.PlayBeatBack(transform.forward * Push);
    }
}
