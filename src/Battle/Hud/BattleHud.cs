using Ostrel.Base;
using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>
/// The bars, icons and effects over one actor. Changes arrive as differences; what shows moves there by itself, and a
/// second bar behind the hit points follows more slowly, so that one sees what a blow took.
/// </summary>
[ScriptSlots]
public partial class BattleHud : Component
{
    public BattleHudManager manager;

    /// <summary>Null while no actor has this HUD.</summary>
    [NotStored] public BattleHudData data;
    public BattleHudStyle.Direction directionOverride;

    /// <summary>What the bars move to: canvas units, or a share where they are filled.</summary>
    [NotStored] public float hp_size, mp_size, sp_size;

    /// <summary>As displayed.</summary>
    [NotStored] public double hp;
    [NotStored] public float mp, sp;

    /// <summary>Holds the effects, and texts that belong to the actor.</summary>
    public Transform root;

    /// <summary>Behind the bar, the part just lost, the bar.</summary>
    public Image hp_bg, hp_di, hp_bar;
    public Image mp_bg, mp_bar;

    /// <summary>May be missing.</summary>
    public Image sp_bg, sp_bar;
    public Label level;

    /// <summary>Replaces <see cref="level"/> where there is one.</summary>
    public RichLabel levelTextMesh;
    public SpriteSwitcher Race;
    [NotStored] public BattleActorNode actorNode;
    public Camera BattleCamera;
    protected bool isBoss;

    /// <summary>Holds the buff icons when the stage has no row for them.</summary>
    public Transform buffList;

    /// <summary>By role and buff. Null until the first one.</summary>
    [NotStored] public Dictionary<uint, Dictionary<int, (GameObject icon, int count)>> buffs;

    /// <summary>By buff and icon name. Null until the first one.</summary>
    [NotStored] public Dictionary<int, Dictionary<string, (GameObject icon, int count)>> buffsArray;

    /// <summary>Shown while the energy is full.</summary>
    [NotStored] public GameObject effect;
    [NotStored] public GameObject hpWarningEffect;
    bool isHpBlinking;
    public List<GraphicShowType> hpBlinkGraphics = new();

    /// <summary>What blinking graphics looked like before.</summary>
    readonly Dictionary<Graphic, GraphicShowType> hpBlinkDefSetting = new();
    ImageFillHelp spFillHelp;

    /// <summary>A replay leaves these bars as they are.</summary>
    [NotStored] public bool isSkipResetHud;
    Rectangle rect;

    /// <summary>Seconds until a filled bar shows what was lost.</summary>
    public float waitHpShowTime = 0.5f;

    /// <summary>In canvas units, from the actor's anchor.</summary>
    public float offsetY, offsetX;

    /// <summary>The place of the shield among its siblings while it does not overflow.</summary>
    public int spSiblingBottomIndex = 1;

    /// <summary>No task moves the trailing bar of a filled HUD.</summary>
    bool isRefresh = true;
    RunningTask trailing;
    Vector3 actorPosition;
    BattleHudStyle plainStyle;

    BattleHudStyle.Direction direction => directionOverride != BattleHudStyle.Direction.Default ? directionOverride : style.direction;

    /// <summary>Never null.</summary>
    private protected BattleHudStyle style
    {
        get
        {
            if (manager != null && manager.style != null) return manager.style;
            if (plainStyle == null) plainStyle = new();
            return plainStyle;
        }
    }

    public virtual void Init() { }

    /// <summary>Shows the actor's values as they were given, at once.</summary>
    public virtual void ResetHud()
    {
        switch (direction)
        {
            case BattleHudStyle.Direction.Horizontal: ResetHudHorizontal(); break;
            case BattleHudStyle.Direction.Vertical: ResetHudVertical(); break;
            case BattleHudStyle.Direction.Fill: ResetHudFill(); break;
        }
        UpdateLevel(data.level);
        UpdateFaction(data.faction);
        RefreshMpEffect();
        RefreshHpEffect();
    }

    public override void Start()
    {
        var hub = GetComponentInParent<BattleComponentHub>(true);
        if (manager == null && hub != null) manager = hub.hudManager;
        if (manager != null) manager.RegisterHud(this);
        spFillHelp = new ImageFillHelp(sp_bar) { animateSpeed = style.animatSpeed, animateMaxLimit = style.spAnimateMaxLimit };
        rect = transform as Rectangle;
        Init();
        if (BattleCamera == null && hub != null) BattleCamera = hub.battleCamera;
        SetActorTrans();
    }

    // The task that moves the trailing bar ended with the object.
    public override void OnEnable() => isRefresh = true;

    // Late, since timelines and animators move the actors after updates.
    public override void LateUpdate()
    {
        AnimateBars();
        UpdateHudPosition();
    }

    /// <param name="data">Null when the actor leaves.</param>
    public void SetData(BattleHudData data) => this.data = data;
    public bool HasData() => data is not null;
    public void SetIsSkipResetHud(bool skip) => isSkipResetHud = skip;
    public bool GetIsSkipResetHud() => isSkipResetHud;

    // Kept for scripts, which may replace it.
    public void SetActorTrans() { }

    public void UpdateHudPosition()
    {
        if (isBoss || rect == null || BattleCamera == null || actorNode == null || actorNode.card == null) return;
        actorPosition = actorNode.card.GetAnchorPoint(null) + new Vector3(0, manager == null ? 1 : manager.headOffset, 0);
        if (transform.parent is Rectangle parent && parent.ScreenToLocal(BattleCamera.WorldToScreenPoint(actorPosition), BattleCamera, out Vector2 local))
            rect.anchoredPosition = local + new Vector2(offsetX, offsetY);
    }

    public virtual void SetScale(Vector3 scale) => transform.localScale = scale;

    public void SetBarColor(Color color)
    {
        foreach (Graphic graphic in GetComponentsInChildren<Graphic>()) graphic.color = color;
    }

    public void SetAlpha(float alpha)
    {
        foreach (Graphic graphic in GetComponentsInChildren<Graphic>())
        {
            Color color = graphic.color;
            color.a = alpha;
            graphic.color = color;
        }
    }

    public void UpdateLevel(int level)
    {
        string text = level.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (this.level != null) this.level.text = text;
        if (levelTextMesh == null) return;
        levelTextMesh.gameObject.SetActive(true);
        if (this.level != null) this.level.gameObject.SetActive(false);
        levelTextMesh.text = text;
    }

    public void UpdateFaction(string faction)
    {
        if (Race == null) return;
        Race.Switch(faction switch { "duoluo" => 0, "chaoren" => 1, "jixie" => 2, "ziran" => 3, "lvzhe" => 4, "shenming" => 5, _ => 6 });
    }

    public void NotifyDead()
    {
        ClearAllBuff();
        ClearAllBuffArray();
    }

    /// <summary>Drops all that belongs to the battle.</summary>
    public void Clear()
    {
        ClearAllBuff();
        ClearAllBuffArray();
        ClearBlinking();
        Release(ref effect, PoolType.MpEffect);
        Release(ref hpWarningEffect, PoolType.HudEffect);
        isSkipResetHud = false;
    }

    public static double Clamp(double value, double min, double max) => value < min ? min : value > max ? max : value;
    public float MoveTowards(float current, float target, float delta) => MathF.Abs(target - current) <= delta ? target : current + MathF.Sign(target - current) * delta;

    /// <summary>0 where the whole is not known.</summary>
    private protected static float Share(double value, double whole) => whole > 0 ? (float)(value / whole) : 0;
}
