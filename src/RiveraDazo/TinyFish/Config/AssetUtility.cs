/*
 * Builds paths by joining texts, without looking whether anything lies there. Prefabs and
 * materials begin with the game's own folder, while its pictures and sounds have "assets/" before
 * that. Where a method adds an ending, the name must come without one.
 */
namespace RiveraDazo.TinyFish.Config;

/// <summary>Where things lie.</summary>
public static class AssetUtility
{
    const string Game = "riveradazo/tinyfish/";

    /// <summary>
    /// No ending is added here, nor for the next two.
    /// </summary>
    public static string GetUIPath(string module, string name) => "assets/" + module + "/ui/" + name;
    public static string GetSoundPath(string module, string name) => "assets/" + module + "/audio/" + name;
    public static string GetVFXPath(string module, string name) => "assets/" + module + "/vfx/" + name;
    public static string GetPrefabPath(string name) => Game + "prefab/levelcomponents/" + name + ".prefab";
    public static string GetFishPrefabPath(string name) => Game + "prefab/fish/" + name + ".prefab";
    public static string GetMaterialPath(string name) => Game + "art/materials/" + name + ".mat";
    public static string GetBgImgPath(string name) => "assets/" + Game + "art/textures/bg/" + name + ".jpg";
    public static string GetAudioPath(string name) => "assets/" + Game + "art/audio/" + name + ".mp3";
    /// <summary>
    /// The name serves as folder and as file: "sea" gives "assets/maps/sea/sea".
    /// </summary>
    public static string GetMapPath(string name) => "assets/maps/" + name + "/" + name;
    public static string GetConfigPath(string name) => "assets/config/" + name;
    public static string GetAtlasIconPath(string name) => "AtlasIcon/" + name;
}
