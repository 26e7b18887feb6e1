namespace RunAndShootEnter;

/// <summary>On the pause, from where one gets to the shop: a gun that can be bought since the last win is announced once. Those that can be bought are marked in the shop until they are looked at.</summary>
public class GunNews : Component
{
    public override void OnEnable()
    {
        SkinMgr skins = SkinMgr.Instance;
        var news = Enumerable.Range(1, skins.GetGunCount()).Where(gun => !skins.JudgeGunSwitch(gun) && skins.GetGunInfo(gun).passLevel < GameMgr.Instance.HeightestLevel && skins.AddNewUnlock(gun)).ToList();
        if (news.Contains(UnLockGunDlg.opened)) UIMgr.Instance.ShowDlg(UIDlgId.UnLockGunDlg);
    }
}
