/*
 * Counts frames and, once the interval of real time has passed, writes their average and starts
 * again.
 */
namespace RiveraDazo.Kits;

/// <summary>Tells developers the rate of frames.</summary>
public abstract class FrameRate : Component
{
    public float updateInterval = 0.5f;
    public bool isAppDebug;
    public Label label;
    float last;
    int frames;

    public override void Start() => last = Clock.realtimeSinceStartup;

    public override void Update()
    {
        frames++;
        float now = Clock.realtimeSinceStartup;
        if (now <= last + updateInterval) return;
        // Divides by the time really elapsed, not the interval: 31 frames in 0.52 s give 59.62.
        if (label != null) label.text = "FPS: " + (frames / (now - last)).ToString("F2");
        (frames, last) = (0, now);
    }
}
