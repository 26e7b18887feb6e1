namespace Ostrel.Battle;

/// <summary>What a card's next reset undoes.</summary>
[Flags]
public enum CardResetting
{
    AnimationSpeed = 1,
    CardColor = 2,
    CardDisslove = 4,
    Grayness = 8,
    SortingLayer = 16,
    Shadow = 32,
    Selflight = 64,
    SpriteAlpha = 128,
}
