/// <summary>A shake in a file of its own.</summary>
public class ShakeScreenCfgAsset : DataAsset
{
    public ShakeScreenCfg shakeScreenCfg;
}
