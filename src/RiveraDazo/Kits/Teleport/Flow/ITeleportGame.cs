namespace RiveraDazo.Kits.Teleport;

/// <summary>What the shared parts ask of the game that is open.</summary>
public interface ITeleportGame
{
    /// <summary>From 0 to 1.</summary>
    float musicVolume { get; }
    float effectVolume { get; }

    /// <summary>Words of the guide: how to throw, how to follow the weapon, and what for.</summary>
    string throwTip { get; }
    string jumpTip { get; }
    string attackTip { get; }

    /// <returns>A few words on what is new in a level; empty where nothing is.</returns>
    string NewsOf(int level);

    /// <summary>Whether its parts log what they do.</summary>
    bool isTalkative { get; }

    /// <summary>The level is won, though the client hears of it later.</summary>
    void Celebrate(bool won = true);
    bool isWon { get; }
}
