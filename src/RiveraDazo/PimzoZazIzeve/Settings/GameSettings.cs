using System.Reflection;

namespace ZAZIzeves.Scripts.Scriptables;

public class GameSettings : DataAsset
{
    public int CapOfLife, coins, refillLifeCost;

    /// <summary>In which a life comes back.</summary>
    public int TotalTimeForRestLifeHours, TotalTimeForRestLifeMin, TotalTimeForRestLifeSec;

    /// <summary>How often in a level one may go on without moves.</summary>
    public int failAttempts = 1;
    public int continuePrice, movesContinue;
    public bool goMap;
    public int afterLevel = 1;
    public bool openMenuPlay;
    public int coinsReward = 10;
    public MapTypes mapType;

    /// <summary>Speed by the seconds of a fall.</summary>
    public Curve fallingCurve = Curve.Linear(0, 0, 1, 0);

    /// <summary>The scene that stands for the map.</summary>
    public string mapScene => mapType switch { MapTypes.NoMap => "main", MapTypes.ScrollingsMap => "map", MapTypes.GridLevels => "grid", _ => null };

    /// <summary>The value of a field by its name.</summary>
    public T GetAttribute<T>(string name) => (T)(GetType().GetField(name, BindingFlags.Public | BindingFlags.Instance)
        ?? throw new ArgumentException("The game settings have no '" + name + "'")).GetValue(this);
}
