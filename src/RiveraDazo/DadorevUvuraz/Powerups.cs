namespace DadorevUvurazEnter;

public enum Powerups
{
    NONE,

    /// <summary>Burns two rings around it.</summary>
    FIRE,

    /// <summary>A plant that clears six rows above it.</summary>
    GROW,

    /// <summary>Washes a row away.</summary>
    WATER,

    /// <summary>Three bubbles fly, and each clears one ring.</summary>
    TRIPLE,
}
