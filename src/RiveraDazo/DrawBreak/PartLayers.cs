namespace DrawBreak;

/// <summary>What parts of a cart lie on. Those that stand close together pass through each other.</summary>
static class PartLayers
{
    public const int Wheel = 12, Piece = 13, Rider = 14, AxlePoint = 15;

    public static void Part()
    {
        foreach ((int a, int b) in new[] { (Wheel, Wheel), (Wheel, Rider), (Wheel, AxlePoint), (Rider, Rider), (AxlePoint, 16) }) Physics.SetLayersTouch(a, b, false);
    }
}
