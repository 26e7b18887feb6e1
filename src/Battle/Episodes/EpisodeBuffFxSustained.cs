namespace Ostrel.Battle;

/// <summary>An effect that stays on an actor while a buff lasts.</summary>
[ScriptSlots]
public class EpisodeBuffFxSustained : Episode
{
    public enum BuffOperation { Default, Add, Remove }

    public uint id;
    public int buffId;
    public int buffLevel;
    public string res;
    public BuffOperation operation;
}
