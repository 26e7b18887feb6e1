using DovoriDozezoriEnter.Pellmark.Comp;
using PooledUnit = Pellmark.Pool.Pooled_BehaviorUnit;

namespace DovoriDozezoriEnter;

/// <summary>Makes copies of templates by number. Each game part has its own, known by a static field.</summary>
/// <remarks>Kept: what is made is not listed, so <see cref="RestoreAll"/> gives back only what others have listed.</remarks>
public abstract class Factory<TSelf, TUnit> : BaseBehavior where TSelf : Factory<TSelf, TUnit> where TUnit : PooledUnit
{
    public static TSelf instance;

    /// <summary>Templates by number.</summary>
    public List<GameObject> itemPrefab = new();
    public List<TUnit> itemList = new();

    protected override void OnInitFirst() => instance = (TSelf)this;
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    /// <summary>At the place of another object, and as large as that.</summary>
    /// <param name="parent">None: the factory itself.</param>
    protected GameObject CopyAt(int index, GameObject startObj, Transform parent)
    {
        GameObject made = Copy(itemPrefab[index], parent == null ? transform : parent);
        Transform place = startObj.transform;
        made.transform.localScale = place.localScale;
        made.transform.SetPose(place.position, place.rotation);
        return made;
    }

    public void RestoreAll()
    {
        foreach (TUnit unit in itemList) unit.restore();
        itemList = new();
    }
}
