/*
 * Presses the buttons of the shop, upgrade, sign-in, card, result and offline menus and checks the
 * record and the hero afterwards. Furnished builds a component on an inactive object, and Fill and
 * Part give its public fields plain parts through reflection. Home joins a main layer with six
 * hero rows and registers it with UIManager, where dialogs are found by type. AppData and
 * PlayerControl are shared, so a test sets what it depends on first, and several put values back
 * at the end.
 */
using System.Reflection;
using DovoriDozezoriEnter;
using static DovoriDozezoriEnter.Enums;

namespace Games.Tests;

/// <summary>The menus, on bare objects: what their buttons do to the record and to the hero.</summary>
public class AssassinHomeTests : ClientTest
{
    static AppData data => AppData.instance;
    static PlayerControl hero => PlayerControl.instance;

    /// <summary>
    /// Null until the first Furnished call of a test, which opens the game; later calls reuse it as
    /// the parent of their objects.
    /// </summary>
    GameObject root;

    /// <summary>A component whose template has all that its fields name, and six of what stands in lists.</summary>
    T Furnished<T>(string name = null) where T : Component
    {
        if (root == null)
        {
            Open("dovoridozezori", 3);
            host.Step(60);
            root = new GameObject("menus");
            root.transform.SetParent(UIManager.instance.dlgRoot);
        }
        var made = new GameObject(name ?? typeof(T).Name);
        // On an inactive object the component does not wake when it is added, so its fields can be
        // filled first. Callers activate it when they need it running.
        made.SetActive(false);
        made.transform.SetParent(root.transform);
        T component = made.AddComponent<T>();
        Fill(component, made.transform);
        return component;
    }

    static void Fill(object target, Transform parent)
    {
        // Works on public instance fields. An object of the game's own serializable classes is
        // filled in place, so it must already exist; its parts go under the same parent.
        foreach (FieldInfo field in target.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            Type type = field.FieldType;
            // Fields marked as not stored keep their value, and so do those that the engine's base
            // classes declare.
            if (field.IsDefined(typeof(NotStoredAttribute)) || field.DeclaringType?.Assembly == typeof(Component).Assembly) continue;
            if (type.Namespace == "DovoriDozezoriEnter" && type.IsDefined(typeof(SerializableAttribute))) Fill(field.GetValue(target), parent);
            else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            {
                Type entry = type.GetGenericArguments()[0];
                // Lists of plain values and lists of shop rows stay as they are.
                if (!typeof(EngineObject).IsAssignableFrom(entry) || typeof(ShopRow).IsAssignableFrom(entry)) continue;
                var list = (System.Collections.IList)field.GetValue(target);
                // Six are appended, so indexes 0 to 5 are valid at least. An entry may be null
                // where Part makes nothing.
                for (int i = 0; i < 6; i++) list!.Add(Part(entry, parent));
            }
            else if (typeof(EngineObject).IsAssignableFrom(type)) field.SetValue(target, Part(type, parent));
        }
    }

    static EngineObject Part(Type type, Transform parent)
    {
        if (type == typeof(Sprite)) return new Sprite(Picture.white, new Rect(0, 0, 1, 1), Vector2.one / 2, 1);
        // Abstract types, the game's own components and cameras stay null. A test that needs such
        // a component makes it with Furnished and assigns it, as with signInItem below.
        if (type != typeof(GameObject) && (type.IsAbstract || type.Namespace == "DovoriDozezoriEnter" || type == typeof(Camera))) return null;
        var made = new GameObject(type.Name);
        made.transform.SetParent(parent);
        if (type == typeof(GameObject))
        {
            // Code under test may ask a plain object for its picture or its button, so it gets
            // both.
            made.AddComponent<Image>();
            made.AddComponent<Button>();
            return made;
        }
        // Every object already has its transform, so that one is returned and not added.
        return type == typeof(Transform) ? made.transform : made.AddComponent(type);
    }

    static GameObject Button(string name) => new(name);

