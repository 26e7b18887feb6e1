using System.Globalization;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>The gold that came in while the player was away.</summary>
public class OfflineUI : MsgBehaviour
{
    /// <summary>Seconds: more do not count, and fewer bring nothing.</summary>
    const float MostAway = 21600, LeastAway = 120;

    /// <summary>How far coins scatter, in metres of the canvas: they come back from beyond the screen.</summary>
    const float Scatter = 25;

    /// <summary>Its designed text has "{0}" for the gold.</summary>
    public Label goldText;

    /// <summary>Coins begin here.</summary>
    public Transform goldPos;

    /// <summary>Lies over the buttons while coins fly.</summary>
    public GameObject btnObstacleImage;

    string goldTextStr;
    int gold;
    Action onCompleted;

    static PlayerData playerData => DataManager.Instance.playerData;

    /// <summary>What waits for the player.</summary>
    public static int earned
    {
        get
        {
            float seconds = Math.Min((playerData.comeBackTime - playerData.leaveTime) / (float)TimeSpan.TicksPerSecond, MostAway);
            return seconds < LeastAway ? 0 : (int)(seconds * ConfigDataManager.Instance.Datas.Get<EffOffUpgradeData>(playerData.offlineLv).Offline);
        }
    }

    public override void Awake() => goldTextStr = goldText.text;

    /// <param name="onCompleted">The gold is in the purse, or there was none.</param>
    public void Show(Action onCompleted)
    {
        this.onCompleted = onCompleted;
        gameObject.SetActive(true);
        btnObstacleImage.SetActive(false);
        InitUI();
    }

    public void InitUI()
    {
        gold = earned;
        goldText.text = string.Format(CultureInfo.InvariantCulture, goldTextStr, gold);
        if (gold == 0) Complete();
    }

    public void OnGetGold() => Collect(gold, AnalyticsEventType.click_offline_get);

    public void OnGetDoubleGold()
    {
        Log.Info("去看广告");
        OnGetDoubleGoldSuccess();
    }

    public void OnGetDoubleGoldSuccess() => Collect(2 * gold, AnalyticsEventType.click_offline_x2);

    void Collect(int amount, string told)
    {
        btnObstacleImage.SetActive(true);
        CsMessageManager.sendMessage(GameEvent.GOLD_ADD_ANIM, amount, goldPos.parent, goldPos.position, Scatter, (Action)Complete);
        AnalyticsEventType.Send(told);
    }

    /// <summary>Saved at once, or beginning anew would pay once more.</summary>
    void Complete()
    {
        gameObject.SetActive(false);
        playerData.isLeaving = false;
        playerData.Save(true);
        onCompleted?.Invoke();
    }
}
