using RiveraDazo.UlvikRezurEr.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik.MonoFunc;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A ball to drop.</summary>
public class RezurErBall : VorqMono
{
    const float Audible = 0.8f, Felt = 1.2f;

    static readonly Color[] colors = [new(1, 0, 0), new(0, 0, 1), new(0, 1, 0), new(1, 0.92156863f, 0.015686275f)];

    [NotStored] public Body2D rig2D;
    public SpriteRenderer sprite;

    /// <summary>Its number. (The field has the name of its type.)</summary>
    public EColor EColor;
    public Color ballColor = Color.white;

    /// <summary>Shows where it would fall while the player holds it.</summary>
    public GameObject indicator;
    public VorqFunc_OnCollideEnter2D ballCollideEnter2D;

    /// <summary>Kept for templates that set it.</summary>
    public bool ballStop;

    /// <summary>It was dropped.</summary>
    [NotStored] public bool beUsed;

    public override void Awake()
    {
        rig2D = GetComponent<Body2D>();
        rig2D.gravityScale = 0;
        indicator.SetActive(false);
        beUsed = false;
    }

    public override void Start() => ballCollideEnter2D.onCollideEnter += _ =>
    {
        float speed = MathF.Abs(rig2D.velocity.y);
        if (speed > Felt) Managers.Feel(HapticType.LightImpact);
        if (speed > Audible) Managers.Play("BallHit");
    };

    /// <param name="eColor">Numbers without a colour keep the template's.</param>
    public void ChangeBallColor(int eColor)
    {
        EColor = (EColor)eColor;
        if (eColor >= 1 && eColor <= colors.Length) ballColor = colors[eColor - 1];
        sprite.color = ballColor;
    }

    public void LaunchBall() => rig2D.gravityScale = 1;

    /// <summary>A ball that waits touches nothing.</summary>
    public void SetTouching(bool touches) { foreach (Collider2D one in GetComponentsInChildren<Collider2D>(true)) one.enabled = touches; }
}
