namespace RiveraDazo.TinyFish;

/// <summary>A narrow ring. (The name is fixed.)</summary>
public class RipperPostEffect : TouchWave
{
    /// <summary>Nothing reads it.</summary>
    public float time;

    public RipperPostEffect() => (distanceFactor, timeFactor, totalFactor, waveWidth) = (120, -30, 20, 0.05f);

    public override void Start() => waveStartTime = Clock.unscaledTime;
}
