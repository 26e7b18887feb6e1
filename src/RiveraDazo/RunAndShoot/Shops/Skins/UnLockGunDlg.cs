namespace RunAndShootEnter;

/// <summary>A won level has opened a gun.</summary>
public class UnLockGunDlg : PopUp
{
    public Transform modeParent;
    GameObject mode;
    int indexId = 8;

    public override void OnEnable()
    {
        for (int i = 1; i <= SkinMgr.Instance.GetGunCount(); i++)
        {
            GunInfo gun = SkinMgr.Instance.GetGunInfo(i);
            if (GameMgr.Instance.HeightestLevel == gun.passLevel + 1) indexId = gun.index;
        }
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
