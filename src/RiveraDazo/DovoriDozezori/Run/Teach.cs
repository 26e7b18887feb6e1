/*
 * Shows the lesson for the level in AppData's teaching and holds the run until the player answers.
 * OnEnable picks the texts and either the finger or the button. In lesson 1 Update watches for a
 * swipe and calls Close, which starts the run with a dash; in the others ClickBtn starts it.
 */
namespace DovoriDozezoriEnter;

/// <summary>The lessons of the first levels. The first one goes on with a swipe up, the others with a touch.</summary>
public class Teach : Component
{
    /// <summary>Kept: filled and hidden. The other one is read.</summary>
    public Label teachText, lesson;

    /// <summary>The finger that swipes.</summary>
    public GameObject teachAnim;
    public string str = "";
    public GameObject closeBtn;
    public bool inputBool;
    public float timer, offsetTime = 0.05f, sensitivity = 0.5f;
    public Vector2 firstV2, secondV2, touchDeltaPosition;
    public float drag_X, drag_Y;

    static int stage => AppData.instance.teaching;

    public override void OnEnable()
    {
        bool isChinese = AppData.instance.languageType == LanguageType.Chinese;
        closeBtn.SetActive(stage != 1);
        teachAnim.SetActive(stage == 1);
        (str, lesson.text) = (stage, isChinese) switch
        {
            (1, true) => ("滑屏移动              靠近目标自动攻击 目标：击毁所有宝箱", "滑动冲刺，靠近目标自动攻击"),
            (1, false) => ("Touch swipe screen           Auto attack near the enemy", "Swipe to dash. You strike whoever is near."),
            (2, true) => ("角色靠近敌人检测区域会受伤 目标：消灭所有敌人", "别走进守卫的红色视野"),
            (2, false) => ("Entering the enemy's redzone will be attacked", "Keep out of the red: there they see you."),
            (3, true) => ("击杀敌人同时，注意剩余时间", "在时间结束前击倒所有人"),
            (3, false) => ("Kill the enemy within time", "Strike them all before the time is up."),
            _ => ("", ""),
        };
        teachText.text = str;
    }

    public override void Update()
    {
        if (stage != 1 || Input.touchCount != 1 || Input.GetTouch(0) is not { phase: TouchPhase.Moved } touch) return;
        UIManager.instance.HideMoveTips();
        // Time adds up only in frames where a single finger moves, and lifting it does not clear
        // the sum. With frames of 0.02 seconds the third one, at 0.06, is tested.
        timer += Clock.deltaTime;
        if (timer < offsetTime) return;
        timer = 0;
        touchDeltaPosition = touch.deltaPosition;
        // Only this frame's movement counts, and it must go more up than sideways: (3, 4) passes,
        // (4, 4) does not.
        if (touchDeltaPosition.y > sensitivity && Math.Abs(touchDeltaPosition.x) < touchDeltaPosition.y) Close();
    }

    public void Close()
    {
        if (stage != 1) return;
        PlayerControl player = PlayerControl.instance;
        player.moveDirection = 2;
        player.gameStart = true;
        RunDlg.instance.ShowTeach(false);
        player.Dash();
    }

    public void ClickBtn()
    {
        RunDlg.instance.ShowTeach(false);
        PlayerControl.instance.gameStart = true;
        // The third lesson is about time, so countdown and enemies are set going only once it has
        // been read.
        if (stage == 3) RunDlg.instance.runCountDown.goTimeBool = EnemyPool.instance.aiMoveBool = true;
    }
}
