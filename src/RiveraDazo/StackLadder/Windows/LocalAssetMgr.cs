namespace StackLadderEnter;

public partial class LocalAssetMgr
{
    /// <summary>What a window shows for one kind of run.</summary>
    public static GameObject Load_UIPanel(string name) => Instance.Load_UIPrefab("Prefab/" + name);
}
