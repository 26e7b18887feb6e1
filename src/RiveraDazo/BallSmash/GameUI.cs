namespace BallSmash;

/// <summary>The way down, and the fire.</summary>
public class GameUI : Component
{
    /// <summary>Its children take the ball's colour.</summary>
    public Transform m_core;

    /// <summary>This level and the next.</summary>
    public Label m_txtNumL, m_txtNumR;

    public Image m_imgBar;
    public Label m_txtScore;
    public GameObject m_objWarning, m_circleBar;
    public Image m_imgCircleBar;

    /// <summary>Where the fire bar is heading.</summary>
    [NotStored] public float m_targetCircleAmount;

    /// <summary>In the last level, in place of the next one's number.</summary>
    public GameObject flag;

    public int lastLevel;

    public override void Start() => ShowFireBar(false, Color.white);

    public override void FixedUpdate() => m_imgCircleBar.fillAmount = (m_imgCircleBar.fillAmount + m_targetCircleAmount) / 2;

    /// <param name="progress">Broken layers, as a share of all.</param>
    /// <param name="unused">Not read.</param>
    public void UpdateUI(float progress, float unused)
    {
        int level = BallSmashLevelEnter.Ins.levelId;
        m_txtNumL.text = level.ToString();
        m_txtNumR.text = (level + 1).ToString();
        m_txtNumR.enabled = level != lastLevel;
        flag.SetActive(level == lastLevel);
        m_imgBar.fillAmount = progress;
    }

    public void ShowFireBar(bool show, Color color)
    {
        if (m_circleBar.activeSelf != show)
        {
            m_circleBar.SetActive(show);
            m_imgCircleBar.fillAmount = m_targetCircleAmount = 0;
        }
        m_imgCircleBar.color = new Color(color.r, color.g, color.b, 0.85f);
    }

    public void UpdateFireBar(float amount) => m_targetCircleAmount = amount;

    public void ShowWarningFire(bool show)
    {
        if (m_objWarning.activeSelf != show) m_objWarning.SetActive(show);
    }

    public void SetColor(Color c)
    {
        foreach (Transform child in m_core)
            if (child.TryGetComponent(out Image image)) image.color = new Color(c.r, c.g, c.b, image.color.a);
    }

    public void SetScoreColor(bool bold, Color c)
    {
        FontStyle style = bold ? FontStyle.Bold : FontStyle.Normal;
        if (m_txtScore.color != c) m_txtScore.color = c;
        if (m_txtScore.style != style) m_txtScore.style = style;
    }
}
