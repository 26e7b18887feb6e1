namespace Ostrel.Battle;

/// <summary>A text that rises from an actor.</summary>
[ScriptSlots]
public class EpisodeFloatText : Episode
{
    public uint caster;
    public string style;
    public string text;
    public string colors;
    public float delay;
    public Vector2 offset;
}
