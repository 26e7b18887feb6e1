namespace GoodMiner;

/// <summary>One thing that the claw can catch: what it is, and the object that shows it.</summary>
public class OreCtrl : IComparer<OreCtrl>
{
    public OreView view;
    public OreData data;

    /// <summary>The smaller one comes first.</summary>
    public virtual int Compare(OreCtrl x, OreCtrl y) => x.data.Radius.CompareTo(y.data.Radius);

    /// <summary>Leaves the field.</summary>
    public virtual void ClearSelf()
    {
        if (view != null) Objects.Destroy(view.gameObject);
    }
}
