namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

[Serializable]
public class AssetResource
{
    /// <summary>In small letters: what code asks for.</summary>
    public string ResourceName = "";

    /// <summary>Its name in the bundle.</summary>
    public string ResourcePath = "";
}
