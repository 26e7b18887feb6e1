/*
 * Names of prefabs in lower case, without folder or ending.
 */
namespace RiveraDazo.TinyFish.Config;

public static class GamePrefabNameConst
{
    public const string FishTextView = "fishtextview", FishAmature = "fishamature", MainFish = "mainfish";
}
