namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>A computer hero of a level.</summary>
public class AiInfo
{
    public string Name;

    /// <summary>Where it waits for the start.</summary>
    public double PX, PZ;

    /// <summary>So many bars it wants before it builds, both included.</summary>
    public int MinValue, MaxValue;

    /// <summary>Metres a second.</summary>
    public double SpeedValue;

    /// <summary>A <see cref="BarColorType"/>.</summary>
    public int ColorType;
}
