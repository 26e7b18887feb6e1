/*
 * Gives a melee soldier its own type and attack sound; striking, moving and damage are inherited.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Runs faster than everybody else.</summary>
public class ArcticWolf : MeleeSolider
{
    public override ESoliderType SoliderType => ESoliderType.ArcticWolf;

    public override void OnTriggerAtkEvent() => SoundManager.Instance.PlayArcticWolfAtk();
}
