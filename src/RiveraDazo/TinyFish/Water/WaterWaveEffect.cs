namespace RiveraDazo.TinyFish;

/// <summary>A wide, soft ring. Until the first touch it comes from the middle.</summary>
public class WaterWaveEffect : TouchWave
{
    public WaterWaveEffect() => (distanceFactor, timeFactor, totalFactor, waveWidth, startPos) = (60, -30, 1, 0.3f, new Vector4(0.5f, 0.5f, 0, 0));
}
