namespace Ostrel.Battle;

/// <summary>An effect over an actor that wins again and again.</summary>
[ScriptSlots]
public class EpisodeWinningStreak : Episode
{
    public string assetPath;
    public uint caster;
    public uint targetId;
    public float delayTime;
    public Vector3 offset;
}
