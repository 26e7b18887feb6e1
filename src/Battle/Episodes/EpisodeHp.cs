/*
 * Sets the value through the actor's bars; without bars nothing happens.
 */
namespace Ostrel.Battle;

/// <summary>Sets an actor's hit points.</summary>
[ScriptSlots]
public class EpisodeHp : Episode
{
    public uint caster;
    public double hp;

    public override void Play(bool main) { if (BarsOf(caster).Exists(out BattleHud bars)) bars.ModifyHp(caster, hp); }
}
