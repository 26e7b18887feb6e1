/*
 * Holds the table of powers and what the player has of each usage: cards on the table, powers that
 * strike by a clock, and lasting ones. All three act through a SkillUI card made by MakeCard,
 * whose UseSkill sets off the effect. ContGetSkill is what SelectivePowerPanel leaves out of its
 * draw. Start must have run before rows are looked up, and GetBoxArea before a card is placed.
 */
namespace ZoraVurEzororu;

/// <summary>The powers that the player owns.</summary>
public class SkillManager : GandryMonoSingleton<SkillManager>
{
    [NotStored] public List<Skill> SkillDatas = new();

    /// <summary>Those that strike again and again, and their clocks.</summary>
    [NotStored] public List<Skill> currentHaveSceneSkillList = new();
    /// <summary>
    /// Runs parallel to currentHaveSceneSkillList: the clock at an index belongs to the power at
    /// that index, so add or remove in both together.
    /// </summary>
    [NotStored] public List<float> currentHaveSceneSkillListTriggerInter = new();

    /// <summary>The places of cards.</summary>
    [NotStored] public List<BoxArea> consumingSkillTableList = new();

    /// <summary>Those whose effect stays.</summary>
    [NotStored] public List<Skill> currentHaveTransferSkillList = new();

    /// <summary>Powers strike from here.</summary>
    public Transform skillReleasePosTransform;

    /// <summary>What is no longer offered.</summary>
    [NotStored] public List<SkillName> ContGetSkill = new();

    /// <summary>
    /// Takes over the list itself, not a copy; CSVManager fills it in its Awake.
    /// </summary>
    public override void Start() => SkillDatas = CSVManager.Instance.SkillConfigList;

    /// <summary>
    /// Needs the current level and its map to exist, and has to be called again when the level is
    /// another one.
    /// </summary>
    public void GetBoxArea() => consumingSkillTableList = [.. GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.tableBoxAreaParent.GetComponentsInChildren<BoxArea>()];

    public IEnumerable<Skill> Rows(SkillName name, UsableTime usage) => SkillDatas.Where(row => row.powerName == name && row.UsableTimes == usage);

    /// <summary>
    /// The first matching row counts; without one the strength is 0.
    /// </summary>
    public float GetATK(SkillName name, UsableTime usage) => Rows(name, usage).FirstOrDefault()?.skillNumber ?? 0;

    /// <summary>The template of a card.</summary>
    public static GameObject CardOf(SkillName name, UsableTime usage) => ZoraVurEzororuEnter.allPrefabs.GetPrefab("UI_" + usage + "_" + name + "Skill");

    SkillUI MakeCard(SkillName name, UsableTime usage)
    {
        var card = Copy(CardOf(name, usage)).GetComponent<SkillUI>();
        // The strength has to be set before the card is used, since UseSkill hands it on to the
        // effect.
        card.SetATK(GetATK(name, usage));
        return card;
    }

    /// <summary>Puts a card on the table. When all places are taken, the first card is used for it.</summary>
    public void AddOneConsumingSkill(SkillName name)
    {
        Transform place = GetANullTable();
        if (place == null)
        {
            UseTheFirstConsumingSkill();
            // Finds a place only because the card used just now was taken off the first one by
            // RemoveAnimal.
            place = GetANullTable();
        }
        SkillUI card = MakeCard(name, UsableTime.Once);
        card.ShowOnTable(card.gameObject);
        card.transform.SetParent(place, false);
        card.transform.localPosition = Vector3.zero;
        card.transform.localScale = Vector3.one;
        place.GetComponent<BoxArea>().AddGameObject(card.GetComponent<CanDragGameObject>());
    }

    /// <summary>
    /// A power already held is not added twice. A name without a Sustained row changes nothing.
    /// </summary>
    public void AddOneSceneSkill(SkillName name)
    {
        if (currentHaveSceneSkillList.Exists(row => row.powerName == name)) return;
        foreach (Skill row in Rows(name, UsableTime.Sustained))
        {
            ContGetSkill.Add(name);
            currentHaveSceneSkillList.Add(row);
            // Starting at 0, the first strike comes after one full interval of battle.
            currentHaveSceneSkillListTriggerInter.Add(0);
        }
    }

    /// <summary>
    /// Applies the effect at once and only one time for each name. Taking one branch of a
    /// profession also ends the offer of the other.
    /// </summary>
    public void AddOneTransferSkill(SkillName name)
    {
        if (currentHaveTransferSkillList.Exists(row => row.powerName == name)) return;
        foreach (Skill row in Rows(name, UsableTime.Perpetual))
        {
            currentHaveTransferSkillList.Add(row);
            // Of the two branches of a profession one is chosen. They stand side by side.
            if (name <= SkillName.Cavalry2Paladin) ContGetSkill.Add((SkillName)((int)name ^ 1));
            ContGetSkill.Add(name);
            // The card exists only to carry strength and effect through UseSkill, so it is hidden
            // and destroyed right after.
            SkillUI card = MakeCard(name, UsableTime.Perpetual);
            card.UseSkill();
            card.gameObject.SetActive(false);
            Destroy(card.gameObject);
        }
    }

    public void UseTheFirstConsumingSkill()
    {
        // Needs at least one place in the list; an empty list throws here.
        BoxArea first = consumingSkillTableList[0];
        if (first.canDragGameObject == null) return;
        first.canDragGameObject.GetComponent<SkillUI>().UseSkill();
        Destroy(first.canDragGameObject.gameObject);
        first.RemoveAnimal();
    }

    public Transform GetANullTable()
    {
        BoxArea free = consumingSkillTableList.Find(table => table.canDragGameObject == null);
        if (free != null) return free.transform;
        Log.Info("没有空桌子");
        return null;
    }

    public BoxArea GetANoNullTable() => consumingSkillTableList.Find(table => table.canDragGameObject != null);

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        // Outside a battle the clocks stand still and keep what they have reached.
        if (game.IsGameOver() || game.gameState != GameState.Battleing) return;
        for (int i = 0; i < currentHaveSceneSkillList.Count; i++)
        {
            currentHaveSceneSkillListTriggerInter[i] += Clock.deltaTime * game.YTimeScale;
            if (currentHaveSceneSkillListTriggerInter[i] < currentHaveSceneSkillList[i].skillTriggerInter) continue;
            // What went beyond the interval is dropped: with 5 seconds, a clock at 5.1 goes back
            // to 0, not 0.1. So a power strikes at most once a frame.
            currentHaveSceneSkillListTriggerInter[i] = 0;
            TriggerSceneSkill(currentHaveSceneSkillList[i]);
        }
    }

    public void TriggerSceneSkill(Skill row)
    {
        SkillUI card = MakeCard(row.powerName, UsableTime.Sustained);
        card.transform.SetParent(transform, false);
        // The card stays unseen; UseSkill is a plain call and works on an inactive object, and the
        // effect is a separate copy placed in the level.
        card.gameObject.SetActive(false);
        card.UseSkill();
        Destroy(card.gameObject);
    }
}
