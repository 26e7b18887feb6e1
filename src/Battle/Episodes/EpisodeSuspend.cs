namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor until the player taps.</summary>
[ScriptSlots]
public class EpisodeSuspend : Episode
{
    public uint caster;
    public string res;
}
