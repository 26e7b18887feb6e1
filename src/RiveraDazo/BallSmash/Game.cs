/*
 * Runs one level and joins its parts. Awake registers Init for the event that BallSmashLevelEnter
 * raises once the level is read, so Awake has to come first; Init then finds the components and
 * Restart builds the tower. Presses come in through onClick and go on to BallMover, while broken
 * layers report to onBrickCrash, which feeds progress, pitch and fire bar. The ball's death ends
 * in onCrash and its landing in onFinish. FixedUpdate draws the fire bar, moves the camera and
 * lowers the pitch.
 */
using vusk.MiniGameBase;

namespace BallSmash;

/// <summary>The referee: start, presses, broken layers, camera and end.</summary>
public class Game : Component
{
    /// <summary>Each break sounds higher than the one before, and the pitch comes down again with time.</summary>
    const float PitchStep = 0.06f, PitchLoss = 0.011f;

    public static Game Instance;

    public UIProc m_ui;

    /// <summary>Holds the camera, and follows the ball down.</summary>
    public Transform m_camera;

    public BallMover m_ballMover;
    public Ball m_ball;
    public RoadBuilder m_roadBuilder;
    public BGColor m_bg;
    public FireBallProc m_fire;

    /// <summary>What turns the tower, as fast as the shape of its layers says.</summary>
    public RotateSpin spin;

    [NotStored] public int m_numBricks, m_numKilled;
    [NotStored] public bool m_bContinue, m_finished;
    [NotStored] public float m_pitch = 1;
    [NotStored] public Vector3 m_startPos;

    /// <summary>No press yet.</summary>
    [NotStored] public bool firstFlag = true;

    static BallSmashLevelEnter level => BallSmashLevelEnter.Ins;

    public override void Awake()
    {
        Instance = this;
        EventMgr.RegisterEvent(nameof(EventEnum.Init), Init);
    }

    public object Init(object[] arguments)
    {
        m_startPos = m_ballMover.transform.position;
        m_fire = GetComponent<FireBallProc>();
        m_ball = m_ballMover.GetComponent<Ball>();
        Restart();
        ShowProgress();
        return null;
    }

    void ShowProgress() => m_ui.m_gameUI.UpdateUI(m_numKilled / (float)m_numBricks, 0);

    public void Restart()
    {
        (m_pitch, m_numKilled, m_bContinue, m_finished) = (0, 0, false, false);
        m_ballMover.transform.position = m_startPos;
        m_ballMover.Reset();
        m_ball.Reset();
        m_ball.SetFireMode(false);
        GameObject shape = ShapeMan.Instance.GetShape();
        // A shape without a Pace leaves the spin at the speed it had.
        if (shape != null && shape.TryGetComponent(out Pace pace)) spin.m_speed = pace.speed;
        Skin skin = SkinMan.Instance.GetSkin(level.levelId);
        m_numBricks = m_roadBuilder.Build(1, skin, shape);
        m_ui.m_gameUI.ShowFireBar(false, Color.white);
        m_bg.SetColor(skin.colBG1, skin.colBG2);
        m_ball.SetColor(skin.colBall);
        m_ui.m_gameUI.SetColor(skin.colBall);
        m_camera.position = Vector3.zero;
    }

    public void Continue()
    {
        m_bContinue = true;
        // Reset puts LastKillPos one step size above this place, so the ball's floor lies exactly
        // at it. The count of broken layers is kept.
        m_ballMover.Reset(m_roadBuilder.TopFigurePos());
        m_ball.Reset();
    }

    /// <summary>The finger went down, or up.</summary>
    public void onClick(bool pressed)
    {
        if (pressed && firstFlag)
        {
            level.HideTip();
            if (level.levelId == 1) level.SetGuide();
            Log.Info("OnClick**********关闭提示等");
            firstFlag = false;
        }
        else if (pressed)
        {
            // Step 2 of this lesson can stop time, and this press runs step 3, which hides the
            // card and lets time go on.
            if (level.levelId == 1 && level.guideIndex == 3) level.SetGuide();
            if (level.levelId == 2)
            {
                level.ShowGuideStop(false);
                if (level.guideIndex == 2) level.SetGuide();
            }
        }
        else if (level.levelId == 2)
        {
            // Kept: here the ball never hears of it, and falls on.
            level.ShowGuideStop(true);
            return;
        }
        m_ballMover.MoveUp(pressed);
    }

    public void onBrickCrash()
    {
        SoundsMan.PlayPitch("brick", m_pitch, 0);
        m_pitch += PitchStep;
        m_numKilled++;
        BallSmashEnter.Instance.reached = m_numKilled;
        BallSmashEnter.Instance.goal = m_numBricks;
        ShowProgress();
        m_roadBuilder.UpdateVisible();
        m_fire.onKillBrick();
        // Compared after onKillBrick, so the break that fills the bar sets the ball on fire at
        // once.
        if (m_fire.IsFire != m_ball.IsFireMode) m_ball.SetFireMode(m_fire.IsFire);
    }

    public void onCrash()
    {
        PlayEffect("gameOver", transform.position);
        Log.Info("游戏结束***********");
        level.GameFail();
        m_fire.Reset();
    }

    public void onFinish()
    {
        // Later calls do nothing until Restart clears the flag.
        if (m_finished) return;
        m_finished = true;
        PlayEffect("gameComplete", transform.position);
        Log.Info("游戏成功界面****");
        level.DelaySuccess();
        m_fire.Reset();
    }

    internal static void PlayEffect(string name, Vector3 place) => MusicController.Instance.PlayFX(name, place, (Action<float>)null);

    public override void FixedUpdate()
    {
        if (m_ui != null && m_fire != null) ShowFire();
        // The camera goes a tenth of the remaining way at each step, and stays put once two layers
        // or fewer are left: with 30 layers, from the 28th break. Pos is never above the ball's
        // floor, so the bounce does not shake the view.
        if (m_numKilled >= 0 && m_numBricks - m_numKilled > 2)
        {
            Vector3 at = m_camera.position;
            m_camera.position = new Vector3(0, at.y + 0.1f * (m_ballMover.Pos.y - at.y), at.z);
        }
        // The lower limit also lifts the 0 that Restart sets. The 0.06 of a single break is gone
        // after six steps.
        m_pitch = MathF.Max(m_pitch - PitchLoss, 1);
        // SetGuide raises guideIndex to 2, so the first fire of level 2 starts the lesson only
        // once.
        if (m_fire != null && m_fire.IsFire && level.levelId == 2 && level.guideIndex == 1) level.SetGuide();
    }

    void ShowFire()
    {
        GameUI ui = m_ui.m_gameUI;
        ui.UpdateFireBar(m_fire.GetFill);
        ui.ShowFireBar(m_fire.IsFire || m_fire.IsAccFire, m_fire.IsFire ? Color.red : Color.white);
        ui.ShowWarningFire(m_fire.IsFire && m_fire.GetFill < 0.2f);
        // FireBallProc empties the bar by itself and does not tell the ball, so the ball's fire
        // mode is ended here.
        if (!m_fire.IsFire && m_ball.IsFireMode) m_ball.SetFireMode(false);
    }
}
