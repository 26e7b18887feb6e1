namespace ZoraVurEzororu;

/// <summary>The powers that the player owns.</summary>
public class SkillManager : GandryMonoSingleton<SkillManager>
{
    /// <summary>The first ones are what a profession can become, two of each.</summary>
    const SkillName LastTransfer = SkillName.Cavalry2Paladin;

    [NotStored] public List<Skill> SkillDatas = new();

    /// <summary>Those that strike again and again, and their clocks.</summary>
    [NotStored] public List<Skill> currentHaveSceneSkillList = new();
    [NotStored] public List<float> currentHaveSceneSkillListTriggerInter = new();

    /// <summary>The places of cards.</summary>
    [NotStored] public List<BoxArea> consumingSkillTableList = new();

    /// <summary>Those whose effect stays.</summary>
    [NotStored] public List<Skill> currentHaveTransferSkillList = new();

    /// <summary>Powers strike from here.</summary>
    public Transform skillReleasePosTransform;

    /// <summary>What is no longer offered.</summary>
    [NotStored] public List<SkillName> ContGetSkill = new();

    static GameManager game => GameManager.Instance;

    public override void Start() => SkillDatas = CSVManager.Instance.SkillConfigList;

    public void GetBoxArea() => consumingSkillTableList = [.. GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.tableBoxAreaParent.GetComponentsInChildren<BoxArea>()];

    public float GetATK(SkillName name, UsableTime usage) => Rows(name, usage).FirstOrDefault()?.skillNumber ?? 0;

    IEnumerable<Skill> Rows(SkillName name, UsableTime usage) => SkillDatas.Where(row => row.powerName == name && row.UsableTimes == usage);

    /// <summary>The template of a card.</summary>
    public static GameObject Card(UsableTime usage, SkillName name) => ZoraVurEzororuEnter.allPrefabs.GetPrefab($"UI_{usage}_{name}Skill");

    /// <summary>A card as it lies on the table; null without a template.</summary>
    public static SkillUI CopyForTable(SkillName name)
    {
        GameObject template = Card(UsableTime.Once, name);
        if (template == null) return null;
        var card = Copy(template).GetComponent<SkillUI>();
        card.GetComponentInChildren<SpriteRenderer>().sprite = card.skillSprite2 != null ? card.skillSprite2 : card.skillSprite1;
        return card;
    }

    public void AddOneConsumingSkill(SkillName name)
    {
        if (GetANullTable() == null) UseTheFirstConsumingSkill();
        BoxArea table = FreeTable();
        if (table == null) return;
        SkillUI card = CopyForTable(name);
        if (card == null) return;
        card.SetATK(GetATK(name, UsableTime.Once));
        card.transform.SetParent(table.transform, false);
        card.transform.localPosition = Vector3.zero;
        card.transform.localScale = Vector3.one;
        table.AddGameObject(card.GetComponent<CanDragGameObject>());
    }

    public void AddOneSceneSkill(SkillName name)
    {
        if (currentHaveSceneSkillList.Exists(row => row.powerName == name)) return;
        foreach (Skill row in Rows(name, UsableTime.Sustained))
        {
            ContGetSkill.Add(name);
            currentHaveSceneSkillList.Add(row);
            currentHaveSceneSkillListTriggerInter.Add(0);
        }
    }

    public void AddOneTransferSkill(SkillName name)
    {
        if (currentHaveTransferSkillList.Exists(row => row.powerName == name)) return;
        foreach (Skill row in Rows(name, UsableTime.Perpetual))
        {
            currentHaveTransferSkillList.Add(row);
            // Soldiers take one of two ways: the other one is closed.
            if (name <= LastTransfer) ContGetSkill.Add((SkillName)((int)name ^ 1));
            ContGetSkill.Add(name);
            Fire(name, UsableTime.Perpetual, null);
        }
    }

    /// <summary>By a card that is gone at once.</summary>
    void Fire(SkillName name, UsableTime usage, Transform parent)
    {
        GameObject template = Card(usage, name);
        if (template == null) return;
        var card = Copy(template, parent).GetComponent<SkillUI>();
        card.gameObject.SetActive(false);
        card.SetATK(GetATK(name, usage));
        card.UseSkill();
        Destroy(card.gameObject);
    }

    public void UseTheFirstConsumingSkill()
    {
        if (consumingSkillTableList.Count == 0 || consumingSkillTableList[0].canDragGameObject == null) return;
        BoxArea table = consumingSkillTableList[0];
        table.canDragGameObject.GetComponent<SkillUI>().UseSkill();
        Destroy(table.canDragGameObject.gameObject);
        table.RemoveAnimal();
    }

    BoxArea FreeTable() => consumingSkillTableList.Find(table => table.canDragGameObject == null);

    public Transform GetANullTable()
    {
        BoxArea free = FreeTable();
        if (free != null) return free.transform;
        Log.Info("没有空桌子");
        return null;
    }

    public BoxArea GetANoNullTable() => consumingSkillTableList.Find(table => table.canDragGameObject != null);

    public override void Update()
    {
        if (game.IsGameOver() || game.gameState != GameState.Battleing) return;
        for (int i = 0; i < currentHaveSceneSkillList.Count; i++)
        {
            currentHaveSceneSkillListTriggerInter[i] += Clock.deltaTime * game.YTimeScale;
            if (currentHaveSceneSkillListTriggerInter[i] < currentHaveSceneSkillList[i].skillTriggerInter) continue;
            currentHaveSceneSkillListTriggerInter[i] = 0;
            TriggerSceneSkill(currentHaveSceneSkillList[i]);
        }
    }

    public void TriggerSceneSkill(Skill row) => Fire(row.powerName, UsableTime.Sustained, transform);
}
