using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>Lets a list glide from page to page.</summary>
[Requires(typeof(ScrollView))]
public class ScrollRectHelper : Component
{
    public float smooting, normalSpeed = 5, highSpeed = 100;

    /// <summary>Items on a page.</summary>
    public int pageCount = 1;
    public GameObject listItem;
    ScrollView view;
    float pageIndex;
    bool isDrag;
    List<float> listPageValue = [0];
    float m_targetPos;
    public int nowindex;
    float beginDragPos, endDragPos;
    public float sensitivity = 0.11f;

    /// <summary>One marker a page.</summary>
    public List<GameObject> PageList = new();

    public override void Awake()
    {
        view = GetComponent<ScrollView>();
        int children = listItem.transform.childCount;
        pageIndex = children / pageCount - 1;
        for (int i = 1; children > 0 && i <= pageIndex; i++) listPageValue.Add(i / pageIndex);
        smooting = normalSpeed;
    }

    public override void Update()
    {
        if (!isDrag) view.horizontalNormalizedPosition = Maths.Lerp(view.horizontalNormalizedPosition, m_targetPos, Clock.deltaTime * smooting);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        isDrag = true;
        beginDragPos = view.horizontalNormalizedPosition;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        isDrag = false;
        endDragPos = view.horizontalNormalizedPosition;
        endDragPos += endDragPos > beginDragPos ? sensitivity : -sensitivity;
        nowindex = listPageValue.IndexOf(listPageValue.MinBy(v => Math.Abs(v - endDragPos)));
        m_targetPos = listPageValue[nowindex];
        ShowMarkers();
    }

    void ShowMarkers()
    {
        for (int i = 0; i < PageList.Count; i++) PageList[i].SetActive(i == nowindex);
    }

    public void BtnLeftGo() => Turn(-1);
    public void BtnRightGo() => Turn(1);

    void Turn(int pages)
    {
        nowindex = Math.Clamp(nowindex + pages, 0, Math.Max(0, (int)pageIndex));
        m_targetPos = listPageValue[nowindex];
    }

    public void ShowNowPlayer(int i)
    {
        m_targetPos = nowindex = i;
        ShowMarkers();
    }

    public IEnumerator ToTarPage(int i)
    {
        smooting = highSpeed;
        m_targetPos = i;
        yield return null;
        smooting = normalSpeed;
    }
}
