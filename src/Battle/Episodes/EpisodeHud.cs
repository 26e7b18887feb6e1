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
}
