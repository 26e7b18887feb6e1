/// <summary>A clip of a baked picture.</summary>
[Serializable]
public class AnimationInfo
{
    public string name = "";

    /// <summary>Its first frame in the picture.</summary>
    public int start;
    public int frameCount;
    public float frameRate;
}
