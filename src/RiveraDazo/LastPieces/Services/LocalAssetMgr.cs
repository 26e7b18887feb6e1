namespace LastPiecesEnter;

public partial class LocalAssetMgr
{
    const string Tables = "riveradazo/lastpieces/art/refdata/";

    /// <summary>Calls back at once with the table of chances.</summary>
    public static void Load_ChangeData(Action<TextAsset> callback) => callback(Launch.Instance.change);

    /// <summary>For tables of their own files, of which the game has none so far.</summary>
    public static new void Load_RefData(string name, Action<TextAsset> callback)
    {
        string path = Tables + name.ToLowerInvariant() + ".txt";
        Log.Warning(path);
        LaunchCopy.loader(path, asset => callback(asset as TextAsset));
    }
}
