using System;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// A game's own copy of the library. Everything here is generic over it, so that each copy has its own root, managers and
/// pools, and two games never see each other's.
/// </summary>
public interface ICopy
{
    /// <summary>The game's own class of the event bus.</summary>
    static abstract Type busType { get; }

    /// <summary>Where the managers are that the start registers.</summary>
    static virtual Reach managers => Reach.Below;

    /// <summary>Where a manager looks for an instance of itself before it makes one.</summary>
    static virtual Reach instances => Reach.Below;
}
