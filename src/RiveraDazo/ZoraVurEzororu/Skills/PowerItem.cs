using System.Globalization;

namespace ZoraVurEzororu;

/// <summary>One of the powers that are offered.</summary>
public class PowerItem : Component
{
    const int TakenSound = 4, Best = 3;

    /// <summary>Seconds before the screen goes, without and with a card that flies.</summary>
    const float Wait = 0.6f, WaitForCard = 1.2f;

    public Image BG, BG2, powerIcon;
    public Label powerName, seniorText, powerDescription;
    public Button GetBtn;

    /// <summary>One for each quality.</summary>
    public List<Sprite> bgIcons = new(), bgIcons2 = new();

    /// <summary>This one was taken.</summary>
    [NotStored] public bool isSelective;
    [NotStored] public Skill _skill;
    public Image selectImage;

    /// <summary>The badge of the best ones.</summary>
    public GameObject advanced;

    static SkillManager skills => SkillManager.Instance;

    public override void Awake() => GetBtn.onClick.AddListener(Get);
    public override void Start() => seniorText.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.Senior);

    public void Init(Skill skill)
    {
        if (TryGetComponent(out DelayEventHandler pending)) DestroyNow(pending);
        _skill = skill;
        transform.localScale = Vector3.one;
        GetBtn.interactable = true;
        powerName.text = skill.powerShowName;
        powerDescription.text = skill.powerDescription.Replace("#Value#", $"<color=#00FF2C>{skill.skillNumber.ToString(CultureInfo.InvariantCulture)}</color>", StringComparison.Ordinal);
        BG.sprite = bgIcons[skill.level - 1];
        BG2.sprite = bgIcons2[skill.level - 1];
        GameObject card = SkillManager.Card(skill.UsableTimes, skill.powerName);
        if (card != null) powerIcon.sprite = card.GetComponent<SkillUI>().skillSprite1;
        isSelective = selectImage.enabled = false;
        advanced.SetActive(skill.level == Best);
    }

    public void Get()
    {
        GetBtn.interactable = false;
        isSelective = true;
        transform.PunchScale(Vector3.one * 0.15f, 0.2f);
        selectImage.enabled = true;
        AudioManager.Instance.PlayAudio(transform, TakenSound, 1);
        switch (_skill.UsableTimes)
        {
            case UsableTime.Perpetual: skills.AddOneTransferSkill(_skill.powerName); break;
            case UsableTime.Sustained: skills.AddOneSceneSkill(_skill.powerName); break;
            default: SendCard(_skill.powerName); break;
        }
        this.Delay(_skill.UsableTimes == UsableTime.Once ? WaitForCard : Wait, () => UIManager.Instance.HidePanel<SelectivePowerPanel>());
    }

    /// <summary>Flies to its place on the table, where the real one then lies.</summary>
    void SendCard(SkillName name)
    {
        SkillUI copy = SkillManager.CopyForTable(name);
        if (copy == null) return;
        GameObject shown = copy.gameObject;
        DestroyNow(copy);
        shown.GetComponent<CanDragGameObject>().enabled = false;
        Transform card = shown.transform;
        card.SetParent(transform.parent, true);
        card.position = powerIcon.transform.position;
        foreach (Transform part in shown.GetComponentsInChildren<Transform>(true))
        {
            part.gameObject.layer = gameObject.layer;
            Tweens.Stop(part);
        }
        foreach (SpriteRenderer picture in shown.GetComponentsInChildren<SpriteRenderer>(true)) picture.sortingOrder = 1;

        Transform table = skills.GetANullTable();
        if (table == null)
        {
            skills.UseTheFirstConsumingSkill();
            table = skills.GetANullTable();
        }
        GameManager game = GameManager.Instance;
        Vector2 goal = table == null ? Vector2.zero : GandryToolKit.Instance.WorldToGUIPosition(table.position, game.mainCamera, game.uiCamera, (Rectangle)transform.parent);
        card.TweenLocalPosition(goal, 0.6f).Ease(Ease.Linear).OnEnd(() => card.TweenScale(0, 0.2f).OnEnd(() =>
        {
            Destroy(shown);
            skills.AddOneConsumingSkill(name);
        }));
    }
}
