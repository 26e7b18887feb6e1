namespace Packer.Bubbles;

/// <summary>
/// Where a bubble lies, seen from the one who talks. Its tail ends in the opposite corner of its rectangle, so that the tip
/// stays on the spot whatever the text's length.
/// </summary>
sealed record Corner(bool top, bool right)
{
    public static readonly Corner[] All = [new(true, true), new(true, false), new(false, true), new(false, false)];

    /// <summary>Canvas units that the tail takes of the height.</summary>
    public const int Tail = 22;

    /// <summary>As the battle calls it.</summary>
    public string Style => (top ? "Top" : "Bottom") + (right ? "Right" : "Left");
    public string Name => Style.ToLowerInvariant();
    public string Pivot => "[" + (right ? 0 : 1) + ", " + (top ? 0 : 1) + "]";

    /// <summary>Free space above and below what stands in the bubble.</summary>
    public int Above => top ? 4 : Tail;
    public int Below => top ? Tail : 4;
}
