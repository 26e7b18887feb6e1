namespace GoodMiner;

/// <summary>
/// Copies of the child "Template" of a container. What is given back waits below "HideRootObj" and is lent out again, the last one first.
/// </summary>
/// <typeparam name="TItem">What stands for a copy.</typeparam>
sealed class ItemShelf<TItem>(Transform container, Func<TItem, GameObject> objectOf) where TItem : class
{
    const string HideRoot = "HideRootObj";

    Transform tran_template, tran_hideRoot;
    readonly Stack<GameObject> objPool = new();

    /// <summary>Those that are lent out, in their order.</summary>
    readonly List<TItem> cacheObjs = new();

    public GameObject baseTemp { get; private set; }
    public int Count => cacheObjs.Count;

    public void Init()
    {
        tran_template = container.Find("Template");
        if (tran_template != null)
        {
            baseTemp = tran_template.gameObject;
            baseTemp.SetActive(false);
        }
        tran_hideRoot = container.Find(HideRoot);
        if (tran_hideRoot != null) return;
        tran_hideRoot = new GameObject(HideRoot).transform;
        tran_hideRoot.SetParent(container, false);
    }

    /// <param name="pref">Another template for a new copy, or null.</param>
    public T Add<T>(GameObject pref, Func<GameObject, T> itemOf) where T : TItem
    {
        if (!objPool.TryPop(out GameObject obj)) obj = Copy(pref != null ? pref : baseTemp, container, false);
        obj.SetActive(true);
        T item = itemOf(obj);
        obj.transform.SetParent(container, true);
        cacheObjs.Add(item);
        return item;
    }

    public void Resize(int count, Action add)
    {
        Clear();
        for (int i = 0; i < count; i++) add();
    }

    public TItem this[int index] => cacheObjs[index];

    public void Release(TItem item)
    {
        Hide(item);
        cacheObjs.Remove(item);
    }

    public void ReleaseAt(int index)
    {
        Hide(cacheObjs[index]);
        cacheObjs.RemoveAt(index);
    }

    public void Clear()
    {
        cacheObjs.ForEach(Hide);
        cacheObjs.Clear();
    }

    void Hide(TItem item)
    {
        GameObject obj = item is null ? null : objectOf(item);
        if (obj == null) return;
        obj.transform.SetParent(tran_hideRoot, true);
        obj.SetActive(false);
        objPool.Push(obj);
    }
}
