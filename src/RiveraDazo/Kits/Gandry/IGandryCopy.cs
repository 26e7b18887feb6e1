namespace RiveraDazo.Kits.Gandry;

/// <summary>
/// A game's own copy of the small toolkit: where its level is, whether it is over, and what this copy does in its own way.
/// Everything here is generic over it, so that two games never see each other's managers.
/// </summary>
public interface IGandryCopy
{
    /// <summary>The copy of the game's main template; none before the first level.</summary>
    static abstract GameObject level { get; }

    static abstract bool isGameOver { get; }

    /// <summary>A manager that nobody made appears below the level when it is asked for.</summary>
    static virtual bool makesManagers => true;

    /// <summary>Of two managers of a class the later one counts.</summary>
    static virtual bool newestWins => false;

    /// <summary>Says in the log that there is no level yet, before the call fails.</summary>
    static virtual bool tellsMissingLevel => false;

    /// <summary>The pointer is where the first touch is.</summary>
    static virtual bool readsTouches => false;

    /// <summary>Delayed calls are not begun on an object that is switched off.</summary>
    static virtual bool delaysOnlyActive => false;

    /// <summary>Where the middle shapes of screens begin and end, by height / width; a screen between two of them counts as 1.</summary>
    static virtual (float widestEnd, float usualFrom) shapes => (1.4f, 1.7f);

    /// <summary>Tables may hold "true" and "false".</summary>
    static virtual bool readsTruthValues => false;

    /// <summary>A table's cell that should be one of a few names, and is none, is told.</summary>
    static virtual bool tellsWrongNames => true;

    /// <summary>What is logged about a second template of a name.</summary>
    static virtual string SameName(string name) => "放入的预制体的名字必须不同==>" + name;
}
