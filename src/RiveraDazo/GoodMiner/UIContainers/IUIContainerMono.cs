namespace GoodMiner;

public interface IUIContainerMono
{
    /// <summary>Before all else.</summary>
    void Init();
    int Count { get; }

    /// <summary>Gives back what there is, and lends out so many. (The name is fixed.)</summary>
    void CreatSizeTemplate<T>(int count, GameObject pref = null) where T : BaseMonoBehaviour;

    /// <param name="pref">Another template for a new copy.</param>
    T AddOneTemplate<T>(GameObject pref = null) where T : BaseMonoBehaviour;
    void Clear();

    /// <returns>Null when the item is of another class.</returns>
    T GetItemByIndex<T>(int index) where T : BaseMonoBehaviour;
    void Release<T>(T item) where T : BaseMonoBehaviour;
    void ReleaseByIndex(int index);

    /// <summary>Of the template; null without one.</summary>
    Rectangle TransformRect { get; }
}
