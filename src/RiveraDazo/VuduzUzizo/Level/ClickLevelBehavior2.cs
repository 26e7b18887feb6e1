namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Pressing the right thing sends the "Paper" on its way.</summary>
public class ClickLevelBehavior2 : LevelBehavior
{
    public ClickBehavior MainItem;

    /// <summary>The title is written on the right thing, below it in "Text".</summary>
    public bool useTitle;

    protected override bool showsTitle => !useTitle;

    public override void Start()
    {
        base.Start();
        if (useTitle) MainItem.transform.Find("Text").GetComponent<TextMesh>().text = title;
        MainItem.CallBack = OnMainItemClick;
    }

    public void OnMainItemClick(GameObject obj)
    {
        if (isStopped) return;
        GameObject.Find("Paper").GetComponent<MoveToTarget>().enabled = true;
        Solve();
    }
}
