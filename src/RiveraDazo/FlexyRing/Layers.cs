namespace FlexyRing;

static class Layers
{
    public const int Pedestals = 12, Rings = 13;

    /// <summary>For one ring alone, while its ends are looked for.</summary>
    public const int Measured = 16;
}
