namespace RiveraDazo.Kits.Vorrik;

/// <summary>A manager of a game.</summary>
public interface IVorqSingleton
{
    /// <summary>The game starts only when it has reported.</summary>
    bool needAysncInit { get; }
}
