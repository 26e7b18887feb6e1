namespace Ostrel.UI;

/// <summary>Tells when its object gets more active children than a limit, and when it no longer has.</summary>
[ScriptSlots]
public class ChildCountChecker : Component
{
    [Serializable]
    public class HasExtraChild : BoundEvent<bool>;

    public HasExtraChild m_OnHasExtraChild = new();

    /// <summary>The limit.</summary>
    public int m_ChildCheckCount = 1;

    /// <summary>The count that was told last; in the beginning that of all children.</summary>
    int m_PreChildCount;

    public override void Start() => m_PreChildCount = transform.childCount;

    public override void LateUpdate()
    {
        int count = 0;
        for (int i = 0; i < transform.childCount && count <= m_ChildCheckCount; i++)
            if (transform.GetChild(i).gameObject.activeSelf) count++;
        bool hasExtra = count > m_ChildCheckCount;
        if (hasExtra == m_PreChildCount > m_ChildCheckCount) return;
        m_PreChildCount = count;
        m_OnHasExtraChild.Invoke(hasExtra);
    }
}
