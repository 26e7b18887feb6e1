/*
 * Lights the marker whose index equals the current page, both through Dragged and when
 * ShowNowPlayer picks a page from code.
 */
namespace DovoriDozezoriEnter;

/// <summary>Marks the page that a list shows.</summary>
public class ScrollRectHelper : RiveraDazo.Kits.PagedScroll
{
    /// <summary>One marker a page.</summary>
    public List<GameObject> PageList = new();

    public ScrollRectHelper() => sensitivity = 0.11f;

    public override void Awake()
    {
        base.Awake();
        ListPageValueInit();
    }

    protected override void Dragged()
    {
        // An index beyond the list leaves all markers off.
        for (int i = 0; i < PageList.Count; i++) PageList[i].SetActive(i == nowindex);
    }

    public void ShowNowPlayer(int i)
    {
        m_targetPos = nowindex = i;
        Dragged();
    }
}
