namespace DiceMan;

/// <summary>The level's name, the hand that shows the throw, and the banner when play speeds up.</summary>
[ClassOrder(-1)]
public class GamingPanel : MonoSingleton<GamingPanel>
{
    const float Aside = 4, Bend = 16;

    public Rectangle speedUpImage;
    public Label textLevel;
    public Transform guide, guideHand;

    /// <summary>The hand goes round through these.</summary>
    public List<Transform> pathList = new();

    /// <summary>Says that the die is not ready.</summary>
    public Transform early;

    static DiceManManager manager => DiceManManager.Instance;

    public override void OnEnable()
    {
        textLevel = transform.GetChild(0).GetComponent<Label>();
        guide = guideHand.parent;
    }

    public override void Start()
    {
        AdaptUI();
        speedUpImage.gameObject.SetActive(false);
        // The label's own component follows with the name in the player's language.
        textLevel.text = "Level " + DiceManEnter.Instance.levelId;
        LeadToGift();
        Tween way = guideHand.TweenPath([.. pathList.Select(point => point.position)], 4, smooth: true, closed: true).Ease(Ease.Linear).Loop(-1);
        way.OnUpdate(() => { if (manager.diceManGameState != DiceManGameState.Playing) way.Stop(); });
        manager.DiceManGameOver += OnDiceManGameOver;
    }

    /// <summary>Where a sign aside gives men, the hand shows how to hit it.</summary>
    void LeadToGift()
    {
        CountArea gift = FindObjects<CountArea>().FirstOrDefault(sign => sign.countAreaType is CountAreaType.Jia or CountAreaType.Cheng
            && MathF.Abs(sign.transform.position.x) > Aside && sign.transform.position.z < Board.Instance.transform.position.z);
        if (gift == null) return;
        Vector2 drag = FindObject<DiceShoot>().DragTo(gift.transform.position), bend = new Vector2(-drag.y, drag.x).normalized * Bend;
        (pathList[0].localPosition, pathList[1].localPosition, pathList[2].localPosition) = (drag / 2 - bend, drag, drag / 2 + bend);
    }

    public void AdaptUI() => textLevel.transform.localScale = guide.localScale = Vector3.one * DeviceInfo.CurrentDevice switch
    {
        DeviceInfo.DeviceType.iPad => 2,
        DeviceInfo.DeviceType.Normal => 1,
        DeviceInfo.DeviceType._720_1080 => 0.9f,
        _ => 1.5f,
    };

    public void GuideClose()
    {
        Tweens.Stop(guideHand);
        guide.gameObject.SetActive(false);
    }

    public void TooEarly()
    {
        Tweens.Stop(early, jumpToEnd: true);
        early.gameObject.SetActive(true);
        early.PunchScale(Vector3.one * 0.25f, 0.9f, 3).OnEnd(() => early.gameObject.SetActive(false));
    }

    /// <summary>Called each frame until play has sped up.</summary>
    public void SpeedUp()
    {
        if (speedUpImage.gameObject.activeSelf) return;
        speedUpImage.gameObject.SetActive(true);
        speedUpImage.TweenAnchoredPositionAxis(0, -64, 1).Ease(Ease.ElasticInOut);
    }

    public void OnDiceManGameOver(DiceManGameState diceManGameState)
    {
        Tweens.Stop(speedUpImage);
        speedUpImage.gameObject.SetActive(false);
    }

    public override void OnDestroy()
    {
        Tweens.Stop(guideHand);
        Tweens.Stop(speedUpImage);
        Tweens.Stop(early);
        manager.DiceManGameOver -= OnDiceManGameOver;
    }
}
