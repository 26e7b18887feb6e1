/*
 * Hands the launch kit this game's pool, loader, key prefix and table, read anew from the running
 * instances at each access, so those must exist by then.
 */
using RiveraDazo.Kits.Launch;

namespace LastPiecesEnter;

public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool => LastPiecesEnter.Instance.poolGO;
    public static Action<string, Action<EngineObject>> loader => LastPiecesEnter.Instance.loader;
    public static string keyPrefix => nameof(LastPiecesEnter);
    public static bool hasOldWindows => true;

    /// <summary>The table of chances, which the launch component holds.</summary>
    public static TextAsset onlyTable => Launch.Instance.change;
}
