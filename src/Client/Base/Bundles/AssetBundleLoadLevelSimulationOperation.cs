namespace Ostrel.Base;

/// <summary>Done at once, for running without bundles.</summary>
[ScriptSlots]
public class AssetBundleLoadLevelSimulationOperation : AssetBundleLoadOperation
{
    public override float progress => 1;
    public override bool Update() => false;
    public override bool IsDone() => true;
}
