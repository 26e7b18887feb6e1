/*
 * Offers up to one power per PowerItem under Power_Rec and then leads on to the buying state. Show
 * fills the cards through Introduced or GetNewSkill and slides them in. A click shrinks the cards
 * that were not chosen and, for a TransferSkill, shows who becomes what. Hide slides the active
 * cards out, and the end of each slide calls GoOn, which changes the game state, starts the
 * countdown and closes the panel. What may be offered depends on the level, the tutorial state and
 * SkillManager's list ContGetSkill.
 */
using System.Globalization;

namespace ZoraVurEzororu;

/// <summary>After a wave: choose one of three powers.</summary>
public class SelectivePowerPanel : SelectivePowerPanelProperty
{
    const float AsideX = -1000;

    [NotStored] public PowerItem[] _powerItems;

    /// <summary>Kept: nothing reads it.</summary>
    [NotStored] public bool isProfessionalDisplay;

    static int level => ZoraVurEzororuEnter.Instance.levelId;
    static SkillManager owned => SkillManager.Instance;
    static TutorialManager tutorial => TutorialManager.Instance;

    public override void Awake()
    {
        base.Awake();
        // Cards that are inactive are taken as well, so one that starts hidden can still be filled
        // by Show.
        _powerItems = Power_Rec.GetComponentsInChildren<PowerItem>(true);
    }

