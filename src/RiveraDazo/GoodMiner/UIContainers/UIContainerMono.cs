/*
 * Hands out copies of a template by their component T, while ItemShelf keeps their order and pools
 * those given back. Init makes the shelf, so it must run before the other members are used.
 */
namespace GoodMiner;

/// <summary>Any number of copies of one element, each known by a component on it.</summary>
public class UIContainerMono : BaseMonoBehaviour, IUIContainerMono
{
    ItemShelf<BaseMonoBehaviour> shelf;

    public int Count => shelf.Count;
    public Rectangle TransformRect => shelf.baseTemp == null ? null : shelf.baseTemp.transform as Rectangle;

    public void Init()
    {
        // Given null here, the shelf forgets the item without hiding or pooling an object.
        shelf = new(transform, item => item == null ? null : item.gameObject);
        shelf.Init();
    }

    public void CreatSizeTemplate<T>(int count, GameObject pref = null) where T : BaseMonoBehaviour => shelf.Resize(count, () => AddOneTemplate<T>(pref));
    /// <summary>
    /// A pooled copy is taken first, and pref counts only when the pool is empty.
    /// </summary>
    public T AddOneTemplate<T>(GameObject pref = null) where T : BaseMonoBehaviour => shelf.Add(pref, obj => obj.GetComponent<T>());
    public void Clear() => shelf.Clear();
    public T GetItemByIndex<T>(int index) where T : BaseMonoBehaviour => shelf[index] as T;
    public void Release<T>(T item) where T : BaseMonoBehaviour => shelf.Release(item);
    public void ReleaseByIndex(int index) => shelf.ReleaseAt(index);
}
