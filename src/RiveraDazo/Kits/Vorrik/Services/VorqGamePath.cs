using System.Collections.Generic;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Names and folders of a game. While it plays, only the name of its saved values counts.</summary>
public abstract class VorqGamePath : DataAsset
{
    public const string Art = "Art", Data = "Data", Lua = "Lua", Mat = "Material", Other = "Other", Prefab = "Prefab", Script = "Script", Shader = "Shader";

    public string gameName = "", gamePath = "", artPath = "", dataPath = "", luaPath = "", matPath = "", otherPath = "", prefabPath = "", scriptPath = "", shaderPath = "";
    public string PoolReferSo = "Assets/RiveraDazo/Sample/Data/PoolReferSo.asset", savePath = "Sample_save", FolderPath = "Assets/RiveraDazo/Sample", AssetBundlePrefix = "riveradazo/Sample/";
    public List<VorqPlugin> plugins = new();
}
