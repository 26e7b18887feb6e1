namespace Ostrel.Battle;

/// <summary>One level of a buff on an actor, and its effect while that is shown.</summary>
[ScriptSlots]
public class BuffFxData
{
    public int buffId, buffLevel;

    /// <summary>How often it was added and not taken away.</summary>
    public int count;
    public GameObject prefab;
    public int priority;

    /// <summary>The template's.</summary>
    public ParticleBuff buffConfig;

    /// <summary>The effect that is shown, or null.</summary>
    public ParticleBuff instanceBuff;

    /// <summary>The effect was given back.</summary>
    public bool isRelease;
}
