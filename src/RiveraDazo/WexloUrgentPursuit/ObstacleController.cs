using RiveraDazo.Kits.Pursuit;
using Board = RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

/// <summary>A traffic light. Red closes its point to the police and to grandmas, and keeps who stands there; the thief does not care.</summary>
public class ObstacleController : BaseController
{
    const float Blink = 0.2f;

    [NotStored] public ELight_State state, lastState;

    /// <summary>Where in its cycle it begins, and then stands.</summary>
    public int nowIndex;
    Image image;

    /// <summary>Rounds left in this colour.</summary>
    [NotStored] public int continueRound;
    [NotStored] public List<ELight_State> stateList = new();

    /// <summary>Green, red and yellow.</summary>
    public List<Sprite> spriteList = new();

    /// <summary>The part of the town.</summary>
    int num;

    /// <summary>1 while a blinking light is lit.</summary>
    int index;
    Sprite blinkSprite;

    /// <summary>Open in this colour.</summary>
    [NotStored] public bool nowEnpty;

    /// <summary>Somebody stands here: the point is closed in any colour.</summary>
    [NotStored] public bool isAnyHide;
    Tween blinkTweener;

    public override void Awake()
    {
        base.Awake();
        image = GetComponent<Image>();
        stateList = [ELight_State.Green, ELight_State.Green, ELight_State.Yellow, ELight_State.Red, ELight_State.RedBlink];
    }

    public override void Start()
    {
        ChangeState();
        num = LevelController.Instance.style;
        index = 0;
    }

    public override void move(Board.MovePoint point) { }

    public void InitSprite() => image.sprite = spriteList[0];

    public void UpdateState()
    {
        if (--continueRound > 0) return;
        nowIndex = (nowIndex + 1) % stateList.Count;
        ChangeState();
    }

    void ChangeState()
    {
        (lastState, state) = (state, stateList[nowIndex]);
        StopBlink();
        index = 0;
        continueRound = state == ELight_State.Green ? 2 : 1;
        bool isRedNow = state is ELight_State.Red or ELight_State.RedBlink;
        image.sprite = spriteList[isRedNow ? 1 : state == ELight_State.Yellow ? 2 : 0];
        if (state != ELight_State.Yellow)
        {
            nowEnpty = !isRedNow;
            ResetNowEnptyState();
            NowPoint.transform.GetChild(1).gameObject.SetActive(isRedNow);
            NowPoint.transform.GetChild(2).gameObject.SetActive(!isRedNow);
            ChangeImage(isRedNow);
        }
        if (state is not (ELight_State.Yellow or ELight_State.RedBlink)) return;
        blinkSprite = image.sprite;
        StartBlink();
    }

    public void ResetNowEnptyState()
    {
        if (!isAnyHide) NowPoint.isEnpty = nowEnpty;
        ChessManager.Instance.ResetGrandma();
    }

    void ChangeImage(bool isRed)
    {
        foreach (PlayerController police in PoliceManager.Instance.polices.Where(p => p.NowPoint == NowPoint))
        {
            // A red police keeps its look, so the look changes before or after.
            if (isRed) police.ChangeImage(2);
            police.isRed = isRed;
            if (!isRed) police.ChangeImage(police.isChoose ? 1 : 0);
        }
    }

    public void StopBlink() => blinkTweener?.Stop();

    void StartBlink()
    {
        StopBlink();
        blinkTweener = Tweens.Later(Blink, () =>
        {
            image.sprite = index == 1 ? blinkSprite : GamePanel.Instance.lightSprites[num != 0 ? 1 : 0];
            index = 1 - index;
            StartBlink();
        }).TiedTo(gameObject);
    }
}
