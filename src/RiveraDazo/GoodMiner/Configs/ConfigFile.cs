namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>A configuration that is missing or broken is logged, and the game opens without it.</summary>
static class ConfigFile
{
    public static T Read<T>(string path, EngineObject asset) where T : class
    {
        if (asset is not TextAsset file)
        {
            Log.Error(path + " is missing");
            return null;
        }
        try { return Utility.Serialization.Deserialize_Json_ContentOnly<T>(file.text); }
        catch (Exception e)
        {
            Log.Error(path + ": " + e.Message);
            return null;
        }
    }
}
