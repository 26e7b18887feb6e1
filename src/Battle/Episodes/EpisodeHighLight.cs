namespace Ostrel.Battle;

/// <summary>Greys all but one actor, or ends that.</summary>
[ScriptSlots]
public class EpisodeHighLight : Episode
{
    public bool IsHighLight;
    public uint caster;
}
