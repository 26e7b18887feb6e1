using System.IO;

namespace vusk.MiniGameBase;

[Serializable]
public class BaseMiniConfigStruct
{
    public string MiniGameName = "";
    public bool UseLuaOpen = true;

    /// <summary>The entry class. Authors may write the path of its file.</summary>
    public string MiniGameEnterCSharp = "";
    public bool isJP, isVerfy;
    public int levelNum = 64;

    /// <summary>The entry module of the scripts, or the path of its file.</summary>
    public string MiniGameEnterLua = "";

    internal void CutNames()
    {
        MiniGameEnterCSharp = Path.GetFileNameWithoutExtension(MiniGameEnterCSharp);
        MiniGameEnterLua = Path.GetFileNameWithoutExtension(MiniGameEnterLua);
    }
}