    public override void Start()
    {
        TitleText_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.ChoosePower);
        TitleText2_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.ChooseANewPower);
        foreach (PowerItem item in _powerItems) item.GetBtn.onClick.AddListener(PowerItemClick);
    }

    public override void Show()
    {
        base.Show();
        isProfessionalDisplay = false;
        ProfessionalDisplayOfSoldiers_Rec.gameObject.SetActive(false);
        List<Skill> offered = [];
        foreach (PowerItem item in _powerItems)
        {
            // The place is the number of offers so far, not the index of the card: with three
            // cards, Introduced can answer only once two powers have been offered.
            Skill drawn = Introduced(offered.Count) ?? GetNewSkill(offered);
            item.gameObject.SetActive(drawn is not null);
            if (drawn is null) continue;
            offered.Add(drawn);
            item.Init(drawn);
            Slide(item, AsideX, 0, 0.2f, null);
        }
        // Without a card there is no click to wait for, so the panel moves on by itself.
        if (offered.Count == 0) GoOn();
    }

    static void Slide(PowerItem item, float from, float to, float seconds, Action then)
    {
        // Only x moves; the height that the card has in the layout is kept.
        var place = (Rectangle)item.transform;
        place.anchoredPosition = new Vector2(from, place.anchoredPosition.y);
        place.TweenAnchoredPositionAxis(0, to, seconds).OnEnd(then);
    }

    /// <summary>A level that brings a profession offers its branches, one after the other, in the last place.</summary>
    Skill Introduced(int place)
    {
        if (place != _powerItems.Length - 1) return null;
        GameManager game = GameManager.Instance;
        SkillName? first = level == game.professionIntroduce1Level ? SkillName.Infantry2Warrior
            : level == game.professionIntroduce2Level ? SkillName.Archer2Artillery
            : level == game.professionIntroduce3Level ? SkillName.ShieldSoldier2HealingShield
            : level == game.professionIntroduce4Level ? SkillName.Cavalry2BigSnowDragoon
            : level == game.professionIntroduce5Level ? SkillName.Mage2HammerMage : null;
        // A currentWave of 2 gives branch 0 and 3 gives branch 1; any other wave leaves the place
        // to the draw.
        int branch = EnemyManager.Instance.currentWave - 2;
        // Adding the branch to the enum value gives its neighbour: Infantry2Warrior + 1 is
        // Infantry2Juggernaut. This rests on the order in SkillName, and it passes by the filters
        // and weights of Drawable.
        return first is { } name && branch is 0 or 1 ? GetSkill(name + branch) : null;
    }

    /// <summary>By quality: what may be offered now, each quality as often as the level says.</summary>
    static List<(Skill[] group, int weight)> Drawable()
    {
        bool onlyCards = tutorial.isTutorial && tutorial.tutorialState == TutorialManager.TutorialState.GiveOnceProp;
        // The place in the text is the quality less one: in "6_3_1" quality 1 weighs 6 and quality
        // 3 weighs 1. Qualities with no row left or with weight 0 drop out of the result.
        string[] weights = CSVManager.Instance.levelConfig.PrizeQuality.Split('_');
        return [.. weights.Select((weight, i) => (
            owned.SkillDatas.Where(row => row.level == i + 1 && level >= row.UnlockLevel && !owned.ContGetSkill.Contains(row.powerName) && (!onlyCards || row.UsableTimes == UsableTime.Once)).ToArray(),
            int.Parse(weight, CultureInfo.InvariantCulture))).Where(one => one.Item1.Length > 0 && one.Item2 > 0)];
    }

    /// <summary>First a quality is drawn, then a power of it; null when there is none.</summary>
    public Skill GetRandomSkill()
    {
        // Each group puts its index in as often as it weighs: 6, 3 and 1 make ten tickets. If
        // quality 2 has dropped out, seven remain, and index 1 then means quality 3.
        int[] tickets = [.. Drawable().SelectMany((one, i) => Enumerable.Repeat(i, one.weight))];
        if (tickets.Length == 0) return null;
        // The index fits only while this second call of Drawable gives the same groups as the
        // first, so nothing may change the owned powers or the tutorial state in between.
        Skill[] group = Drawable()[tickets[Chance.Range(0, tickets.Length)]].group;
        return group[Chance.Range(0, group.Length)];
    }

    /// <summary>One that is not among the offers yet; null when all are.</summary>
    Skill GetNewSkill(List<Skill> offered)
    {
        // The loop below draws until it meets a power not offered yet. Without this check it would
        // never end once all drawable rows are on offer.
        if (!Drawable().Exists(one => one.group.Except(offered).Any())) return null;
        Skill drawn;
        do drawn = GetRandomSkill();
        while (offered.Contains(drawn));
        return drawn;
    }

    public Skill GetSkill(SkillName name)
    {
        // The first row of that name counts, whatever its usage. On null, Show falls back to a
        // random draw.
        Skill found = owned.SkillDatas.Find(row => row.powerName == name);
        if (found is null) Log.Error("没有这个技能");
        return found;
    }

    /// <summary>What was not chosen goes, and can no longer be taken.</summary>
    public void PowerItemClick()
    {
        // The chosen card must have isSelective set before this runs, or it shrinks with the
        // others.
        foreach (PowerItem item in _powerItems)
            if (!item.isSelective)
            {
                item.GetBtn.interactable = false;
                item.transform.TweenScale(0, 0.05f);
            }
            else if (ZoraVurEzororuEnter.allPrefabs.GetPrefab(item._skill.powerName + "Skill").TryGetComponent(out TransferSkill change)) ShowChange(change);
    }

    /// <summary>Who becomes what, for the moment that is left.</summary>
    void ShowChange(TransferSkill change)
    {
        ProfessionalDisplayOfSoldiers_Rec.gameObject.SetActive(true);
        var display = ProfessionalDisplayOfSoldiers_Rec.GetComponent<ProfessionalDisplayOfSoldiers>();
        display.Display(change.formerProfession, change.toProfession);
        // Its own names are in one language.
        display.oldProfessionNameText.text = NameOf(change.formerProfession);
        display.newProfessionNameText.text = NameOf(change.toProfession);
    }

    /// <summary>
    /// Null when the table has no row for the profession.
    /// </summary>
    static string NameOf(Profession profession) => CSVManager.Instance.barrackseConfigList.Find(row => row.Profession == profession)?.ShowName;

    public override void Hide()
    {
        // Cards that were shrunk are still active, so they slide too, and GoOn runs once for each
        // of them.
        foreach (PowerItem item in _powerItems)
            if (item.gameObject.activeSelf) Slide(item, ((Rectangle)item.transform).anchoredPosition.x, AsideX, 0.3f, GoOn);
    }

    void GoOn()
    {
        // With several cards GoOn is called several times; this check ties the change of state and
        // the countdown to a call made while the panel still shows.
        if (isShowing)
        {
            GameManager.Instance.ChangeState(GameState.Buy);
            UIManager.Instance.panelsDic.TryGetValue(nameof(ReadyPanel), out YBasePanel panel);
            void StartNext()
            {
                if (panel != null) ((ReadyPanel)panel).AutoStartGameDelay(3);
            }
            // On true, StartNext is left to the callback; on false it is called here, so that the
            // countdown begins either way.
            if (!EnemyManager.Instance.UnlockAreaIfCan(StartNext)) StartNext();
        }
        ProfessionalDisplayOfSoldiers_Rec.GetComponent<ProfessionalDisplayOfSoldiers>().CloseDisplay();
        base.Hide();
        // Comes after the offers were drawn, since Drawable limits them to cards while the state
        // is GiveOnceProp. SkillUI ends the tutorial when a power is used in the state UseProp.
        if (tutorial.isTutorial && tutorial.tutorialState == TutorialManager.TutorialState.GiveOnceProp) tutorial.tutorialState = TutorialManager.TutorialState.UseProp;
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        if (!IsTablet(dpiType)) return;
        Power_Rec.localScale = Vector3.one * 0.75f;
        Power_Rec.anchoredPosition = new Vector2(0, -107);
        ProfessionalDisplayOfSoldiers_Rec.anchoredPosition = new Vector2(0, -159);
    }
}
