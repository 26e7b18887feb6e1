namespace RiveraDazo.Kits.Launch;

/// <summary>
/// A game's own copy of the launch kit: where its parts are, and what this copy does in its own way. Everything here is generic
/// over it, so that two games never see each other's managers, windows and counters.
/// </summary>
public interface ILaunchCopy
{
    /// <summary>Below it the game's template keeps its windows, templates, pictures and materials, switched off.</summary>
    static abstract GameObject pool { get; }

    /// <summary>What the client handed to the game for loading.</summary>
    static abstract Action<string, Action<EngineObject>> loader { get; }

    /// <summary>Stands before the keys of what the game keeps. Without one it shares them with other games and the client.</summary>
    static virtual string keyPrefix => "";

    /// <summary>The client's folder of the game's tables; null when there is none, and all tables stay empty.</summary>
    static virtual string tables => null;

    /// <summary>Stands in for every table.</summary>
    static virtual TextAsset onlyTable => null;

    /// <summary>Sounds, avatars and animations come through the loader, not from the built-in resources.</summary>
    static virtual bool asksLoader => false;

    static virtual bool hasSounds => true;

    /// <summary>For a game that keeps its sounds in its own way: null where it has none of that name.</summary>
    static virtual Func<string, SoundClip> sounds => null;

    /// <summary>Long numbers are shown in the largest unit that fits: 1234 as 1.2K.</summary>
    static virtual bool shortensNumbers => false;

    /// <summary>Below the pool object.</summary>
    static virtual string windowParts => "UI/";

    /// <summary>Below the pool object.</summary>
    static virtual string materials => "Materials/";

    /// <summary>Things turn to a point, not into a direction.</summary>
    static virtual bool turnsToPoint => false;

    /// <summary>The root of the interface stays when the scene changes.</summary>
    static virtual bool keepsInterface => false;

    /// <summary>
    /// Windows take as long as each other, whatever their settings say, close the way they open, and have their mask inside.
    /// They hear of their opening when it begins.
    /// </summary>
    static virtual bool hasOldWindows => false;

    /// <summary>What darkens the screen behind a window, below the pool object's part for windows.</summary>
    static virtual string windowMask => "WindowMask";

    /// <summary>Tips stay open when their group closes.</summary>
    static virtual bool keepsTips => false;

    /// <summary>At the end of the game its windows close; otherwise they only stop to listen.</summary>
    static virtual bool closesWindows => true;
}
