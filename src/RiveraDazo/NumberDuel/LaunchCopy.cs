using RiveraDazo.Kits.Launch;

namespace NumberDuelEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string keyPrefix => nameof(NumberDuelEnter);

    // Kept: another game's folder. This one has no tables.
    public static string tables => "riveradazo/stackladder/prefab/refdata/";
}
