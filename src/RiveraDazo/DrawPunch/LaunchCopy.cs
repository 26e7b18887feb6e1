/*
 * Hands the launch kit what it asks of this game: pool and loader are read from the running
 * instance at each access, the rest is fixed.
 */
using RiveraDazo.Kits.Launch;

namespace DrawPunchEnter;

public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool => DrawPunchEnter.Instance.poolGO;
    public static Action<string, Action<EngineObject>> loader => DrawPunchEnter.Instance.loader;
    public static string windowParts => "Prefab/";
    public static string materials => "Art/Materials/";
    public static bool asksLoader => true;
    public static bool hasOldWindows => true;
    public static bool closesWindows => false;
}
