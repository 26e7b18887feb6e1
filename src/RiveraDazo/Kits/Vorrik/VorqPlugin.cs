namespace RiveraDazo.Kits.Vorrik;

/// <summary>Where the tools that build a game's content keep its kinds of files.</summary>
public class VorqPlugin : DataAsset
{
    public string description = "", pluginName = "", pluginPath = "";
    public string artFolderCur = "", artFolderTar = "", dataFolderCur = "", dataFolderTar = "", luaFolderCur = "", luaFolderTar = "", matFolderCur = "", matFolderTar = "";
    public string otherFolderCur = "", otherFolderTar = "", prefabFolderCur = "", prefabFolderTar = "", scriptFolderCur = "", scriptFolderTar = "", shaderFolderCur = "", shaderFolderTar = "";
}
