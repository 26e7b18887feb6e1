namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One thing is right, all others are wrong.</summary>
public class ClickLevelBehavior0 : LevelBehavior
{
    public ClickBehavior MainItem;
    public List<ClickBehavior> OtherItems = new();

    /// <summary>Whether the right mark shows before the ending.</summary>
    public bool useAni;

    /// <summary>The title is written on the right thing, below it in "Text".</summary>
    public bool useTitle;

    protected override bool showsTitle => !useTitle;

    public override void Start()
    {
        base.Start();
        if (useTitle) MainItem.transform.Find("Text").GetComponent<TextMesh>().text = title;
        MainItem.CallBack = OnMainItemClick;
        for (int i = 0; i < OtherItems.Count; i++) (OtherItems[i].id, OtherItems[i].CallBack) = (i, OnOtherItemClick);
    }

    public void OnMainItemClick(GameObject obj)
    {
        if (Waits(() => OnMainItemClick(obj))) return;
        if (useAni)
        {
            Right(MainItem.transform.position);
            return;
        }
        Answer(obj);
        Solve();
    }

    /// <summary>What the right thing does when no mark shows.</summary>
    protected virtual void Answer(GameObject obj)
    {
        if (obj.transform.Find("Done").Exists(out Transform done)) done.gameObject.SetActive(true);
    }

    public void OnOtherItemClick(GameObject obj)
    {
        if (!isStopped) Wrong(obj.transform.position);
    }
}
