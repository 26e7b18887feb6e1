namespace CastleRaid;

/// <summary>Marks a hole that is open from the start.</summary>
public class GrassHoleConfig : Component
{
    /// <summary>How wide it is: twice the radius of its circle. (The name is fixed.)</summary>
    public int Radius = 100;
}
