using System.Globalization;
using vuskDaroRavuve.Scripts.Framework.Tools.UI;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>What a won level has brought, in crops and gold.</summary>
public class LevelWinContentUI : MsgBehaviour
{
    /// <summary>Seconds: of the count, and until the gold collects itself. Then comes the client's card, beside which nothing here can be touched.</summary>
    const float CountTime = 1, Patience = 2.3f;

    /// <summary>How far coins scatter, in metres of the canvas.</summary>
    const float Scatter = 1.6f;

    public static LevelWinContentUI Instance;

    /// <summary>The crops, and the gold with its buttons.</summary>
    public GameObject part1, part3;
    public GoldUI goldUI;
    public Label efficiencyText, cropCountText, goldCountText;
    public Image cropIcon;

    /// <summary>Coins begin here.</summary>
    public Image goldIcon;

    /// <summary>Lies over the buttons while coins fly.</summary>
    public GameObject btnObstacleImage;

    Action onClose;
    int goldCount, cropCount;
    PlayerData playerData;
    NumberJumpEffect goldTextEffect, cropTextEffect;

    public override void Awake()
    {
        Instance = this;
        InitUI();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        Surroundings.fog = false;
    }

    public void InitUI()
    {
        foreach (GameObject hidden in new[] { btnObstacleImage, gameObject, part1, part3, goldUI.gameObject }) hidden.SetActive(false);
        goldIcon.gameObject.SetActive(true);
        goldTextEffect = goldCountText.GetComponent<NumberJumpEffect>();
        cropTextEffect = cropCountText.GetComponent<NumberJumpEffect>();
        Surroundings.fog = true;
    }

    /// <summary>Fills the panel; <see cref="Show"/> opens it.</summary>
    public void SetParam(int cropCount, Action onClose)
    {
        InitUI();
        goldUI.Init();
        this.onClose = onClose;
        this.cropCount = cropCount;
        playerData = DataManager.Instance.playerData;
        SheetData sheets = ConfigDataManager.Instance.Datas;
        goldCount = cropCount * sheets.Get<CropBarnData>(playerData.cropBarnLv).CropValue;
        CountUp(cropCountText, cropTextEffect, cropCount);
        CountUp(goldCountText, goldTextEffect, goldCount);
        efficiencyText.text = "X" + sheets.Get<EffOffUpgradeData>(playerData.efficientLv).Efficient.ToString("F1", CultureInfo.InvariantCulture);
        CsMessageManager.sendMessage(GameEvent.GOLD_REFRESH);
    }

    static void CountUp(Label label, NumberJumpEffect effect, int number)
    {
        label.text = "+" + number.ToString(CultureInfo.InvariantCulture);
        (effect.format, effect.startNum, effect.endNum, effect.duration) = ("+{0}", 0, number, CountTime);
    }

    /// <summary>Opens the panel, which collects by itself when nobody touches it.</summary>
    public void Show()
    {
        foreach (GameObject shown in new[] { gameObject, part1, part3 }) shown.SetActive(true);
        CsMessageManager.sendMessage(GameEvent.GOLD_UI_SHOW_CTRL, true);
        goldUI.offered = goldCount;
        CoroutineHelper.Instance.Delay(Patience, () =>
        {
            if (!btnObstacleImage.activeSelf) OnCollect();
        });
    }

    public void OnCollect()
    {
        _OnCollect();
        AnalyticsEventType.Send(AnalyticsEventType.click_cash);
    }

    public void OnDoubleCollect()
    {
        goldCount *= 2;
        goldTextEffect.StopCor();
        goldCountText.text = goldCount.ToString(CultureInfo.InvariantCulture);
        _OnCollect();
        AnalyticsEventType.Send(AnalyticsEventType.click_cash2x);
    }

    void _OnCollect()
    {
        btnObstacleImage.SetActive(true);
        goldUI.offered = 0;
        CsMessageManager.sendMessage(GameEvent.GOLD_ADD_ANIM, goldCount, goldIcon.transform.parent, goldIcon.transform.position, Scatter, () => onClose?.Invoke());
    }
}
