namespace ZoraVurEzororu;

/// <summary>A card that lies on the table until it is used.</summary>
public class SkillUI : Component
{
    /// <summary>Of the used card, above soldiers.</summary>
    const int ShownOrder = 10;

    /// <summary>Among the offers, and on the table; without the second the first one lies there, too.</summary>
    public Sprite skillSprite1, skillSprite2;
    public SkillName skillName;

    /// <summary>The part that bobs.</summary>
    public Transform Model;
    [NotStored] public float skillATK;

    static GameObject level => GandryCopy.level;
    static TutorialManager tutorial => TutorialManager.Instance;

    public override void Start()
    {
        Bob();
        if (!TryGetComponent(out CanDragGameObject_Skill drag)) return;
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

    /// <summary>One of a kind flies to the middle before it strikes. Whoever calls this takes the card away.</summary>
    public void UseSkill()
    {
        if (tutorial.isTutorial && tutorial.tutorialState == TutorialManager.TutorialState.UseProp)
        {
            tutorial.tutorialState = TutorialManager.TutorialState.Over;
            tutorial.isTutorial = false;
            UIManager.Instance.HidePanel<TutorialPanel>();
        }
        if (name.Contains("Once", StringComparison.Ordinal)) ShowAndTrigger();
        else TriggerSkill();
    }

    void ShowAndTrigger()
    {
        SkillUI copy = SkillManager.CopyForTable(skillName);
        if (copy == null) return;
        GameObject shown = copy.gameObject;
        DestroyNow(copy);
        DestroyNow(shown.GetComponent<CanDragGameObject>());
        Transform flying = shown.transform;
        flying.SetParent(level.transform, true);
        flying.localPosition = transform.position;
        var picture = shown.GetComponentInChildren<SpriteRenderer>();
        flying.TweenScale(1.3f, 0.4f);
        flying.TweenPosition(Vector3.zero, 0.5f).OnUpdate(() => picture.sortingOrder = ShownOrder);
        // The card itself is gone by then.
        shown.Delay(1, () =>
        {
            Destroy(shown);
            TriggerSkill();
        });
    }

    public void TriggerSkill()
    {
        GameObject template = ZoraVurEzororuEnter.allPrefabs.GetPrefab(skillName + "Skill");
        if (template == null) return;
        var effect = Copy(template, SkillManager.Instance.skillReleasePosTransform.position, Rotation.identity, level.transform).GetComponent<SkillBase>();
        effect.SetATK(skillATK);
        effect.Attack();
    }
}
