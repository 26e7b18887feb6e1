namespace Ostrel.Battle;

/// <summary>Sets an actor's greatest hit points.</summary>
[ScriptSlots]
public class EpisodeMaxHp : Episode
{
    public uint caster;
    public double maxhp;

    public override void Play(bool main) { if (BarsOf(caster).Exists(out BattleHud bars)) bars.ModifyMaxHp(caster, maxhp); }
}
