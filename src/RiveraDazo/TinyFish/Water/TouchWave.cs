namespace RiveraDazo.TinyFish;

/// <summary>A ring that runs through the picture from where the finger is, and begins anew as long as it is there.</summary>
public abstract class TouchWave : PostEffectBase
{
    /// <summary>Beyond this share of the screen the ring is out of sight.</summary>
    const float Gone = 1.6f;

    /// <summary>How close its waves lie, how they run, how far they bend the picture, and how wide the ring is.</summary>
    public float distanceFactor, timeFactor, totalFactor, waveWidth;

    /// <summary>Shares of the screen a second.</summary>
    public float waveSpeed = 0.3f;

    /// <summary>It runs on during a pause, or the interface would stay bent.</summary>
    [NotStored] public float waveStartTime;

    /// <summary>In shares of the screen.</summary>
    public Vector4 startPos;

    public override void Update()
    {
        if (!Input.GetMouseButton(0)) return;
        startPos = new Vector4(Input.mousePosition.x / Screen.width, Input.mousePosition.y / Screen.height, 0, 0);
        waveStartTime = Clock.unscaledTime;
    }

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        float far = (Clock.unscaledTime - waveStartTime) * waveSpeed;
        // What is not written passes on as it is.
        if (far > Gone || _Material == null) return;
        _Material.SetFloat("_distanceFactor", distanceFactor);
        _Material.SetFloat("_timeFactor", timeFactor);
        _Material.SetFloat("_totalFactor", totalFactor);
        _Material.SetFloat("_waveWidth", waveWidth);
        _Material.SetFloat("_curWaveDis", far);
        _Material.SetVector("_startPos", startPos);
        Drawing.Blit(source, destination, _Material);
    }
}
