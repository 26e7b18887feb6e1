/*
 * Lends one line object to one stroke after another. PlayerMgr picks one whose State is None,
 * calls SetData, feeds SetLine while the stroke grows and calls HideLine at its end; Update then
 * fades it until ClearData frees it for the next stroke.
 */
namespace DrawPunchEnter;

/// <summary>The ink of one stroke. It stays for a second after the finger has left.</summary>
public class LineProxy
{
    const float HIDE_TIME = 1;

    readonly LineRenderer lineRender;
    readonly Color lineColor;
    bool isHide;
    float curTime;

    public LineProxy(GameObject item)
    {
        (ItemGO, Trans, lineRender) = (item, item.transform, item.GetComponent<LineRenderer>());
        lineColor = lineRender.sharedMaterial.color;
    }

    public GameObject ItemGO { get; }
    public Transform Trans { get; }
    public LineRenderer Lines => lineRender;
    public ItemState State { get; set; }

    public void SetData()
    {
        State = ItemState.Use;
        ItemGO.SetActive(true);
    }

    public void SetLine(List<Vector3> points)
    {
        lineRender.points.Clear();
        lineRender.points.AddRange(points);
    }

    public void HideLine() => isHide = true;

    public void Update()
    {
        if (State != ItemState.Use || !isHide) return;
        curTime += Clock.deltaTime;
        // The fade takes curTime as it is, so it reaches 0 just as the HIDE_TIME of 1 is over;
        // after 0.25 seconds alpha is 0.75.
        SetAlpha(1 - curTime);
        if (curTime >= HIDE_TIME) ClearData();
    }

    public void SetAlpha(float alpha) => lineRender.material.color = lineColor with { a = alpha };

    public void ClearData()
    {
        if (!ItemGO.activeSelf) return;
        (curTime, isHide, State) = (0, false, ItemState.None);
        // Full alpha comes back here, or the next stroke would begin with faded ink.
        SetAlpha(1);
        lineRender.points.Clear();
        ItemGO.SetActive(false);
    }
}
