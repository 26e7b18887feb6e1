/*
 * Passes damage, source and actor, in this order, to the health listeners; it changes no health
 * itself.
 */
namespace Ostrel.Battle;

/// <summary>Tells the scripts of damage.</summary>
[ScriptSlots]
public class EpisodeCountDamage : Episode
{
    public uint caster;
    public uint from;
    public long damage;

    public override void Play(bool main) => Guard.Each(BattleEvent.OnBattleHpChange, tell => tell(damage, from, caster));
}
