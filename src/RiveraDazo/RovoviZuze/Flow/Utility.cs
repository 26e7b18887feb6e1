namespace RiveraDazo.RovoviZuze.Game.Script.Manager;

/// <summary>The game's dice.</summary>
public static class Utility
{
    /// <summary>Draws from the generator that all games share, so that recorded races can be run again.</summary>
    sealed class Shared : Random
    {
        public override int Next(int minValue, int maxValue) => Chance.Range(minValue, maxValue);
    }

    static readonly Random MRandom = new Shared();

    /// <summary>Below the second; the first when there is nothing between them.</summary>
    public static int Next(int minValue, int maxValue) => maxValue > minValue ? MRandom.Next(minValue, maxValue) : minValue;

    /// <summary>From -1 to 0.99.</summary>
    public static float Next() => MRandom.Next(-100, 100) * 0.01f;
}
