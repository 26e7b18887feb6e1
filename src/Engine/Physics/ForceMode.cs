namespace Engine;

/// <summary>What a pushed value means. All modes change the speed at once.</summary>
public enum ForceMode
{
    /// <summary>A force that acts for one physics step.</summary>
    Force,
    /// <summary>A blow: mass times speed.</summary>
    Impulse,
    /// <summary>Added to the speed, whatever the mass.</summary>
    VelocityChange,
    /// <summary>Speed a second, for one physics step, whatever the mass.</summary>
    Acceleration,
}
