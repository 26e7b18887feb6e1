namespace RunAndShootEnter;

/// <summary>A won level has opened a gun.</summary>
public class UnLockGunDlg : PopUp
{
    public Transform modeParent;
    GameObject mode;
    int indexId = 8;

    /// <summary>The gun that the last new level has opened, or 0.</summary>
    internal static int opened => Enumerable.Range(1, SkinMgr.Instance.GetGunCount()).Select(SkinMgr.Instance.GetGunInfo).LastOrDefault(gun => GameMgr.Instance.HeightestLevel == gun.passLevel + 1)?.index ?? 0;

    public override void OnEnable()
    {
        if (opened > 0) indexId = opened;
        Exhibit.Put(ref mode, Exhibit.Gun(indexId), modeParent);
        base.OnEnable();
    }

    public void Btn_OnExitClick()
    {
        Click();
        Shut();
    }

    public void Btn_OnGoGunPanelClick() => Btn_OnExitClick();
}
