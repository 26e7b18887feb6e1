/*
 * Pools beam renderers: Get hands out the one released last, or copies the prefab when the pool is
 * empty, and Release switches a renderer off and stores it. Init has to run before either, since
 * it makes the list and the parent for copies.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>Keeps beam renderers that are not in use.</summary>
public class LinkeFactory : DataAsset
{
    public LinkerRenderer prefab;
    Transform container;
    List<LinkerRenderer> pool;

    public void Init(Transform root)
    {
        container = new GameObject("Linkers").transform;
        container.SetParent(root, false);
        pool = new List<LinkerRenderer>();
    }

    public LinkerRenderer Get()
    {
        LinkerRenderer taken = null;
        if (pool.Count > 0)
        {
            taken = pool[^1];
            pool.RemoveAt(pool.Count - 1);
        }
        if (taken == null) taken = Copy(prefab, container);
        taken.gameObject.SetActive(true);
        taken.Init();
        return taken;
    }

    public void Release(LinkerRenderer renderer)
    {
        renderer.gameObject.SetActive(false);
        pool.Add(renderer);
    }
}