    MainLayer Home()
    {
        MainLayer main = Furnished<MainLayer>();
        Furnished<RewardPlayer>().gameObject.SetActive(true);
        for (int i = 0; i < 6; i++)
        {
            HeroItem row = Furnished<HeroItem>();
            row.index = i;
            main.heroEffectInfo.heroItemList.Add(row);
            row.gameObject.SetActive(true);
        }
        main.sceneItemList.Clear();
        // Registered before the layer is activated and shown, so that lookups by type meet these
        // objects and not ones that UIManager would have to load.
        UIManager.instance.layers[typeof(MainLayer)] = main;
        UIManager.instance.dlgs[typeof(TipDlg)] = Furnished<TipDlg>();
        main.gameObject.SetActive(true);
        main.OnShow(null);
        return main;
    }

    [Fact]
    public void A_hero_is_bought_once_and_only_with_enough_money()
    {
        MainLayer main = Home();
        // Row 3 costs 1500: with 1499 the purchase fails by one coin, and from 2000 there remain
        // 500.
        HeroItem row = main.heroEffectInfo.heroItemList[3];
        (data.lockPlayerBool[3], data.nowPlayerId, data.moneyNum) = (false, 0, 1499);
        main.HeroItemInit();
        row.BtnClick();
        // The press must change neither money nor lock, and must bring up the tip.
        main.OnBtnListener(Button("BuyBtn"));
        Assert.True(data.moneyNum == 1499 && !data.lockPlayerBool[3] && UIManager.instance.dlgs[typeof(TipDlg)].gameObject.activeSelf);
        data.moneyNum = 2000;
        // The second call stands for an impatient finger; the hero is paid for once.
        row.ActBuy();
        row.ActBuy();
        host.Step(10);
        Assert.Equal((500, true, 3), ((int)data.moneyNum, data.lockPlayerBool[3], data.nowPlayerId));
        data.nowPlayerId = 0;
    }

    [Fact]
    public void Upgrades_cost_more_each_time()
    {
        MainLayer main = Home();
        (data.atkLv, data.moneyNum) = (0, 345);
        main.UpLvInit();
        // These are the values and the steps at level 0, in the order attack, hp and offline
        // income.
        Assert.Equal((25, 5, 50, 25, 50, 9), (main.nowAtkNum, main.addAtkNum, main.nowHpNum, main.addHpNum, main.nowOffLineNum, main.addOffLineNum));
        // Only two of three presses succeed. They cost 310 together, which leaves 35, too little
        // for the third price of 390; attack rises from 25 by 5 twice.
        for (int i = 0; i < 3; i++) main.OnBtnListener(Button("AddAtkBtn"));
        Assert.Equal((2, 0, 35, 390), (data.atkLv, (int)data.moneyNum, main.nowAtkNum, main.upInfo.upAtkMoney));
        data.atkLv = 0;
    }

    [Fact]
    public void A_day_gives_once()
    {
        Home();
        SignInDlg dialog = Furnished<SignInDlg>();
        // Fill leaves this field empty, because the game's own components are not made by Part.
        dialog.signInItem = Furnished<SignInItem>();
        UIManager.instance.dlgs[typeof(SignInDlg)] = dialog;
        (data.yesDay, data.yesDayAll, data.maxBool, data.moneyNum) = (2, 7, true, 0);
        data.dayHaveOk[2] = false;
        UIManager.instance.ShowDlg<SignInDlg>(null);
        Assert.Equal("+900", dialog.signInItemList[2].moneyNum.text);
        // The reward for watching is double, 2 * 900 = 1800. The ordinary button pressed after it
        // must add nothing, or the sum would be 2700.
        dialog.AdBack(true);
        dialog.BtnClickList(Button("GetBtn"));
        Assert.Equal(1800, data.moneyNum);
        host.Step(90);
        Assert.False(dialog.gameObject.activeSelf);
        (data.yesDay, data.yesDayAll, data.maxBool) = (0, 0, false);
        data.dayHaveOk[2] = false;
    }

    [Fact]
    public void The_first_offer_heals_nobody_and_who_is_weak_is_offered_strength()
    {
        // Called for its side effect: it opens the game, without which RunDlg and the hero would
        // not be there.
        Furnished<ChooseItem>();
        RunDlg run = RunDlg.instance;
        // The offer is drawn at random, so it is repeated. Even rounds are a first offer with 10
        // of 10 hearts, odd rounds a later one with 4 of 10.
        for (int i = 0; i < 40; i++)
        {
            (run.firstBool, hero.bloodVolume, hero.maxbloodVolume) = (i % 2 == 0, i % 2 == 0 ? 10 : 4, 10);
            run.RandomItem();
            Assert.Equal(3, run.randomItemList.Distinct().Count());
            if (run.firstBool) Assert.DoesNotContain(run.randomItemList, t => t is 3 or 4);
            else Assert.Contains(run.randomItemList, t => t is 1 or 3);
        }
    }

