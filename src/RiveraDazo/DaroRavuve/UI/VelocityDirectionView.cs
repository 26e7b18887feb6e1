/*
 * Lends each harvester a marker from a pool and keeps in a map who holds which. RelateOne hands
 * one out and Decoupling takes it back. Awake has to run first, since it makes the pool and the
 * pattern.
 */
namespace vuskDaroRavuve.Scripts.UI;

/// <summary>A marker around each harvester: where it drives, and how much energy it has.</summary>
public class VelocityDirectionView : MsgBehaviour
{
    const string VelocityDirectionViewPool = "VelocityDirectionViewPool";

    public static VelocityDirectionView instance;

    GameObject vdItem;
    readonly Dictionary<Role, VelocityDirectionItem> vdItemMap = new();

    public override void Awake()
    {
        instance = this;
        vdItem = transform.Find("vdItem").gameObject;
        vdItem.SetActive(false);
        GoPoolManager.Instance.CreatePool(VelocityDirectionViewPool, vdItem);
    }

    public void RelateOne(Role role)
    {
        // Without this, a second call for the same harvester would overwrite its entry in the map,
        // and the first marker would never return to the pool.
        Decoupling(role);
        GameObject go = GoPoolManager.Instance.Pop(VelocityDirectionViewPool);
        go.transform.SetParent(transform);
        go.SetActive(true);
        PoolTool.Reset(go.transform);
        var item = go.GetComponent<VelocityDirectionItem>();
        item.InitParams(role);
        vdItemMap[role] = item;
    }

    /// <summary>Gives the marker back; a harvester may have none.</summary>
    public void Decoupling(Role role)
    {
        if (role != null && vdItemMap.Remove(role, out VelocityDirectionItem item)) GoPoolManager.Instance.Push(VelocityDirectionViewPool, item.gameObject);
    }
}
