namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

public class Localization : DataAsset
{
    /// <returns>The text in the player's language, with its places filled.</returns>
    public static string GetByKey(string key, params object[] args) => "";
}
