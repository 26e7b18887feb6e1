namespace GoodMiner;

public interface IUIContainer
{
    int Count { get; }

    /// <summary>Gives back what there is, and lends out so many. (The name is fixed.)</summary>
    void CreatSizeTemplate<T>(int count, GameObject pref = null) where T : UINode, new();

    /// <param name="pref">Another template for a new copy.</param>
    T AddOneTemplate<T>(GameObject pref = null) where T : UINode, new();
    void Clear();

    /// <returns>Null when the item is of another class.</returns>
    T GetItemByIndex<T>(int index) where T : UINode;
    void Release<T>(T item) where T : UINode;
    void ReleaseByIndex(int index);
}
