namespace Engine;

/// <summary>Many particles at one moment of each round.</summary>
[Serializable]
public struct ParticleBurst
{
    /// <summary>Seconds after the start of the round.</summary>
    public float time;
    public int count;

    public ParticleBurst(float time, int count) { this.time = time; this.count = count; }
}
