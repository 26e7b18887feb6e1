/*
 * Gives the shared launch kit this game's paths, switches and access to its objects. pool and
 * loader are read from StackLadderEnter.Instance at each use, so that instance must exist before
 * the kit asks.
 */
using RiveraDazo.Kits.Launch;

namespace StackLadderEnter;

public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool => StackLadderEnter.Instance.poolGO;
    public static Action<string, Action<EngineObject>> loader => StackLadderEnter.Instance.loader;
    public static string keyPrefix => nameof(StackLadderEnter);
    public static string tables => "riveradazo/stackladder/prefab/refdata/";
    public static string windowMask => "Prefab/WindowMask";
    public static bool keepsTips => true;
    public static bool closesWindows => false;
    public static bool shortensNumbers => true;
    public static Func<string, SoundClip> sounds => static name =>
    {
        // Sounds are looked up by name under the pool at each request; without a holder the result
        // is null.
        var holder = Util.GetChildControl<SoundData>(pool, "Art/Sound/" + name);
        return holder == null ? null : holder.audioClip;
    };
}
