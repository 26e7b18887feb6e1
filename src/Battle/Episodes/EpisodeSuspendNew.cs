namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor until a script lets it go on.</summary>
[ScriptSlots]
public class EpisodeSuspendNew : Episode
{
    public uint caster;
    public string res;

    public void RegisterSuspendEndHandler(Func<bool> function) { }
}
