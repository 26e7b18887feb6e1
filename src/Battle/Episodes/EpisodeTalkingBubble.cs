namespace Ostrel.Battle;

/// <summary>An actor says something.</summary>
[ScriptSlots]
public class EpisodeTalkingBubble : Episode
{
    public uint caster;
    public string text;
    public int soundID;
}
