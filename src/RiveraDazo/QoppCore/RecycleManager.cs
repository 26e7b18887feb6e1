/*
 * Moves an object below a remote RecycleRoot, then destroys it.
 */
namespace ZizedOzoziru.QoppCore;

/// <summary>Ends objects out of sight. It keeps none.</summary>
public class RecycleManager : BaseManager
{
    public Transform recycleTrans;

    public override void Awake()
    {
        // A RecycleRoot already below this transform is reused where it stands; a new one goes to
        // (100000, 100000, 100000).
        recycleTrans = transform.Find("RecycleRoot");
        if (recycleTrans != null) return;
        recycleTrans = new GameObject("RecycleRoot").transform;
        recycleTrans.position = Vector3.one * 100000;
        recycleTrans.SetParent(transform);
    }

    public void RecycleGO(GameObject go)
    {
        // Destroy acts later than DestroyNow would, so the object is first moved out of sight.
        go.transform.SetParent(recycleTrans);
        go.transform.localPosition = Vector3.zero;
        Destroy(go);
    }

    public void RecycleTran(Transform tran) => RecycleGO(tran.gameObject);
}
