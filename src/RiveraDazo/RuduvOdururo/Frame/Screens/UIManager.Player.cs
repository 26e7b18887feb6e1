namespace RuduvOdururoEnter;

// What the player owns at first, and how he gets more.
public partial class UIManager
{
    /// <summary>Numbers of the statistics' events for guns and skins.</summary>
    const int GunEvents = 44, SkinEvents = 37;

    public void GetGunInfo()
    {
        AppData data = AppData.Instance;
        if (data.GunLock.Count > 0) return;
        for (int i = 0; i < ConfigManager.Instance.tankConfig.infos.Count; i++) data.GunLock.Add(i == 0 ? 1 : 0);
    }

    public void GetSkinInfo()
    {
        AppData data = AppData.Instance;
        List<SkinInfo> skins = ConfigManager.Instance.skinConfig.infos;
        if (data.isLock.Count == 0)
        {
            data.isLock = skins.Select(s => s.isLock).ToList();
            data.tableLock = Enumerable.Range(0, skins.Count).Where(i => skins[i].isAD == -1).ToList();
        }
        if (data.adLock.Count == 0) data.adLock = skins.Select(_ => 0).ToList();
    }

    /// <summary>The hero gets a gun and carries it. Callers have seen to it that he can pay.</summary>
    /// <param name="index">From 0.</param>
    /// <param name="isMain">Closing the news leads home from the end of a road.</param>
    public void GetGunMethod(int price, int index, bool isMain)
    {
        AppData data = AppData.Instance;
        if (price != 0)
        {
            data.diamonds -= price;
            ResultLayer._instance.diaText.text = SetNumGUI(data.diamonds);
        }
        data.GunLock[index] = 1;
        if (GunPack._instance != null) GunPack._instance.Clear();
        data.curTank = index + 1;
        SDKControl.Instance.DoStatistics((index + GunEvents).ToString(), "枪支" + (index + 1) + "解锁");
        ShowDlg<GetGunDlg>(ConfigManager.Instance.tankConfig.infos[index].name);
        GetGunDlg._instance.isMain = isMain;
        ShowPlayer.Instance.SelectTank(data.curTank);
        ShowGun.Instance.SelectTank(data.curTank);
        GunShow.Instance.SelectTank(data.curTank);
        Player._instance.CheckGun();
        UICaiDai();
        Log.Info("解锁..." + index);
    }

    /// <summary>The hero gets a skin and puts it on at once.</summary>
    /// <param name="isMain">Closing the news leads home from the end of a road.</param>
    /// <param name="isBought">Kept: statistics count only those that were won.</param>
    internal void GetSkin(int index, bool isMain, bool isBought = false)
    {
        AppData data = AppData.Instance;
        data.isLock[index] = 1;
        data.lockNum++;
        data.skinID = index;
        string name = ConfigManager.Instance.skinConfig.infos[index].name;
        if (!isBought) SDKControl.Instance.DoStatistics((index + SkinEvents).ToString(), "角色" + name + "解锁");
        ShowPlayer.Instance.CheckCloth(index, false);
        Player._instance.CheckCloth();
        ShowDlg<GetSkinDlg>(name);
        GetSkinDlg._instance.isMain = isMain;
        UICaiDai();
        Log.Info("解锁..." + index);
    }

    /// <summary>The first gun that the hero may not carry yet; null when he has all.</summary>
    public TankInfo SearchGunLock()
    {
        int index = AppData.Instance.GunLock.IndexOf(0);
        return index < 0 ? null : ConfigManager.Instance.tankConfig.infos[index];
    }
}
