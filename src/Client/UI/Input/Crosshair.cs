namespace Ostrel.UI;

/// <summary>An aiming mark. Its arms spread with the weapon's spread and with each shot, and fade in and out.</summary>
[ScriptSlots]
public partial class Crosshair : Component
{
    public static Crosshair Instance;

    /// <summary>The mark between the arms.</summary>
    public Image middleImage;

    /// <summary>The fastest that the arms come back after shots.</summary>
    public float maxSpace = 50;
    public Vector2 pivot;
    public float spaceMultiplierPerShot = 0.2f, spaceDecreaseSpeedMultiplier = 0.3f;
    public float fadeInSpeed = 0.5f, fadeOutSpeed = 0.5f, maxFadeInAlpha = 1;

    // Kept for scripts; the crosshair does not use them.
    public float crosshairScaleWidth = 15, crosshairScaleHeight = 4;

    /// <summary>From the middle to the arms at zero spread.</summary>
    public float crosshairStartSpace = 5;
    [NotStored] public float targetCrosshairStartSpace;

    /// <summary>Pixels a degree of the main camera's view.</summary>
    [NotStored] public float immutedSpaceMultiplier = 1;

    /// <summary>One arm.</summary>
    public Sprite m_CrosshairSprite;
    public int m_CrosshairCount = 4;
    public bool isPistol;

    /// <summary>How fast the arms follow the weapon's spread.</summary>
    public float crossHairChangeRate = 10;

    [Stored] float m_GunRecoverSpeed = 0.5f;
    [Stored] float m_ImmutedSpread = 0.5f;
    [NotStored] public List<Image> images = new();

    float m_AlphaTarget, m_Alpha, m_AdditionalFireSpace, m_NowSpead;
    bool m_bEnabled;

    public override void Awake()
    {
        Instance = this;
        images = new();
        if (m_CrosshairCount <= 1) m_AdditionalFireSpace = 0;
        m_Alpha = 0;
        m_bEnabled = false;
        targetCrosshairStartSpace = crosshairStartSpace;
        SetAlphaColor(0);
    }

    public override void Update()
    {
        Camera camera = Camera.main;
        if (camera != null && camera.fieldOfView > 0) immutedSpaceMultiplier = Screen.height / camera.fieldOfView;
        if (m_CrosshairSprite == null || !m_bEnabled)
        {
            SetAlphaColor(0);
            return;
        }
        if (m_Alpha < 0.01f && m_AlphaTarget == 0)
        {
            m_bEnabled = false;
            return;
        }
        float step = Clock.deltaTime;
        m_NowSpead = Maths.Lerp(m_NowSpead, m_ImmutedSpread, crossHairChangeRate * step);
        m_Alpha = Maths.Lerp(m_Alpha, m_AlphaTarget, (m_AlphaTarget > 0.5f ? fadeInSpeed : fadeOutSpeed) * step);
        m_AdditionalFireSpace = Maths.Lerp(m_AdditionalFireSpace, 0, step * MathF.Min(maxSpace, m_GunRecoverSpeed * spaceDecreaseSpeedMultiplier));
        SetAlphaColor(m_Alpha > maxFadeInAlpha ? maxFadeInAlpha : m_Alpha > 0.99f ? 1 : m_Alpha);
        SetPosOfAllImages();
    }

    public void Show()
    {
        m_bEnabled = true;
        m_AlphaTarget = 1;
    }

    /// <summary>Vanishes at once; the next show fades in from the opacity that it had.</summary>
    public void Hide()
    {
        m_bEnabled = false;
        m_AdditionalFireSpace = 0;
        m_AlphaTarget = 0;
    }

    public void OnWeaponAim()
    {
        Show();
        m_AdditionalFireSpace = 0;
    }

    public void OnWeaponFire()
    {
        if (m_CrosshairCount > 1) m_AdditionalFireSpace += spaceMultiplierPerShot * 0.5f;
        else m_AdditionalFireSpace = 0;
    }

    public void SpreadChange(float spread) => m_ImmutedSpread = spread;
}
