/// <summary>What an effect may cost. Tools for authors read it; the game does not.</summary>
public class ParticlePerfDataThresholdValue : DataAsset
{
    public int maxMemorySize = 1024000;
    public int maxTextureNum = 5;
    public int maxParticleSystemNum = 5;
    public int maxParticleDrawCallNum = 10;
    public int avgOverdraw = 4;
    public int maxParticleNum = 50;
}
