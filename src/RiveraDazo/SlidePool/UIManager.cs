namespace SlidePoolEnter;

/// <summary>The hand of the first level, and the picture of the answer, which comes after half a minute.</summary>
public class UIManager : Component
{
    /// <summary>Wider screens are matched by their height.</summary>
    const float Portrait = 0.5622189f, HintSeconds = 30, HintScale = 1.4f, TabletInches = 7;

    public static UIManager _uiManager;

    public Camera UICamera;
    public CanvasScaler canvasScaler;

    /// <summary>The first level's sign, and its hand: the first child moves.</summary>
    public GameObject guidtip;
    public Rectangle guid;

    /// <summary>Opens the hint; closes it, as the hint itself does.</summary>
    public Button tipButton, closeTip, tip;
    public Label timeText;

    /// <summary>An answer for each level, and what shows before it is time.</summary>
    public Sprite[] sprites = [];
    public Sprite nullSprite;

    [NotStored] public Image childImg;
    [NotStored] public Sprite nowSprite;
    [NotStored] public float scale = 1;

    /// <summary>The countdown.</summary>
    [NotStored] public Tween tweener;

    public override void Awake()
    {
        _uiManager = this;
        nowSprite = nullSprite;
    }

    public override void Start()
    {
        if ((float)Screen.width / Screen.height > Portrait) canvasScaler.match = 1;
        GameManager.instance.onClick.AddListener(OnClick);
        if (SlidePoolEnter.Instance.levelId == 1) Guide();

        childImg = tip.transform.Find("TipImage").GetComponent<Image>();
        tipButton.onClick.AddListener(OnTipClick);
        closeTip.onClick.AddListener(OnCloseClick);
        tip.onClick.AddListener(OnCloseClick);

        float left = 0;
        void Show(float seconds)
        {
            left = seconds;
            timeText.text = (int)left + "s";
        }
        Show(HintSeconds - 1);
        tweener = Tweens.To(() => left, Show, 0, HintSeconds).Ease(Ease.Linear).TiedTo(gameObject).OnEnd(() =>
        {
            nowSprite = sprites[SlidePoolEnter.Instance.levelId - 1];
            scale = HintScale;
            ChangeImg();
            timeText.gameObject.SetActive(false);
        });
    }

    void Guide()
    {
        guidtip.SetActive(true);
        guid.gameObject.SetActive(true);
        GameManager game = GameManager.instance;
        Vector3 middle = (game.playerController.transform.position + game.enemyControllers[0].transform.position) / 2;
        guid.localPosition = ((Rectangle)canvasScaler.transform).SeenAt(middle, game.mainCamera, UICamera);
        Tweens.Sequence().Append(guid.GetChild(0).TweenLocalPositionAxis(1, -150, 1).Ease(Ease.Linear)).Wait(0.5f).Loop(-1).TiedTo(guid.gameObject);
    }

    public void OnClick()
    {
        guidtip.SetActive(false);
        guid.gameObject.SetActive(false);
        GameManager.instance.onClick.RemoveAllListeners();
    }

    public void OnTipClick()
    {
        ShowTip(true);
        ChangeImg();
    }

    public void OnCloseClick() => ShowTip(false);

    void ShowTip(bool on)
    {
        closeTip.gameObject.SetActive(on);
        tip.gameObject.SetActive(on);
    }

    public void ChangeImg()
    {
        childImg.sprite = nowSprite;
        childImg.rectangle.sizeDelta = nowSprite.rect.size * scale;
    }

    public void StopCount() => tweener?.Stop();

    /// <summary>Kept for other builds of the game: nothing here asks.</summary>
    public bool IsPad() => Device.model.ToLowerInvariant().Trim().StartsWith("ipa", StringComparison.Ordinal)
        || new Vector2(Screen.width, Screen.height).magnitude / Screen.dpi >= TabletInches;
}
