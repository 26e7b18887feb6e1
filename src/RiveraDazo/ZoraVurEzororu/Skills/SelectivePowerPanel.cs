using System.Globalization;

namespace ZoraVurEzororu;

/// <summary>After a wave: choose one of three powers.</summary>
public class SelectivePowerPanel : SelectivePowerPanelProperty
{
    /// <summary>The offers wait here, and leave to here.</summary>
    const float AsideX = -1000;
    const int Qualities = 3;

    [NotStored] public PowerItem[] _powerItems;

    /// <summary>Kept: nothing reads it.</summary>
    [NotStored] public bool isProfessionalDisplay;

    static GameManager game => GameManager.Instance;
    static SkillManager skills => SkillManager.Instance;
    static TutorialManager tutorial => TutorialManager.Instance;
    static int level => ZoraVurEzororuEnter.Instance.levelId;
    static bool teachesCards => tutorial.isTutorial && tutorial.tutorialState == TutorialManager.TutorialState.GiveOnceProp;

    public override void Awake()
    {
        base.Awake();
        _powerItems = Power_Rec.GetComponentsInChildren<PowerItem>(true);
    }

    public override void Start()
    {
        TitleText_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.ChoosePower);
        TitleText2_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.ChooseANewPower);
        // After the offer's own answer.
        foreach (PowerItem item in _powerItems) item.GetBtn.onClick.AddListener(PowerItemClick);
    }

    public override void Show()
    {
        base.Show();
        isProfessionalDisplay = false;
        ProfessionalDisplayOfSoldiers_Rec.gameObject.SetActive(false);
        List<Skill> offered = Offers();
        foreach ((int i, PowerItem item) in _powerItems.Index())
        {
            item.gameObject.SetActive(i < offered.Count);
            if (i >= offered.Count) continue;
            var place = (Rectangle)item.transform;
            place.anchoredPosition = new Vector2(AsideX, place.anchoredPosition.y);
            place.TweenAnchoredPosition(new Vector2(0, place.anchoredPosition.y), 0.2f);
            item.Init(offered[i]);
        }
        // Everything is taken: the battle goes on.
        if (offered.Count == 0) UIManager.Instance.HidePanel<SelectivePowerPanel>();
    }

    /// <summary>Different ones, as many as there are.</summary>
    List<Skill> Offers()
    {
        var offered = new List<Skill>();
        int most = Math.Min(_powerItems.Length, Drawn().Distinct().Count());
        while (offered.Count < most)
            if (GetRandomSkill() is var drawn && !offered.Contains(drawn)) offered.Add(drawn);
        if (Introduced() is not { } name || GetSkill(name) is not { } introduced) return offered;
        if (offered.Count == _powerItems.Length) offered.RemoveAt(offered.Count - 1);
        offered.Add(introduced);
        return offered;
    }

    /// <summary>A level that introduces a profession offers its branches, whatever was taken.</summary>
    static SkillName? Introduced()
    {
        int branch = EnemyManager.Instance.currentWave - 2;
        if (branch is not (0 or 1)) return null;
        SkillName? first = level == game.professionIntroduce1Level ? SkillName.Infantry2Warrior
            : level == game.professionIntroduce2Level ? SkillName.Archer2Artillery
            : level == game.professionIntroduce3Level ? SkillName.ShieldSoldier2HealingShield
            : level == game.professionIntroduce4Level ? SkillName.Cavalry2BigSnowDragoon
            : level == game.professionIntroduce5Level ? SkillName.Mage2HammerMage
            : null;
        return first + branch;
    }

    /// <summary>What can be drawn, by quality, each as often as its quality weighs.</summary>
    static IEnumerable<Skill> Drawn() => Groups().Where(group => group.weight > 0).SelectMany(group => group.rows);

    static IEnumerable<(int weight, List<Skill> rows)> Groups()
    {
        int[] weights = [.. CSVManager.Instance.levelConfig.PrizeQuality.Split('_').Select(weight => int.Parse(weight, CultureInfo.InvariantCulture))];
        List<Skill> candidates = skills.SkillDatas.FindAll(row => level >= row.UnlockLevel && !skills.ContGetSkill.Contains(row.powerName) && (!teachesCards || row.UsableTimes == UsableTime.Once));
        return Enumerable.Range(1, Qualities).Select(quality => (weights[quality - 1], candidates.FindAll(row => row.level == quality))).Where(group => group.Item2.Count > 0);
    }

    /// <returns>Null when nothing is left.</returns>
    public Skill GetRandomSkill()
    {
        List<List<Skill>> draw = [.. Groups().SelectMany(group => Enumerable.Repeat(group.rows, group.weight))];
        if (draw.Count == 0) return null;
        List<Skill> rows = draw[Chance.Range(0, draw.Count)];
        return rows[Chance.Range(0, rows.Count)];
    }

    public Skill GetSkill(SkillName name)
    {
        Skill found = skills.SkillDatas.Find(row => row.powerName == name);
        if (found is null) Log.Error("没有这个技能");
        return found;
    }

    /// <summary>What was not taken goes.</summary>
    public void PowerItemClick()
    {
        foreach (PowerItem item in _powerItems)
            if (!item.isSelective) item.transform.TweenScale(0, 0.05f);
            else if (ZoraVurEzororuEnter.allPrefabs.GetPrefab(item._skill.powerName + "Skill") is var effect && effect != null && effect.TryGetComponent(out TransferSkill change)) ShowChange(change);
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

    static string NameOf(Profession profession) => CSVManager.Instance.barrackseConfigList.Find(row => row.Profession == profession)?.ShowName;

    public override void Hide()
    {
        foreach (PowerItem item in _powerItems)
        {
            var place = (Rectangle)item.transform;
            place.TweenAnchoredPosition(new Vector2(AsideX, place.anchoredPosition.y), 0.3f).OnEnd(Leave);
        }
    }

    /// <summary>Comes once for each offer; only the first one finds the screen still there.</summary>
    void Leave()
    {
        if (isShowing)
        {
            game.ChangeState(GameState.Buy);
            ReadyPanel ready = UIManager.Instance.panelsDic.TryGetValue(nameof(ReadyPanel), out YBasePanel panel) ? (ReadyPanel)panel : null;
            void GoOn()
            {
                if (ready != null) ready.AutoStartGameDelay(3);
            }
            if (!EnemyManager.Instance.UnlockAreaIfCan(GoOn)) GoOn();
        }
        ProfessionalDisplayOfSoldiers_Rec.GetComponent<ProfessionalDisplayOfSoldiers>().CloseDisplay();
        base.Hide();
        if (teachesCards) tutorial.tutorialState = TutorialManager.TutorialState.UseProp;
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        switch ((GandryToolKit.DeviceDPIType)dpiType)
        {
            case GandryToolKit.DeviceDPIType.iPad:
                Power_Rec.localScale = Vector3.one * 0.75f;
                Power_Rec.anchoredPosition = new Vector2(0, -107);
                ProfessionalDisplayOfSoldiers_Rec.anchoredPosition = new Vector2(0, -159);
                break;
            case GandryToolKit.DeviceDPIType.Normal or GandryToolKit.DeviceDPIType.AndroidNarrow or GandryToolKit.DeviceDPIType.iPhoneX or GandryToolKit.DeviceDPIType.SuperNarrow: break;
            default: throw new ArgumentOutOfRangeException(nameof(dpiType));
        }
    }
}
