namespace Ostrel.Battle;

/// <summary>The draws of one battle: the same on every device, and the same again in a replay.</summary>
[ScriptSlots]
public class BattleRandom
{
    readonly Common.RandomCore core;

    /// <summary>All zero until the first save; every draw after loading that yields 0.</summary>
    Common.RandomCore.State state;

    public BattleRandom(int seed) => core = new((uint)seed);

    public void Initialize(int seed) => core.SetSeed((uint)seed);

    /// <summary>
    /// From <paramref name="min"/> up to, but without, <paramref name="max"/>; with the larger one first from there down.
    /// Equal limits draw nothing.
    /// </summary>
    public int Range(int min, int max)
    {
        if (min == max) return min;
        return min < max ? (int)(min + core.Get() % (uint)((long)max - min)) : (int)(min - core.Get() % (uint)((long)min - max));
    }

    public float Range(float min, float max)
    {
        float part = core.GetFloat();
        return part * min + (1 - part) * max;
    }

    /// <summary>A replay begins here again.</summary>
    public void SavePlayState() => state = core.state;
    public void LoadPlayState() => core.state = state;
    public void Dispose() { }
}
