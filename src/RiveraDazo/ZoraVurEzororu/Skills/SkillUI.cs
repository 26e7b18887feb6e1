namespace ZoraVurEzororu;

/// <summary>A card that lies on the table until it is used.</summary>
public class SkillUI : Component
{
    /// <summary>Among the offers, and on the table; without the second the first one lies there, too.</summary>
    public Sprite skillSprite1, skillSprite2;
    public SkillName skillName;

    /// <summary>The part that bobs.</summary>
    public Transform Model;

    /// <summary>Says how a card from the table is used. Copies that only fly have none.</summary>
    public GameObject badge;
    [NotStored] public float skillATK;

    static TutorialManager tutorial => TutorialManager.Instance;

    public override void Start()
    {
        Bob();
        if (!TryGetComponent(out CanDragGameObject_Skill drag)) return;
        badge.SetActive(true);
        drag.onStartDrag += () =>
        {
            Tweens.Stop(Model);
            Model.localPosition = Vector3.zero;
        };
        drag.onEndDrag += Bob;
    }

    void Bob()
    {
        Tweens.Stop(Model);
        Model.TweenLocalPositionAxis(1, Model.localPosition.y + 0.1f, 1).Ease(Ease.Linear).Loop(-1, true);
    }

    public void SetATK(float atk) => skillATK = atk;

    /// <summary>A copy of the card shows the picture for the table.</summary>
    public void ShowOnTable(GameObject copy) => copy.GetComponentInChildren<SpriteRenderer>(true).sprite = skillSprite2 != null ? skillSprite2 : skillSprite1;

    /// <summary>A card from the table flies over the field first. The caller takes this one away.</summary>
    public void UseSkill()
    {
        CardNote.Instance.Hide();
        if (tutorial.isTutorial && tutorial.tutorialState == TutorialManager.TutorialState.UseProp)
        {
            tutorial.tutorialState = TutorialManager.TutorialState.Over;
            tutorial.isTutorial = false;
            UIManager.Instance.HidePanel<TutorialPanel>();
        }
        if (name.Contains("Once")) Fly();
        else TriggerSkill();
    }

    void Fly()
    {
        GameObject copy = Copy(SkillManager.CardOf(skillName, UsableTime.Once), GandryCopy.level.transform);
        ShowOnTable(copy);
        DestroyNow(copy.GetComponent<SkillUI>());
        DestroyNow(copy.GetComponent<CanDragGameObject>());
        copy.transform.localPosition = transform.position;
        var picture = copy.GetComponentInChildren<SpriteRenderer>();
        copy.transform.TweenScale(1.3f, 0.4f);
        copy.transform.TweenPosition(Vector3.zero, 0.5f).OnUpdate(() => picture.sortingOrder = 10);
        // By then this card is gone.
        (SkillName used, float strength) = (skillName, skillATK);
        copy.Delay(1, () =>
        {
            Destroy(copy);
            Trigger(used, strength);
        });
    }

    public void TriggerSkill() => Trigger(skillName, skillATK);

    static void Trigger(SkillName name, float strength)
    {
        GameObject template = ZoraVurEzororuEnter.allPrefabs.GetPrefab(name + "Skill");
        if (template == null) return;
        var effect = Copy(template, SkillManager.Instance.skillReleasePosTransform.position, Rotation.identity, GandryCopy.level.transform).GetComponent<SkillBase>();
        effect.SetATK(strength);
        effect.Attack();
    }
}
