namespace Ostrel.Battle;

/// <summary>Adds or takes away the icon of a buff.</summary>
[ScriptSlots]
public class EpisodeBuffHud : Episode
{
    public enum BuffOperation { Default, Add, Remove }

    public uint caster;
    public int buffId;
    public string icon;
    public BuffOperation operation;
}
