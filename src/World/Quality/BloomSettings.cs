/// <summary>Bright things shine over their edges.</summary>
[Serializable]
public class BloomSettings : PostEffect
{
    public float intensity = 3, threshold = 1, softKnee, diffusion = 7;
}
