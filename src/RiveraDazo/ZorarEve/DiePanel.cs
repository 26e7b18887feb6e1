namespace ZorarEve;

/// <summary>Counts down until the player's fighter comes back.</summary>
public class DiePanel : YBasePanel
{
    const float Waiting = 3;

    public Image PanelBg;
    public Label RespawnIn;
    public Image CountDownImage;
    public Label CoutDownText;

    /// <summary>Who did it, so that nobody wonders.</summary>
    public KillNotification line;
    public float CountDownTime = Waiting;

    public override void Start()
    {
        RespawnIn.text = ZorarEveEnter.RespawnInString;
        CoutDownText.transform.TweenScale(1.2f, 0.5f).From(Vector3.one).Ease(Ease.Linear).Loop(-1, backAndForth: true);
    }

    public override void ShowPanel()
    {
        base.ShowPanel();
        CountDownImage.fillAmount = MathF.Min(CountDownTime, 1);
        ShowSeconds();
    }

    void ShowSeconds() => CoutDownText.text = MathF.Ceiling(CountDownTime).ToString();

    public override void Update()
    {
        if (GameManager.Instance.IsPauseGame())
        {
            // Kept: nobody comes back, and the next countdown goes on from here.
            gameObject.SetActive(false);
            return;
        }
        CountDownTime -= Clock.deltaTime;
        CountDownImage.fillAmount = CountDownTime / Waiting;
        ShowSeconds();
        if (CountDownTime <= 0) HidePanel();
    }

    public override void HidePanel()
    {
        base.HidePanel();
        CountDownTime = Waiting;
    }
}
