namespace RuduvOdururoEnter;

/// <summary>Something that a pool lends.</summary>
public class UnitPool : Component
{
    public PoolManager.PoolType poolType;

    /// <summary>It came back.</summary>
    public virtual void OnRestore() => gameObject.SetActive(false);

    /// <summary>It is lent.</summary>
    public virtual void OnStore() => gameObject.SetActive(true);
}
