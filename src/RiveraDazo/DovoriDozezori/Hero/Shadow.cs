/*
 * Once per interval of game time, Update copies the renderers that Start gathered, so children
 * added later leave no copies. Skinned ones are baked into a mesh, plain ones have their object
 * copied. InitFadeInObj places both kinds and limits their life; OnDisable removes those still
 * standing.
 */
namespace DovoriDozezoriEnter;

/// <summary>Leaves solid copies of what it sits on, each for a while.</summary>
public class Shadow : Component
{
    /// <summary>Seconds.</summary>
    public float interval = 0.1f, lifeCycle = 2;
    float lastCombinedTime;
    MeshRenderer[] meshFilters = [];
    SkinnedMeshRenderer[] skinedMeshRenderers = [];
    List<GameObject> objs = new();

    public override void Start() => (meshFilters, skinedMeshRenderers) = (GetComponentsInChildren<MeshRenderer>(), GetComponentsInChildren<SkinnedMeshRenderer>());

    public override void Update()
    {
        if (Clock.time - lastCombinedTime <= interval) return;
        lastCombinedTime = Clock.time;
        // Drops expired copies, or the list would keep growing: at 0.1 and 2 seconds, some twenty
        // rounds stand at once.
        objs.RemoveAll(o => o == null);
        foreach (SkinnedMeshRenderer skin in skinedMeshRenderers)
        {
            // A new mesh each time: with a shared one, older copies would take on the latest pose.
            var baked = new Mesh();
            skin.BakeMesh(baked);
            var copy = new GameObject("shadow").AddComponent<MeshRenderer>();
            (copy.sharedMesh, copy.sharedMaterial) = (baked, skin.sharedMaterial);
            InitFadeInObj(copy.gameObject, skin.transform.position, skin.transform.rotation, lifeCycle);
        }
        foreach (MeshRenderer part in meshFilters) InitFadeInObj(Copy(part.gameObject), part.transform.position, part.transform.rotation, lifeCycle);
    }

    public void InitFadeInObj(GameObject copy, Vector3 position, Rotation rotation, float lifeCycle)
    {
        copy.transform.SetPose(position, rotation);
        objs.Add(copy);
        Destroy(copy, lifeCycle);
    }

    public override void OnDisable()
    {
        foreach (GameObject copy in objs)
            if (copy != null) DestroyNow(copy);
        objs = new();
    }
}
