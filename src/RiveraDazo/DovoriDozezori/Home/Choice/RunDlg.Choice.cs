namespace DovoriDozezoriEnter;

/// <summary>The items that a run offers.</summary>
public partial class RunDlg
{
    const int Offered = 3;

    /// <summary>More draws than that would find nothing new: then the offer is as long as there are items.</summary>
    const int Draws = 200;

    /// <summary>No item was taken since the screen came up.</summary>
    [NotStored] public bool firstBool = true;

    /// <summary>The next one is free; the second falls with the touch, the first once it has worked.</summary>
    [NotStored] public bool freeBool = true, freeBool2 = true;

    /// <summary>By kind, by rarity, and small badges.</summary>
    public List<Sprite> spriteList = new(), cardBackSprites = new(), cardMaskSprites = new(), icon2SpriteList = new();
    public List<ChooseItem> chooseItems = new();
    public int chooseItemAnimTime;
    [NotStored] public List<int> randomItemList = new();

    public void RandomItem()
    {
        SkillConfig table = ConfigManager.instance.skillConfig;
        int[] shares = Enumerable.Range(0, 8).Select(i => table.GetInfo(i).percent).ToArray();
        randomItemList = new();
        for (int i = 0; i < Draws && randomItemList.Count < Offered; i++)
        {
            int drawn = Draw.One(shares);
            // The first offer heals nobody, and has not the strongest item.
            if (firstBool && drawn is 3 or 4) drawn = Chance.Range(0, 3) + (Chance.Range(0, 2) == 0 ? 0 : 5);
            if (!randomItemList.Contains(drawn)) randomItemList.Add(drawn);
        }
        if (!firstBool) SDKControl.Instance.Count("6", "event_2", ("event_2", "1"));
        PlayerControl player = PlayerControl.instance;
        if (player.bloodVolume < player.maxbloodVolume / 2 && !randomItemList.Contains(1) && !randomItemList.Contains(3)) randomItemList[Chance.Range(0, randomItemList.Count)] = Chance.Range(0, 2) == 0 ? 3 : 1;
        foreach ((ChooseItem card, int type) in chooseItems.Zip(randomItemList)) card.Init((BuyITemType)type);
        choicePanel.SetActive(true);
        nowLv.gameObject.SetActive(false);
        SoundManager.instance.Play(SoundId.choose_pop_appear);
        player.UiPlayerCameraDepth(7);
        player.uiPlayerCamera.SetActive(true);
    }
}
