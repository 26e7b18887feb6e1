namespace DadorevUvurazEnter;

public enum ItemColor
{
    BLUE = 1, GREEN, RED, VIOLET, YELLOW, ORANGE,

    /// <summary>Drawn from the level's colours when the bubble is placed.</summary>
    random,

    /// <summary>Of no colour that could be matched: only falling moves it.</summary>
    Unbreakable,
}
