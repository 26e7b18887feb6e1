using RiveraDazo.Kits.Launch;

namespace NumberDuelEnter;

public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool => NumberDuelEnter.Instance.poolGO;
    public static Action<string, Action<EngineObject>> loader => NumberDuelEnter.Instance.loader;
    public static string keyPrefix => nameof(NumberDuelEnter);

    // Kept: another game's folder. This one has no tables.
    public static string tables => "riveradazo/stackladder/prefab/refdata/";
}
