namespace Ostrel.Battle;

/// <summary>Tells the scripts of damage.</summary>
[ScriptSlots]
public class EpisodeCountDamage : Episode
{
    public uint caster;
    public uint from;
    public long damage;
}
