namespace KnifeKing;

/// <summary>Their names are the names of the game's events.</summary>
public enum EventEnum
{
    None = 0,
    Click = 1,
    Init = 4,
}
