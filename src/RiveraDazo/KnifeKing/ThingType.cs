namespace KnifeKing;

public enum ThingType
{
    None,
    /// <summary>The blade cuts it or sticks in it.</summary>
    Cutter,
    /// <summary>The knife can land on it.</summary>
    Ground,
    /// <summary>Of the post at the end.</summary>
    End,
}
