/*
 * Holds fixed names from which other code builds paths. ResourceLoad appends "/?" to
 * AB_DIR_WITH_ASSETS when it sets up the search paths, and names APP_INFO_FILE_NAME in its warning
 * about saving.
 */
namespace ZizedOzoziru.QoppCore;

/// <summary>Names of the game's files and folders.</summary>
public static class PathConst
{
    /// <summary>Resources are listed below it.</summary>
    public const string AB_DIR_WITH_ASSETS = "Assets/RiveraDazo/ZededEvoruzid/Prefab/Assetbundle";
    /// <summary>
    /// Relative, unlike AB_DIR_WITH_ASSETS, which begins at Assets.
    /// </summary>
    public const string LUA_GAME_FOR_AB_DIR = "LuaAssetBundle/Game";
    public const string LUA_CORE_FOR_AB_DIR = "LuaAssetBundle/Core";
    public const string Asset_AB_NAME = "res";
    public const string Asset_DB_NAME = "db";
    public const string Asset_LUA_NAME = "lua";
    public const string APP_INFO_FILE_NAME = "appinfo.json";
    public const string ASSET_INFO_FILE_NAME = "assetinfo.json";
    public const string GAME_CONFIG_FILE_NAME = "gameconfig.json";
}
