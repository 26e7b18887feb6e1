using System.Collections;

namespace Ostrel.Battle;

/// <summary>The banner with a skill's name. It can follow its caster, and fades by a curve.</summary>
[ScriptSlots]
public class BattleSkillName : Component
{
    public delegate void OnFinishedCallback(uint casterID);

    /// <summary>Takes the name, too, but does not show.</summary>
    public Label text_Name;
    public RichLabel text_NameTmp;
    public Image img_Background;
    public Outline outline_Name;
    public Ostrel.UI.Gradient gradient_Name;
    public CanvasGroup bg_Alpha;

    // Kept for scripts; the banner itself does not read them.
    public Vector3 StartRote, startPos, endPos;
    public bool openFollow;

    /// <summary>Canvas units from the caster's place.</summary>
    public Vector3 followCardOffsetPos;
    public bool openAnim;
    public Animator animator;
    Canvas canvasParent;
    Role targetRole;
    Rectangle rt;

    /// <summary>Seconds.</summary>
    public float showDuring;

    /// <summary>Kept for scripts.</summary>
    public Curve moveCurve = new();

    /// <summary>Over the whole time from 0 to 1.</summary>
    public Curve alphaCurve = new();
    public OnFinishedCallback onFinished;
    uint casterID;
    bool shows;

    /// <summary>Counts how often this instance was shown.</summary>
    int use;

    public override void Awake()
    {
        text_Name.gameObject.SetActive(false);
        text_NameTmp.gameObject.SetActive(true);
    }

    public void Init(SkillNameInfo info, OnFinishedCallback callback, Role role)
    {
        text_Name.text = text_NameTmp.text = info.name;
        img_Background.gameObject.SetActive(info.background != null);
        if (info.background != null) img_Background.sprite = info.background;
        outline_Name.color = text_NameTmp.outlineColor = info.outlineColor;
        (gradient_Name.TopColor, gradient_Name.BottomColor) = (info.upColor, info.downColor);
        text_NameTmp.cornerColors = true;
        // Kept: the lower colour shows in the plain text only.
        text_NameTmp.SetCornerColors(info.upColor, info.upColor, info.upColor, info.upColor);
        rt = transform as Rectangle;
        if (rt != null)
        {
            (rt.localPosition, rt.localRotation, rt.localScale) = (Vector3.zero, Rotation.identity, Vector3.one);
            rt.Stretch();
        }
        targetRole = role;
        canvasParent = null; // A pooled banner can come to another stage.
        FollowTarget();
        (onFinished, casterID) = (callback, info.casterID);
        if (!gameObject.activeInHierarchy) return;
        shows = true;
        use++;
        StartTask(Play());
    }

    public void FollowTarget()
    {
        if (openAnim && animator != null) animator.enabled = true;
        if (canvasParent == null && transform.parent != null) canvasParent = transform.parent.GetComponentInParent<Canvas>();
        if (!openFollow || rt == null || targetRole is null || targetRole.roleGO == null || canvasParent == null || canvasParent.worldCamera == null) return;
        Camera camera = canvasParent.worldCamera;
        Vector2 screen = camera.WorldToScreenPoint(targetRole.roleGO.transform.position);
        if (((Rectangle)rt.parent).ScreenToLocal(screen, camera, out Vector2 local)) rt.anchoredPosition = local + (Vector2)followCardOffsetPos;
    }

    public IEnumerator Play()
    {
        for (float t = 0; t <= showDuring;)
        {
            t += Clock.deltaTime;
            FollowTarget();
            bg_Alpha.alpha = alphaCurve.Evaluate(showDuring > 0 ? Math.Clamp(t / showDuring, 0, 1) : 1);
            yield return null;
        }
        Finish();
    }

    void Finish()
    {
        if (!shows) return;
        shows = false;
        onFinished?.Invoke(casterID);
    }

    /// <summary>Switched off in the middle, as the bars of a caster that falls, it ends: the stage would stay dark.</summary>
    public override void OnDisable()
    {
        if (!shows) return;
        // Not at once: objects must not go elsewhere while they are being switched off.
        int ended = use;
        Dispatcher.Post(() => { if (this != null && use == ended) Finish(); });
    }

    public void Reset()
    {
        shows = false;
        text_Name.text = text_NameTmp.text = "";
        bg_Alpha.alpha = 0;
        StopTasks();
    }
}
