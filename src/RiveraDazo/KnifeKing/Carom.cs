namespace KnifeKing;

/// <summary>A multiplier, and the hits in a row that lead to it.</summary>
public class Carom
{
    public int multi { get; set; }
    public int targetCount { get; set; }
}
