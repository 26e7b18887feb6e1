namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// A game's own copy of the library. Everything here is generic over it, so that each copy has its own root, managers and
/// pools, and two games never see each other's.
/// </summary>
public interface ICopy
{
    /// <summary>Where the managers are that the start registers.</summary>
    static virtual Reach managers => Reach.Below;

    /// <summary>Where a manager looks for an instance of itself before it makes one.</summary>
    static virtual Reach instances => Reach.Below;

    /// <summary>Seconds of game time that must lie between two haptic presets.</summary>
    static virtual float presetGap => 0;

    /// <summary>What is logged when the path settings are asked for and the game has none.</summary>
    static virtual string noPaths => null;

    /// <summary>Managers that nobody registered are looked for in the whole scene, and missed by an error.</summary>
    static virtual bool searchesScene => false;

    /// <summary>The start makes the event bus before all other managers.</summary>
    static virtual bool makesBus => true;

    /// <summary>The frame rate's manager also sets it.</summary>
    static virtual bool setsFrameRate => true;

    /// <summary>The start logs nothing while it waits for managers, and its last line only after the game has begun.</summary>
    static virtual bool logsAfterStart => false;
}
