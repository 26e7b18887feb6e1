/*
 * Handles the buttons and the hint around the puzzle. The flip button raises OnFlipEvent, to which
 * PropController listens. A countdown begun in Start unlocks the hint with the level's answer.
 * When the puzzle is solved, PropController calls EndGame, which stops the countdown, closes the
 * hint and sets isend so that it does not open again. Start reads the entry's levelEnter, so that
 * must be set before.
 */
namespace WexloShadowTrick;

/// <summary>The flip button, the picture of the answer, which comes after a while, and the level's number on the wall.</summary>
public class UIManager : GandryMonoSingleton<UIManager>
{
    /// <summary>Wider screens are matched by their height.</summary>
    const float Portrait = 750f / 1334;

    const int LastQuickLevel = 16, QuickSeconds = 14, Seconds = 29;

    public Canvas canvas;
    public Button flipBtn;
    [NotStored] public BoundEvent OnFlipEvent = new();
    public Camera UICamera;
    public CanvasScaler canvasScaler;

    /// <summary>Opens the hint.</summary>
    public Button tipButton;

    /// <summary>The hint; a touch closes it.</summary>
    public Image tip;

    /// <summary>The answer on it.</summary>
    [NotStored] public Image childImg;
    public Label timeText;

    /// <summary>An answer for each level.</summary>
    public Sprite[] sprites = [];

    /// <summary>The hint button once it can be used.</summary>
    public Sprite lightSprite;
    [NotStored] public Sprite nowSprite;

    /// <summary>The countdown.</summary>
    [NotStored] public Tween tweener;

    /// <summary>Solved.</summary>
    [NotStored] public bool isend;
    [NotStored] public LevelEnter levelEnter;

    public override void Start()
    {
        flipBtn.onClick.AddListener(OnFlipEvent.Invoke);
        // The cast avoids integer division, which would give 0 on an upright screen. 768 by 1024
        // gives 0.75, above 0.562, and is matched by height.
        if ((float)Screen.width / Screen.height > Portrait)
        {
            CanvasUpdate.Now();
            canvasScaler.match = 1;
            CanvasUpdate.Now();
        }
        levelEnter = WexloShadowTrickEnter.Instance.levelEnter;
        childImg = tip.transform.Find("TipImage").GetComponent<Image>();
        tipButton.onClick.AddListener(OnTipClick);
        tipButton.interactable = false;
        tip.GetComponent<Button>().onClick.AddListener(OnCloseClick);
        CountDown(WexloShadowTrickEnter.Instance.levelId);
        // The scale tween serves as a short clock: while it runs, for 0.1, OnUpdate places the
        // number again and again.
        transform.TweenScale(Vector3.one, 0.1f).OnUpdate(PlaceNumber);
    }

    void CountDown(int level)
    {
        // Levels 1 to 16 use 14, later ones 29. The tween lasts one more, so 14 takes 15.
        float left = level <= LastQuickLevel ? QuickSeconds : Seconds;
        // Adding 1 before cutting off the fraction shows the second that is running: 14 gives 15s,
        // 0.5 gives 1s, and 0s does not appear.
        void Show() => timeText.text = (int)(left + 1) + "s";
        Show();
        // The array needs an entry at level - 1, which is read only when the countdown ends.
        tweener = Tweens.To(() => left, v => left = v, 0, left + 1).TiedTo(gameObject).Ease(Ease.Linear).OnUpdate(Show).OnEnd(() => Unlock(sprites[level - 1]));
    }

    void Unlock(Sprite answer)
    {
        // Must be set before ChangeImg, which copies it into the hint.
        nowSprite = answer;
        tipButton.GetComponent<Image>().sprite = lightSprite;
        tipButton.interactable = true;
        ChangeImg();
        timeText.text = "";
        timeText.transform.parent.gameObject.SetActive(false);
    }

    void PlaceNumber()
    {
        // The label's parent is moved, not the label, so the whole sign goes along. Its position
        // is worked out within the parent of that sign.
        Rectangle sign = levelEnter.levelName.transform.parent.rectTransform();
        GameManager cameras = GameManager.Instance;
        sign.anchoredPosition = GandryToolKit.Instance.WorldToGUIPosition(levelEnter.levelPosNode.position, cameras.mainCamera, cameras.uiCamera, sign.parent.rectTransform());
    }

    public void OnTipClick()
    {
        if (isend) return;
        tip.gameObject.SetActive(true);
        AudioManager.Instance.PlayFX("anniu");
        ChangeImg();
    }

    public void ChangeImg() => childImg.sprite = nowSprite;

    public void OnCloseClick()
    {
        tip.gameObject.SetActive(false);
        AudioManager.Instance.PlayFX("anniu");
    }

    /// <summary>
    /// The tween is null until Start has reached CountDown, and a stop may be asked for before
    /// that.
    /// </summary>
    public void StopCount() => tweener?.Stop();

    public void EndGame()
    {
        StopCount();
        tip.gameObject.SetActive(false);
        isend = true;
    }

    public override void OnDestroy()
    {
        // PropController adds its listener and does not take it off, so the event is emptied here.
        OnFlipEvent.RemoveAllListeners();
        StopCount();
        base.OnDestroy();
    }
}
