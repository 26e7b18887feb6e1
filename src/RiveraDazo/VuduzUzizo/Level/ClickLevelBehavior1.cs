/*
 * Counts presses on the right things until each has been pressed, then solves the level; a wrong
 * press goes to Wrong. The "Done" child of a right thing is both its mark and the record that it
 * was counted, so each one needs such a child, switched off at first.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>All right things must be pressed, in any order.</summary>
public class ClickLevelBehavior1 : LevelBehavior
{
    public List<ClickBehavior> RightItem, ErrorItem;

    /// <summary>Right presses do nothing.</summary>
    public bool useAni;
    public bool useTitle;
    [NotStored] public int RightItemNum;

    protected override bool showsTitle => !useTitle;

    public override void Start()
    {
        base.Start();
        for (int i = 0; i < RightItem.Count; i++)
        {
            (RightItem[i].id, RightItem[i].CallBack) = (i, OnRightItemClick);
            // The text keys count from 1: the first thing takes "Lv80_Desire1".
            if (RightItem[i].transform.Find("text").Exists(out Transform wish)) wish.GetComponent<TextMesh>().text = I18nUtil.Get("Lv80_Desire" + (i + 1));
        }
        for (int i = 0; i < ErrorItem.Count; i++) (ErrorItem[i].id, ErrorItem[i].CallBack) = (i, OnErrorItemClick);
    }

    public void OnRightItemClick(GameObject obj)
    {
        // An active "Done" means this thing was counted, so pressing it twice does not count
        // twice.
        if (Waits(() => OnRightItemClick(obj)) || useAni || !obj.transform.Find("Done").Exists(out Transform done) || done.gameObject.activeSelf) return;
        done.gameObject.SetActive(true);
        GameMgr.I.PlaySound(false, "Click", 0);
        // With three right things, the first two presses stop here at 1 and 2; the third reaches 3
        // and solves.
        if (++RightItemNum < RightItem.Count) return;
        RightItemNum = 0;
        Solve();
    }

    public void OnErrorItemClick(GameObject obj)
    {
        if (!isStopped) Wrong(obj.transform.position);
    }
}
