namespace vusk.MiniGameBase;

/// <summary>A list of mini-games for a host that wants one.</summary>
public class BaseMiniConfig : DataAsset
{
    public List<BaseMiniConfigStruct> miniGameConfigs = new();

    public override void OnEnable()
    {
        foreach (BaseMiniConfigStruct config in miniGameConfigs) config.CutNames();
    }
}
