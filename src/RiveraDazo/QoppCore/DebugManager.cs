namespace ZizedOzoziru.QoppCore;

/// <summary>What a display of frame rate and memory needs. Nothing shows it yet.</summary>
public class DebugManager : BaseManager
{
    /// <summary>Seconds.</summary>
    public float updateInterval = 0.5f;
    public double lastInterval;
    public int frames;
    public float fps;
    public Font myStyle;
    public Rect rect, ramRect;
    public float timeNow;
}
