namespace SwordCutRun;

/// <summary>Holds an item that makes the road faster, and swings with it.</summary>
public class AddSpeedItemParentCtrl : Component
{
    public override void Awake() => GameMgr.Instance.addSpeedPrefab.PutBelow(transform).GetComponentInChildren<AddSpeedItemCtrl>().SetNode(transform);
}
