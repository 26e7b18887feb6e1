namespace SeparateAnimals;

/// <summary>What stands on which layer.</summary>
public static class GameLayer
{
    public const string Attack = "L12", Defense = "L13", Obstacle = "L14";

    /// <summary>The meadow, on which the finger draws.</summary>
    public const string DrawHit = "L15";

    /// <summary>The rope.</summary>
    public const string Line = "L16";

    internal static readonly int Rope = Mask(Line), Prey = Mask(Defense), Surface = Mask(DrawHit), Things = Mask(Attack) | Mask(Defense) | Mask(Obstacle);

    static int Mask(string layer) => 1 << Layers.Number(layer);
}
