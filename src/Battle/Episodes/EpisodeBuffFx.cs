namespace Ostrel.Battle;

/// <summary>An effect that plays once on an actor.</summary>
[ScriptSlots]
public class EpisodeBuffFx : Episode
{
    public string res;
    public uint id;
}
