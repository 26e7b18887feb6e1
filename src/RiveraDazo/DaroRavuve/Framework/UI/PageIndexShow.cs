namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A dot for each page, of which the present one is on. The first child is what dots are copies of.</summary>
public class PageIndexShow : Component
{
    ToggleGroup toggleGroup;
    bool inited;

    /// <summary>Dots that are shown.</summary>
    int pageCount;

    public void Init()
    {
        toggleGroup = GetComponent<ToggleGroup>();
        inited = true;
    }

    public void Refresh(int pageCount, int index)
    {
        if (!inited) Init();
        if (pageCount != this.pageCount) UpdateToggleCount(pageCount);
        this.pageCount = pageCount;
        Refresh(index);
    }

    public void UpdateToggleCount(int pageCount) => PoolTool.TransformChildLoop(transform, pageCount, static (dot, _) => dot.GetComponent<Toggle>().isOn = false);

    /// <summary>A page beyond the ends counts as the first or last one.</summary>
    public void Refresh(int index)
    {
        if (!inited) Init();
        if (pageCount == 0) return;
        toggleGroup.SetAllOff();
        transform.GetChild(Math.Clamp(index, 0, pageCount - 1) + 1).GetComponent<Toggle>().isOn = true;
    }
}
