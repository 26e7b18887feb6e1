namespace GoodMiner;

/// <summary>Any number of copies of one element, each with a node of its own.</summary>
public class UIContainer : UINode, IUIContainer
{
    ItemShelf<UINode> shelf;

    public int Count => shelf.Count;

    public override void Init(object param)
    {
        base.Init(param);
        shelf = new(transform, node => node.gameObject);
        shelf.Init();
    }

    public void CreatSizeTemplate<T>(int count, GameObject pref = null) where T : UINode, new() => shelf.Resize(count, () => AddOneTemplate<T>(pref));

    public T AddOneTemplate<T>(GameObject pref = null) where T : UINode, new() => shelf.Add(pref, obj =>
    {
        // Always a new one, also for a copy that came back.
        var node = new T { transform = obj.transform, rectTransform = obj.transform as Rectangle };
        node.Init(null);
        return node;
    });

    public void Clear() => shelf.Clear();
    public T GetItemByIndex<T>(int index) where T : UINode => shelf[index] as T;
    public void Release<T>(T item) where T : UINode => shelf.Release(item);
    public void ReleaseByIndex(int index) => shelf.ReleaseAt(index);
}
