namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>A screen beside the main one, from which bulbs fly to the top bar. Each is paid when it arrives.</summary>
public abstract class BulbPanel : AdvertPanel
{
    int coming;

    protected void SendBulbs(GameObject picture, Transform target, int count)
    {
        coming += count;
        GameMgr.I.PlayFlyAni(picture, target.localPosition, count, 500, ReachBack, picture.transform.parent, target.parent);
    }

    public void ReachBack(int index)
    {
        if (this == null) return;
        coming--;
        GameDataMgr.Instance.Bulb++;
        UIManager.Instance.ReFresh(UIDefine.TopBarPanel);
    }

    /// <summary>Called at the end of the way out.</summary>
    public void ExitCallBack()
    {
        UIManager.Instance.Hide(name);
        UIManager.Instance.Show(UIDefine.MainPanel);
    }

    // Whoever leaves meanwhile has earned them all the same.
    public override void OnDestroy()
    {
        base.OnDestroy();
        if (coming > 0) GameDataMgr.Instance.Bulb += coming;
    }
}
