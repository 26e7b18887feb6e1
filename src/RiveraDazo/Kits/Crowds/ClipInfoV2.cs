namespace InstancedVAT;

/// <summary>A clip of a baked picture.</summary>
[Serializable]
public class ClipInfoV2
{
    /// <summary>The row of its first frame.</summary>
    public int offsetRows;

    /// <summary>Seconds.</summary>
    public float durationTime;
    public bool isLooping;

    /// <summary>Baked frames a second.</summary>
    public float fps;
}
