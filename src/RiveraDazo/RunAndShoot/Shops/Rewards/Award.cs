namespace RunAndShootEnter;

/// <summary>Gives what a task, a sign-in or a box has promised, and shows it.</summary>
static class Award
{
    /// <param name="number">An amount, or the number of a thing.</param>
    public static void Give(AwardType type, int number)
    {
        switch (type)
        {
            case AwardType.Gold: CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, number); break;
            case AwardType.Power: PowMgr.Instance.AddPow(number, true); break;
            case AwardType.Trailing: Own(SkinBaseItem.SkinType.Trailing, number); break;
            case AwardType.Gun: Own(SkinBaseItem.SkinType.Gun, number); break;
            case AwardType.PlayMode: Own(SkinBaseItem.SkinType.PlayBody, number); break;
        }
        Tell(type, number);
    }

    public static void Tell(AwardType type, int number) => UIMgr.Instance.ShowTip(UITipId.AwardTip, Params.Factory.Create(new AwardMessage((int)type, number)));

    /// <summary>The hero puts it on.</summary>
    public static void Own(SkinBaseItem.SkinType type, int number)
    {
        SkinMgr.Instance.AddSkin(number, type);
        SkinSys.Instance.SetSinComponent(type);
        // On the road he would run on in that pose.
        if (MainWindow.Instance.gameObject.activeInHierarchy) SkinSys.Instance.ChangeModeAni();
    }
}
