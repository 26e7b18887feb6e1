/*
 * Counts tipTime down from the beginning, but gameTime only while isStart is set, and stops both
 * once the client has heard a result. When gameTime runs out it calls loseCallBack; a win or a
 * loss ends the walk through Stop.
 */
namespace BuildingBlocks;

/// <summary>Two clocks: how long the bear may walk, and when the hint shows its picture.</summary>
public class TimeManager : SingletonMono<TimeManager>
{
    const float Hurry = 3;

    /// <summary>Seconds left.</summary>
    public float tipTime = 30, gameTime = 8;

    /// <summary>The bear walks.</summary>
    [NotStored] public bool isStart;

    public override void Start()
    {
        GameManager.Instance.winCallBack += Stop;
        GameManager.Instance.loseCallBack += Stop;
    }

    void Stop() => isStart = false;

    public override void Update()
    {
        if (LevelEnter.isGameOver) return;
        if (isStart) CountRound();
        TipPanel panel = TipPanel.Instance;
        if (tipTime < 0)
        {
            // ShowTip only sets what is visible, so calling it again on each frame changes
            // nothing.
            if (panel != null) panel.ShowTip();
            return;
        }
        tipTime -= Clock.deltaTime;
        if (panel != null && panel.txtTime != null) panel.txtTime.text = Whole(MathF.Max(0, tipTime)) + "s";
    }

    void CountRound()
    {
        gameTime -= Clock.deltaTime;
        if (gameTime <= Hurry) GamePanel.Instance.ClockShake();
        if (gameTime <= 0)
        {
            // Set before the label is written, or an overshoot of -0.6 would be shown as -1.
            gameTime = 0;
            isStart = false;
            GameManager.Instance.loseCallBack();
        }
        GamePanel.Instance.time.text = Whole(gameTime);
    }

    static string Whole(float seconds) => seconds.ToString("#0");
}
