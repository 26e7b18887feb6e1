namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Names of the app's files and folders.</summary>
public static class PathConst
{
    public static string PLUGIN_PATH => Folders.data + "/RiveraDazo/VuduzUzizo/Plugins";
    public const string ICON_PATH = "Assets/Icon";

    /// <summary>Resources are listed below it.</summary>
    public const string AB_DIR_WITH_ASSETS = "Assets/RiveraDazo/VuduzUzizo/Resource/Resources";
    public const string APP_INFO_FILE_NAME = "appinfo.json";
    public const string ASSET_INFO_FILE_NAME = "assetinfo.json";
    public const string GAME_CONFIG_FILE_NAME = "gameconfig.json";

    /// <summary>Where downloaded bundles lie.</summary>
    public const string AB_DIR_NAME = "ResAssetbundle";

    /// <summary>With a place for the interface package's name.</summary>
    public const string UIKIT_AB_PATH = AB_DIR_NAME + "/ui_{0}.ab";
}
