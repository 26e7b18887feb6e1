/*
 * Drives one card of the choice between items. Init gives the card its kind, draws its strength
 * and resets its look. A touch then goes through BtnClick, which takes the item at once while both
 * free flags of RunDlg stand and otherwise after a film. AddItem sends a copy of the card towards
 * the hero, and when it lands Work changes the hero's numbers, and BeginRun follows if this was
 * the first item. The flags firstBool, freeBool, freeBool2 and preventBtnBool live in RunDlg and
 * are shared with the other cards.
 */
namespace DovoriDozezoriEnter;

/// <summary>A card with an item for the run. Once taken it flies into the hero and works.</summary>
public class ChooseItem : Component
{
    const int Strongest = 3;

    /// <summary>It was taken.</summary>
    [NotStored] public bool clickBool;
    /// <summary>
    /// Its number is the key into both skill tables and the place in run.spriteList, so the enum,
    /// the tables and the sprites must keep one order.
    /// </summary>
    public BuyITemType buyITemType;
    public GameObject getBtn1, getBtn2, takenMark;
    /// <summary>
    /// The first is the size at which the flying copy starts; the second is worked out by AddItem
    /// for each flight.
    /// </summary>
    public Vector3 startlocalScale = Vector3.one, iconAminEnd;
    public List<Label> textList = new(), skillName = new();

    /// <summary>How strong it is: the place of its value in the table.</summary>
    public int index;

    /// <summary>What the last item has given, as a share; of ice, seconds.</summary>
    public float _value;
    /// <summary>
    /// Both are set by ChangeBg. cardBackId picks from cardBackSprites and from cardMaskSprites, so
    /// those two lists must run in parallel.
    /// </summary>
    public int cardBackId, icon2Id;

    /// <summary>The card, and the copy that flies.</summary>
    public List<Image> cardBacks = new(), icon = new(), icon2 = new();
    public Vector3 n_size = Vector3.one, i_size = new(0.8f, 0.8f, 1);

    static RunDlg run => RunDlg.instance;
    static PlayerControl player => PlayerControl.instance;
    SkillDetailedInfo row => ConfigManager.instance.skillDetailedConfig.GetInfo((int)buyITemType);

    public void Init(BuyITemType type)
    {
        // Must come first: row looks its entry up by this field each time it is read.
        buyITemType = type;
        // The first offer skips the draw and takes the first value of the table.
        index = run.firstBool ? 0 : Draw.One(row.percentList);
        string unit = type switch { BuyITemType.Skill_4 => "", BuyITemType.Skill_7 => "s", _ => "%" };
        string sign = type == BuyITemType.Skill_7 ? "" : "+";
        foreach (Label label in textList)
        {
            // A value of 20 reads "+20%" for most kinds, "20s" for Skill_7 and "+20" for Skill_4.
            label.text = sign + row.skillList[index] + unit;
            label.transform.localScale = type == BuyITemType.Skill_4 ? i_size : n_size;
        }
        clickBool = false;
        ChangeBg();
        getBtn1.SetActive(true);
        getBtn2.SetActive(false);
        takenMark.SetActive(false);
        cardBacks[1].gameObject.SetActive(false);
    }

    /// <summary>
    /// Backs go by strength, but the kinds do not share one scale: at index 1, Skill_0 gets back 1
    /// and Skill_6 gets back 2, while Skill_4 has back 3 whatever its index.
    /// </summary>
    public void ChangeBg()
    {
        (cardBackId, icon2Id) = buyITemType switch
        {
            BuyITemType.Skill_0 => (index, 0),
            BuyITemType.Skill_1 or BuyITemType.Skill_3 => (index, 2),
            BuyITemType.Skill_2 => (index, 1),
            BuyITemType.Skill_4 => (Strongest, 0),
            BuyITemType.Skill_6 => (index + 1, 2),
            _ => (index + 1, 0),
        };
        foreach (Image back in cardBacks) Show(back, run.cardBackSprites[cardBackId]);
        Show(takenMark.GetComponent<Image>(), run.cardMaskSprites[cardBackId]);
        SkillInfo info = ConfigManager.instance.skillConfig.GetInfo((int)buyITemType);
        foreach (Label name in skillName) name.text = AppData.instance.languageType == LanguageType.English ? info.englishName : info.chineseName;
        foreach (Image sign in icon) Show(sign, run.spriteList[(int)buyITemType]);
        foreach (Image badge in icon2) Show(badge, run.icon2SpriteList[icon2Id]);
    }

    static void Show(Image image, Sprite sprite)
    {
        image.sprite = sprite;
        image.SetNativeSize();
    }

    public void BtnClick(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // While preventBtnBool stands a touch makes its sound and nothing more.
        if (button.name is not ("GetBtn1" or "GetBtn2") || run.preventBtnBool) return;
        run.chooseItemAnimTime = 0;
        if (run.freeBool && run.freeBool2)
        {
            // Falls at the touch, not at the landing, so a second touch during the flight can't
            // take another item for nothing.
            run.freeBool2 = false;
            // The other cards are gone.
            if (run.firstBool) run.preventBtnBool = true;
            AddItem();
        }
        else
            SDKControl.Instance.ShowFilm("additiveAD", seen =>
            {
                if (seen) AddItem();
            });
    }

