namespace SwordCutRun;

/// <summary>Holds an item that makes the road faster, and swings with it.</summary>
public class AddSpeedItemParentCtrl : Component
{
    public override void Awake()
    {
        GameObject item = Copy(GameMgr.Instance.addSpeedPrefab, transform);
        item.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        item.transform.localScale = Vector3.one;
        item.GetComponentInChildren<AddSpeedItemCtrl>().SetNode(transform);
    }
}
