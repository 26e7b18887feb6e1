namespace DiceMan;

/// <summary>What a count area does with the number on a die.</summary>
public enum CountAreaType
{
    Null,

    /// <summary>Adds.</summary>
    Jia,

    /// <summary>Subtracts.</summary>
    Jian,

    /// <summary>Multiplies.</summary>
    Cheng,

    /// <summary>Divides.</summary>
    Chu,
}
