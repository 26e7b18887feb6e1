namespace RiveraDazo.Kelbrin;

/// <summary>What stands where in the flat world. Pins slide through walls.</summary>
static class Layers
{
    public const int Coins = 12, Walls = 13, Collectors = 14, Pins = 15;
}
