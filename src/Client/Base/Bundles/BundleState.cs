namespace Ostrel.Base;

/// <summary>What happens to a bundle at this moment.</summary>
public enum BundleState
{
    /// <summary>Nothing is loaded, and nothing would bring it.</summary>
    Idle,

    /// <summary>The servers failed; it is asked for again in a moment.</summary>
    Paused,

    /// <summary>On its way from a server.</summary>
    Downloading,

    /// <summary>With the decryption worker.</summary>
    Reading,

    /// <summary>The engine opens it, or has just ended doing so.</summary>
    Opening,
    Loaded,
}
