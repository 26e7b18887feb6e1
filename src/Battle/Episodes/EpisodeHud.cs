/*
 * Animates the changes on the actor's bars, each on its own. A delta of 0 starts no animation, so
 * dmg counts only beside a deltaHP.
 */
namespace Ostrel.Battle;

/// <summary>Moves an actor's bars.</summary>
[ScriptSlots]
public class EpisodeHud : Episode
{
    public uint from;
    public uint caster;
    public long deltaHP;
    public int deltaMP;
    public int deltaSP;
    public long dmg;

    public override void Play(bool main)
    {
        if (!BarsOf(caster).Exists(out BattleHud bars)) return;
        if (deltaHP != 0) bars.AnimateHp(deltaHP, from, caster, dmg);
        if (deltaMP != 0) bars.AnimateMp(deltaMP);
        if (deltaSP != 0) bars.AnimateSp(deltaSP);
    }
}
