namespace RuduvOdururoEnter;

/// <summary>The chests beside wheel and dice: coins, diamonds, and at last a skin, as long as there is one to win. Each round of the wheel doubles them.</summary>
static class Chests
{
    static AppData data => AppData.Instance;
    static RuduvOdururoEnter texts => RuduvOdururoEnter.Instance;

    static double Worth(int amount) => amount * Math.Pow(2, data.Multiple);

    public static void Write(Label coins, Label diamonds, Label last)
    {
        coins.text = "+" + (float)Worth(50000);
        diamonds.text = "+" + (float)Worth(100);
        last.text = "+" + (float)Worth(500000);
    }

    /// <summary>The next skin that can be won here; -1 when all are.</summary>
    public static int FindSkin()
    {
        int next = data.tableLock.FindIndex(skin => data.isLock[skin] != 1);
        return next < 0 ? -1 : data.tableLock[next];
    }

    /// <summary>Announces a prize, which is paid when that is closed.</summary>
    public static void Tell(int kind, string text, double diamonds, double coins, Action then)
    {
        UIManager.Instance.ShowDlg<RewardTip>(null);
        RewardTip.Instance.Show(kind, text, 0, diamonds, coins, true, then);
    }

    /// <returns>What it held.</returns>
    public static double Pay(int amount, bool isDiamonds)
    {
        double worth = Worth(amount);
        string written = UIManager.Instance.SetNumGUI(worth);
        if (isDiamonds) Tell(5, string.Format(texts.wheelDiamondsText, written), worth, 0, null);
        else Tell(0, string.Format(texts.wheelCoinsText, written), 0, worth, null);
        UIManager.Instance.ShowDlg<TopDlg>(null);
        return worth;
    }

    /// <summary>The hero puts it on at once.</summary>
    public static void PaySkin(int skin)
    {
        data.isLock[skin] = 1;
        data.lockNum++;
        data.skinID = skin;
        string name = ConfigManager.Instance.skinConfig.infos[skin].name;
        SDKControl.Instance.DoStatistics((skin + 37).ToString(), "角色" + name + "解锁");
        UIManager.Instance.ShowDlg<GetSkinDlg>(name);
        GetSkinDlg._instance.isMain = false;
        UIManager.Instance.UICaiDai();
        List<Animator> models = MainLayer._instance.animators;
        ShowWorn(models);
        Animator model = models[skin], companion = DressCdDance.Companion(model.transform);
        model.Play("winner0");
        if (companion != null) companion.Play("winner0");
        ShowPlayer.Instance.CheckCloth(skin, false);
        Player._instance.CheckCloth();
    }

    /// <param name="models">One for each skin.</param>
    public static void ShowWorn(List<Animator> models)
    {
        for (int i = 0; i < models.Count; i++) models[i].gameObject.SetActive(i == data.skinID);
    }
}
