namespace Ostrel.Battle;

/// <summary>The draws of one battle. A replay makes the same ones again.</summary>
[ScriptSlots]
public class BattleRandom
{
    public BattleRandom(int seed) { }

    public void Initialize(int seed) { }

    /// <summary>From <paramref name="min"/> up to, but without, <paramref name="max"/>.</summary>
    public int Range(int min, int max) => min;
    public float Range(float min, float max) => min;
    public void SavePlayState() { }
    public void LoadPlayState() { }
    public void Dispose() { }
}