    public void AddItem()
    {
        // The item has not worked yet: the hero's numbers change when the flight ends, 0.8 seconds
        // later.
        clickBool = true;
        takenMark.SetActive(true);
        // The second entry of cardBacks is the copy that flies, so the list needs at least two.
        // Place, colour and size are all put back first, because an earlier flight left it far
        // off, faded and shrunk to zero.
        Image flying = cardBacks[1];
        Transform place = flying.transform;
        place.localPosition = Vector3.zero;
        flying.color = Color.white;
        place.localScale = startlocalScale;
        flying.gameObject.SetActive(true);
        Camera front = UIManager.instance.uiCamera;
        // From the game's world to a share of the view, and from there to the interface. Without
        // an interface camera, a hero at (0.5, 0.5) on a screen of 1080 by 1920 gives (540, 960).
        iconAminEnd = player.mCamera.WorldToViewportPoint(player.hitPoint.transform.position);
        // An interface without a camera lies on the screen's own pixels.
        iconAminEnd = front == null ? new Vector3(iconAminEnd.x * Screen.width, iconAminEnd.y * Screen.height, 0) : front.ViewportToWorldPoint(iconAminEnd);
        place.TweenScale(0, 0.8f);
        flying.TweenAlpha(0, 1.3f);
        place.TweenPosition(iconAminEnd, 0.8f).OnEnd(() =>
        {
            Work();
            SoundManager.instance.Play(SoundId.choose_pop_element_select);
            // firstBool is read here before the next line clears it; the other way round the run
            // would not begin.
            if (run.firstBool) BeginRun();
            run.firstBool = run.freeBool = false;
        });
    }

    void Work()
    {
        SoundManager.instance.Play(SoundId.ChooseItem);
        // The table holds whole percents: 25 becomes a share of 0.25. Skill_7 uses the number
        // itself, as seconds.
        float value = row.skillList[index], share = value / 100;
        // Skill_1, Skill_3 and Skill_4 leave _value as it was.
        if (buyITemType is not (BuyITemType.Skill_1 or BuyITemType.Skill_3 or BuyITemType.Skill_4)) _value = buyITemType == BuyITemType.Skill_7 ? value : share;
        // Skill_0 to Skill_3 add up when taken again, whereas Skill_5 to Skill_7 keep the greater
        // value, so a weaker card of those changes nothing.
        switch (buyITemType)
        {
            case BuyITemType.Skill_0: player.ATK_UP += share; break;
            case BuyITemType.Skill_1:
                // Rounded up: a maximum of 90 with a share of 0.25 gives 22.5, so 23. The maximum
                // has to rise before Heal, which cuts the health off at it.
                int more = (int)MathF.Ceiling(player.maxbloodVolume * share);
                player.maxbloodVolume += more;
                Heal(more);
                player.skill_1 += share;
                break;
            case BuyITemType.Skill_2:
                player.DAMAGE_REDUCE += share;
                player.AddOtherHp(share);
                break;
            case BuyITemType.Skill_3:
                Heal((int)MathF.Ceiling(player.maxbloodVolume * share));
                player.skill_3 += share;
                break;
            case BuyITemType.Skill_4: player.ATK_HIKE = true; break;
            case BuyITemType.Skill_5: player.skill_5 = Math.Max(player.skill_5, share); break;
            case BuyITemType.Skill_6: player.skill_6 = Math.Max(player.skill_6, share); break;
            case BuyITemType.Skill_7: player.skill_7 = Math.Max(player.skill_7, value); break;
        }
        int effect = buyITemType switch { BuyITemType.Skill_0 or BuyITemType.Skill_4 => 14, BuyITemType.Skill_1 or BuyITemType.Skill_3 => 6, BuyITemType.Skill_2 => 15, _ => 16 };
        EfPool.instance.CreateItem(effect, player.attackHitPoint.transform.position);
    }

    /// <summary>
    /// Health never passes the maximum here: 95 of 100 healed by 20 ends at 100.
    /// </summary>
    static void Heal(int hp)
    {
        player.bloodVolume = Math.Min(player.bloodVolume + hp, player.maxbloodVolume);
        player.enpcHealthBar.SetUp(player.maxbloodVolume);
        player.enpcHealthBar.value = player.bloodVolume;
    }

    static void BeginRun()
    {
        if (TopLevelsDlg.instance != null) TopLevelsDlg.instance.Alpha(0, 1.2f, false);
        run.choicePanel.SetActive(false);
        run.btnStartObj.SetActive(false);
        run.nowLv.gameObject.SetActive(true);
        // Enemies, hero, buttons and countdown are released when the camera has arrived, not
        // before. This also lifts the preventBtnBool that BtnClick set for the first item.
        player.mCameraMove(() =>
        {
            player.uiPlayerCamera.SetActive(false);
            player.gameStart = EnemyPool.instance.aiMoveBool = true;
            run.preventBtnBool = false;
            run.ShowRunCountDown(true);
            run.runCountDown.goTimeBool = true;
        }, CameraState.Start);
    }
}
