/*
 * Gives the shared launch kit this game's own settings; pool and loader are read through
 * WeaponStormEnter.Instance, which must exist by then.
 */
using RiveraDazo.Kits.Launch;

namespace WeaponStormEnter;

public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool => WeaponStormEnter.Instance.poolGO;
    public static Action<string, Action<EngineObject>> loader => WeaponStormEnter.Instance.loader;
    public static string tables => "riveradazo/weaponstorm/prefab/refdata/";
    public static bool hasSounds => false;
    public static bool turnsToPoint => true;
    public static bool keepsInterface => true;
}
