namespace RiveraDazo.Kits.Vorrik;

/// <summary>Names and folders of a game. While it plays, only the name of its saved values counts.</summary>
public abstract class VorqGamePath<C> : DataAsset where C : ICopy
{
    public const string Art = "Art", Data = "Data", Lua = "Lua", Mat = "Material", Other = "Other", Prefab = "Prefab", Script = "Script", Shader = "Shader";

    public string gameName = "", gamePath = "", artPath = "", dataPath = "", luaPath = "", matPath = "", otherPath = "", prefabPath = "", scriptPath = "", shaderPath = "";
    public string PoolReferSo = "Assets/RiveraDazo/Sample/Data/PoolReferSo.asset", savePath = "Sample_save", FolderPath = "Assets/RiveraDazo/Sample", AssetBundlePrefix = "riveradazo/Sample/";
    public List<VorqPlugin> plugins = new();

    /// <summary>Those of the current game.</summary>
    public static VorqGamePath<C> Instance
    {
        get
        {
            VorqGamePath<C> paths = VorqGame<C>.Instance.VorqGamePath;
            if (paths == null && C.noPaths is { } complaint) Log.Error(complaint);
            return paths;
        }
    }
}
