namespace DadorevUvurazEnter;

public enum ItemTypes
{
    Simple,

    /// <summary>The piece in the middle around which a round field turns.</summary>
    Rotation,

    /// <summary>Holds a cub that wants to be freed.</summary>
    Cub,

    /// <summary>Carries a power-up.</summary>
    Extra,

    /// <summary>Turns into another kind when something lands beside it.</summary>
    Breakable,
}
