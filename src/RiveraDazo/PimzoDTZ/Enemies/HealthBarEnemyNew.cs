namespace vuskPimzoDTZEnter;

/// <summary>Floats above an enemy for a while after each hit.</summary>
public class HealthBarEnemyNew : Component
{
    /// <summary>Shrinks in x.</summary>
    public Transform healthBar;

    /// <summary>Seconds that it stays, and that it takes to fade.</summary>
    public float showTime = 1, hideSpeed = 0.5f;
    public SpriteRenderer backgroundImage, barImage;

    [NotStored] public Color oriBGImage, oriBarImage;
    [NotStored] public Transform target;
    [NotStored] public Vector3 offset;

    // Not in Start: the first hit may come before it.
    public override void Awake()
    {
        healthBar.localScale = new Vector3(1, healthBar.localScale.y, healthBar.localScale.z);
        (oriBGImage, oriBarImage) = (backgroundImage.color, barImage.color);
        backgroundImage.color = barImage.color = Color.clear;
    }

    public void Init(Transform target, Vector3 offset) => (this.target, this.offset) = (target, offset);

    public override void Update()
    {
        if (target != null) transform.position = target.position + offset;
    }

    public void UpdateValue(float fraction)
    {
        Tweens.Stop(backgroundImage);
        Tweens.Stop(barImage);
        CancelCalls();
        (backgroundImage.color, barImage.color) = (oriBGImage, oriBarImage);
        healthBar.localScale = new Vector3(MathF.Max(0, fraction), healthBar.localScale.y, 0);
        if (fraction > 0) CallLater(nameof(HideBar), showTime);
        else gameObject.SetActive(false);
    }

    void HideBar()
    {
        backgroundImage.TweenColor(Color.clear, hideSpeed);
        barImage.TweenColor(Color.clear, hideSpeed);
    }
}
