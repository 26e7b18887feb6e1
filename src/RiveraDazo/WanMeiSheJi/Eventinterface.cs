namespace WanMeiSheJi;

/// <summary>Takes the finger, anywhere on the screen: sideways it turns all archers, a short tap lets them shoot.</summary>
public class Eventinterface : Component
{
    const float PixelsADegree = 3, Still = 1.5f, Tap = 1, Judged = 1;

    /// <summary>In pixels: a finger that went farther meant to turn, also if it went up, down, or back to where it began.</summary>
    const float Slip = 12;

    public static Eventinterface _instance;

    /// <summary>The player's archer is dead.</summary>
    public static bool isplayno;

    /// <summary>A finger is down.</summary>
    [NotStored] public bool ismove;

    /// <summary>Where it came down, in pixels, and when.</summary>
    [NotStored] public float isXnum, startime;
    [NotStored] public float istimes;

    Vector2 pressed;
    bool slipped;

    /// <summary>A shot waits for its judgement.</summary>
    [NotStored] public bool issheji;

    /// <summary>Of the picture's height, above the field. Who taps there means the buttons.</summary>
    const float Beyond = 0.13f;

    static GameManager judge => GameManager.Getinstance;

    public override void Start()
    {
        _instance = this;
        isplayno = false;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!judge.gametype || issheji || isplayno) return;
        judge.StartRotate();
        (ismove, isXnum, startime) = (true, e.position.x, Clock.time);
        (pressed, slipped) = (e.position, false);
        judge.OnHideTishi();
    }

    public override void Update()
    {
        if (!ismove || !judge.gametype) return;
        slipped |= Vector2.Distance(Input.mousePosition, pressed) > Slip;
        judge.RotateControl((isXnum - Input.mousePosition.x) / PixelsADegree);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        bool isMine = ismove;
        // Also when the level ended under the finger, or the archers would follow it on.
        ismove = false;
        if (!judge.gametype || issheji || judge.areArrowsFlying || !isMine) return;
        if (slipped || Vector2.Distance(e.position, pressed) > Slip) return;
        if (Clock.time - startime >= Tap || MathF.Abs(e.position.x - isXnum) >= Still || judge.jiannum <= 0) return;
        if (e.position.y > (1 - Beyond) * Screen.height) return;
        issheji = true;
        judge.SheJi();
        CallLater(nameof(Pandun), Judged);
    }

    public void Pandun()
    {
        judge.JudgeEnd();
        judge.SheJiOver();
        issheji = false;
    }
}