    [Fact]
    public void An_item_flies_into_the_hero_and_works()
    {
        ChooseItem card = Furnished<ChooseItem>();
        RunDlg run = RunDlg.instance;
        // Gives each picture list eight entries more, enough for indexes 0 to 7.
        for (int i = 0; i < 8; i++)
        {
            run.spriteList.Add(card.icon[0].sprite);
            run.cardBackSprites.Add(null);
            run.cardMaskSprites.Add(null);
            run.icon2SpriteList.Add(null);
        }
        card.gameObject.SetActive(true);
        (hero.bloodVolume, hero.maxbloodVolume) = (8, 10);
        foreach (BuyITemType type in new[] { BuyITemType.Skill_1, BuyITemType.Skill_7 })
        {
            // Set anew for each card, because the card before it may have used up the free choice
            // and locked the buttons.
            run.firstBool = run.freeBool = run.freeBool2 = true;
            run.preventBtnBool = false;
            card.Init(type);
            card.BtnClick(Button("GetBtn1"));
            // A second press while the card is under way must not count: applied twice, the item
            // would raise the limit above the 12 expected below.
            card.BtnClick(Button("GetBtn1"));
            host.Step(60);
        }
        Assert.Equal((10f, 12f, 1f, "1s"), (hero.bloodVolume, hero.maxbloodVolume, hero.skill_7, card.textList[0].text));
    }

    [Fact]
    public void Results_offer_what_is_still_locked_and_money_waits_for_who_was_away()
    {
        Home();
        UIManager.instance.dlgs[typeof(TopLevelsDlg)] = Furnished<TopLevelsDlg>();
        ResultDlg result = Furnished<ResultDlg>();
        // Fill passes over colours, since they are no engine objects, so they are given by hand.
        result.titleColor = [Color.white, Color.red];
        (data.unLockTailBool[2], data.unLockWeaponBool[4], data.rewardNum, hero.dieBool, hero.gameResult) = (false, false, 95, false, true);
        result.OnShow(null);
        // Both tail 2 and weapon 4 are locked here, and the weapon is what gets offered, with its
        // button shown.
        Assert.Equal((2, 4, true), (result.rewardType, result.rewardId, result.getBtn.activeSelf));
        (data.unLockTailBool[2], data.unLockWeaponBool[4], data.rewardNum) = (true, true, 0);

        OffLineDlg away = Furnished<OffLineDlg>();
        data.offLineLv = 5;
        away.OnShow(null);
        // Level 5 earns 50 + 5 * 9 = 95, by the base and step that the upgrade test checks.
        Assert.Equal("95", away.moneyText.text);
        data.offLineLv = 0;
    }

    [Fact]
    public void Tables_and_texts_come_from_sheets()
    {
        var strengths = new SkillDetailedConfig();
        // Dashes separate the numbers within a cell. The second row repeats key 3 and must neither
        // replace nor extend the first.
        strengths.ReSetData(null, [["3", "30-40-20-10", "5-10-12.5-25"], ["3", "1", "1"]]);
        Assert.Equal("30 40 20 10 / 5 10 12.5 25", string.Join(" ", strengths.GetInfo(3).percentList) + " / " + string.Join(" ", strengths.GetInfo(3).skillList));
        var texts = new LanguageConfig();
        // English heads two columns and the key "go" two rows; the first of each counts, so "Walk"
        // and "Run" are never returned. An unknown key gives null.
        texts.ReSetData(["key", "English", "English", "Chinese"], [["go", "Go", "Walk", "走"], ["go", "Run", "", ""]]);
        texts.InitDic();
        Assert.Equal(("Go", "走", null), (texts.GetString("go", Language.English), texts.GetString("go", Language.Chinese), texts.GetString("stop", Language.English)));
    }
}
