namespace Ostrel.Script;

/// <summary>Holds children page by page, and can hide an object while there are fewer than two of them.</summary>
[ScriptSlots]
public class ChildrenManager : Component
{
    /// <summary>Shown and hidden with the number of children; may be missing.</summary>
    public Transform parentTrans;
    public bool autoHide;
    public int PageItemCount = 9;

    readonly List<GameObject> m_ChildrenList = new();

    public override void Awake() => Hide();

    public void Add(GameObject child)
    {
        child.transform.SetParent(transform, false);
        m_ChildrenList.Add(child);
        Show();
    }

    public void Remove(GameObject child)
    {
        child.transform.SetParent(null);
        m_ChildrenList.Remove(child);
        Hide();
    }

    /// <summary>Forgets the children; they stay where they are.</summary>
    public void Clear()
    {
        m_ChildrenList.Clear();
        Hide();
    }

    public void Show()
    {
        if (parentTrans != null && autoHide && m_ChildrenList.Count > 1) parentTrans.gameObject.SetActive(true);
    }

    public void Hide()
    {
        if (parentTrans != null && autoHide && m_ChildrenList.Count <= 1) parentTrans.gameObject.SetActive(false);
    }

    /// <param name="page">Counted from 1.</param>
    public void ShowPage(int page)
    {
        for (int i = 0; i < m_ChildrenList.Count; i++) m_ChildrenList[i].SetActive(page == i / Math.Max(1, PageItemCount) + 1);
    }
}
