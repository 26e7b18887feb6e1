[Serializable]
public class ColorGradingSettings : PostEffect
{
    /// <summary>From −100 to 100.</summary>
    public float contrast;
}
