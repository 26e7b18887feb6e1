namespace DiceMan;

/// <summary>The level's name, the hand that shows the throw, and the banner when play speeds up.</summary>
[ClassOrder(-1)]
public class GamingPanel : MonoSingleton<GamingPanel>
{
    public Rectangle speedUpImage;
    public Label textLevel;
    public Transform guide, guideHand;

    /// <summary>The hand goes round through these.</summary>
    public List<Transform> pathList = new();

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
        Tween way = guideHand.TweenPath([.. pathList.Select(point => point.position)], 4, smooth: true, closed: true).Ease(Ease.Linear).Loop(-1);
        way.OnUpdate(() => { if (manager.diceManGameState != DiceManGameState.Playing) way.Stop(); });
        manager.DiceManGameOver += OnDiceManGameOver;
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
        manager.DiceManGameOver -= OnDiceManGameOver;
    }
}
