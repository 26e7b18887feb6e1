/// <summary>How a screen shakes.</summary>
[Serializable]
public class ShakeScreenCfg
{
    public float amplitudeGain;
    public int frequencyGain;

    /// <summary>Seconds.</summary>
    public float duration;
    public List<string> expandParams;
    public EngineObject signalSource;
}
