/*
 * Runs the match's countdown and has GameManager decide when it ends. Update counts only in the
 * state game and until LevelEnter says that it is over. Meanwhile it also feeds intervalTime, by
 * which LKController changes the hoop's movement.
 */
using System.Globalization;
using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>The clock of the match.</summary>
public class TimeManager : MonoSingleton<TimeManager>
{
    const float Warning = 5;

    public float gameTime = 40;

    /// <summary>Since the hoop last changed its way of moving.</summary>
    [NotStored] public float intervalTime;
    public Action shakeCallBack;

    /// <summary>Since the first throw.</summary>
    internal float played { get; private set; }

    public override void Start() => shakeCallBack += () =>
    {
        GamePanel.Instance.txtTime.color = Color.red;
        GamePanel.Instance.txtTime.transform.ShakePosition(Vector3.one, 5, fades: false);
    };

    public override void Update()
    {
        GameManager match = GameManager.Instance;
        if (match.state != E_GameState.game || match.levelEnter.isGameOver()) return;
        intervalTime += Clock.deltaTime;
        gameTime -= Clock.deltaTime;
        played += Clock.deltaTime;
        if (gameTime <= Warning)
        {
            shakeCallBack?.Invoke();
            // Emptied after the call, so the warning starts once and not in each of the last
            // frames.
            shakeCallBack = null;
        }
        if (gameTime <= 0)
        {
            // A last step can overshoot, and the label and ShowStars should see 0. CompareScore
            // then leaves the state at end, which keeps this from running again.
            gameTime = 0;
            match.CompareScore();
        }
        GamePanel.Instance.txtTime.text = gameTime.ToString("#0", CultureInfo.InvariantCulture);
    }
}
