/*
 * Holds the layer numbers, prefab paths and enums shared by the other classes, so that a path or a
 * kind is spelled in one place.
 */
namespace YebEscapeAscension;

/// <summary>What all parts of the game share: layers, paths and kinds.</summary>
public static class GameDefine
{
    public static readonly int LAYER_ROLE = LayerMask.NameToLayer("L12"), LAYER_HANDLE = LayerMask.NameToLayer("L13");

    /// <summary>Where no line may be drawn.</summary>
    public static readonly int LAYER_DISABLEZONE = LayerMask.NameToLayer("L14");

    public const string PREFAB_GAME = "riveradazo/yebescapeascension/prefab/game.prefab", PREFAB_LEVEL = "riveradazo/yebescapeascension/prefab/level/level{0}.prefab";

    const string Art = "riveradazo/yebescapeascension/art/";

    public enum EGameState { Ready, Drawing, Running, Over, Reset }

    public enum EFaceType { Right, Left }

    public enum ERoleType { Female, HatFemale, Male, SwimMale, SuitMale }

    public enum EFxHitType { Blood, Smoke, Fire, DropWater, DropVenom, DropMagma, None }

    /// <summary>
    /// Built from the enum's own name in lower case: HatFemale gives role/hatfemale.prefab below
    /// Art, so renaming a kind also changes which prefab is asked for.
    /// </summary>
    public static string RolePath(ERoleType role) => Art + "role/" + role.ToString().ToLowerInvariant() + ".prefab";

    /// <returns>Null where nothing is to be seen.</returns>
    public static string FxPath(EFxHitType hit) => hit == EFxHitType.None ? null : Art + "fx/fx" + hit.ToString().ToLowerInvariant() + ".prefab";

    /// <summary>
    /// SoundManager chooses its cries by this; a kind not listed here gets the male ones.
    /// </summary>
    public static bool IsFemale(this ERoleType role) => role is ERoleType.Female or ERoleType.HatFemale;
}
