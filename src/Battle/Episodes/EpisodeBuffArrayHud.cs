namespace Ostrel.Battle;

/// <summary>Adds or takes away one of several icons of a buff.</summary>
[ScriptSlots]
public class EpisodeBuffArrayHud : Episode
{
    public enum BuffOperation { Default, Add, Remove }

    public uint caster;
    public int buffId;
    public string icon;
    public BuffOperation operation;
}
