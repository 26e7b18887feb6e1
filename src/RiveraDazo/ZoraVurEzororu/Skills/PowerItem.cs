/*
 * Shows one offered power and hands it to SkillManager when it is taken. Init fills the card and
 * resets what an earlier choice left behind; Get locks the button, stores the power by its kind
 * and closes the choice after a delay. A power for single use goes through FlyToTable, which adds
 * it only when a copy of its card has reached a table.
 */
namespace ZoraVurEzororu;

/// <summary>One of the powers that are offered.</summary>
public class PowerItem : Component
{
    const int TakeSound = 4, Screens = 5, Rare = 3;

    /// <summary>Seconds until the choice closes; a card has to fly first.</summary>
    const float Leave = 0.6f, LeaveWithCard = 1.2f;

    public Image BG, BG2, powerIcon;
    public Label powerName, seniorText, powerDescription;
    public Button GetBtn;

    /// <summary>Grounds for the three qualities.</summary>
    public List<Sprite> bgIcons = new(), bgIcons2 = new();
    [NotStored] public bool isSelective;
    [NotStored] public Skill _skill;
    public Image selectImage;

    /// <summary>The badge of the highest quality.</summary>
    public GameObject advanced;

    public override void Awake() => GetBtn.onClick.AddListener(Get);

    public override void Start() => seniorText.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.Senior);

    public void Init(Skill skill)
    {
        // A delay left from an earlier choice must be gone before the card is offered again, so it
        // is destroyed at once.
        if (TryGetComponent(out DelayEventHandler pending)) DestroyNow(pending);
        _skill = skill;
        transform.localScale = Vector3.one;
        GetBtn.interactable = true;
        powerName.text = skill.powerShowName;
        powerDescription.text = skill.explained;
        // Levels count from 1 and the lists from 0, so level 3 takes the third ground; both lists
        // need an entry for each level in use.
        BG.sprite = bgIcons[skill.level - 1];
        BG2.sprite = bgIcons2[skill.level - 1];
        powerIcon.sprite = SkillManager.CardOf(skill.powerName, skill.UsableTimes).GetComponent<SkillUI>().skillSprite1;
        isSelective = false;
        selectImage.enabled = false;
        advanced.SetActive(skill.level == Rare);
    }

    public void Get()
    {
        GetBtn.interactable = false;
        isSelective = true;
        transform.PunchScale(Vector3.one * 0.15f, 0.2f);
        selectImage.enabled = true;
        AudioManager.Instance.PlayAudio(transform, TakeSound, 1);
        SkillManager owned = SkillManager.Instance;
        switch (_skill.UsableTimes)
        {
            case UsableTime.Perpetual: owned.AddOneTransferSkill(_skill.powerName); break;
            case UsableTime.Sustained: owned.AddOneSceneSkill(_skill.powerName); break;
            default: FlyToTable(); break;
        }
        // A flying card needs 0.6 seconds and 0.2 more to shrink, so 1.2 leaves time for it to be
        // added before the panel goes.
        gameObject.Delay(_skill.UsableTimes == UsableTime.Once ? LeaveWithCard : Leave, () => UIManager.Instance.HidePanel<SelectivePowerPanel>());
    }

    void FlyToTable()
    {
        SkillManager owned = SkillManager.Instance;
        SkillName name = _skill.powerName;
        GameObject card = Copy(SkillManager.CardOf(name, UsableTime.Once));
        var shown = card.GetComponent<SkillUI>();
        shown.ShowOnTable(card);
        card.transform.SetParent(transform.parent, true);
        card.transform.position = powerIcon.transform.position;
        card.GetComponent<CanDragGameObject>().enabled = false;
        // Goes only after ShowOnTable has used it; from here on the card is a mere picture, and
        // the drag is off too.
        DestroyNow(shown);
        foreach (Transform part in card.GetComponentsInChildren<Transform>(true))
        {
            part.gameObject.layer = Screens;
            Tweens.Stop(part);
        }
        foreach (SpriteRenderer picture in card.GetComponentsInChildren<SpriteRenderer>(true)) picture.sortingOrder = 1;

        Transform table = owned.GetANullTable();
        if (table == null)
        {
            // With every table taken, the first card is used up to make room; a table must be free
            // after that, since its position is read below.
            owned.UseTheFirstConsumingSkill();
            table = owned.GetANullTable();
        }
        GameManager game = GameManager.Instance;
        // The table stands in the world and the card now hangs on the screen, so the goal is
        // converted to the measures of the card's parent.
        Vector2 goal = GandryToolKit.Instance.WorldToGUIPosition(table.position, game.mainCamera, game.uiCamera, (Rectangle)transform.parent);
        card.transform.TweenLocalPosition(goal, 0.6f).Ease(Ease.Linear).OnEnd(() => card.transform.TweenScale(0, 0.2f).OnEnd(() =>
        {
            Destroy(card);
            owned.AddOneConsumingSkill(name);
        }));
    }
}
