using System.Collections;
using RiveraDazo.Kelbrin.Refer;
using RiveraDazo.Kelbrin.Tutorial;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Leads from the building of a level over the first tap to its win or loss, and tells the scripts.</summary>
public class ProgressMgr : VorqProgressMgr<ProgressMgr>
{
    /// <summary>So long must a run have lasted before the level is built anew, and so long coins settle in it.</summary>
    const float LeastRun = 1, Settling = 1;

    /// <summary>For trying a level: its results are not told, and it begins anew. Only to be set in play.</summary>
    public KelbrinVorqLevel testLevel;

    public VorqReferObject tutorialModuleRefer;

    /// <summary>How long the sounds and the paper at the end last.</summary>
    public float endSeconds => testLevel != null ? 1.5f : 3;

    public override void Awake()
    {
        base.Awake();
        testLevel = null;
    }

    public override void Start()
    {
        base.Start();
        Physics2D.gravity = new Vector2(0, -30);
        VorqGame.RegisterOnAsyncInited(() => { if (!string.IsNullOrEmpty(tutorialModuleRefer?.name)) tutorialModuleRefer.InitRefer(); });
    }

    protected override void BorrowLight()
    {
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, new Color(0.48f, 0.63f, 0.73f));
        (Surroundings.reflectionIntensity, Surroundings.fog) = (0.6f, false);
    }

    public override void SePhy2DCollisionMask() => Physics2D.SetLayersTouch(Layers.Pins, Layers.Walls, false);

    public override void FireConfigSet()
    {
        Managers.levels.LoadLevel(VorqGame.Instance.levelIndex);
        base.FireConfigSet();
    }

    protected override void Arrive(Stateless.StateMachine<string, string>.Transition t)
    {
        if (t.Destination == GamePre) Physics2D.running = false;
        if (t is { Source: GamePre, Destination: Transition }) VorqGame.GetMgr<InputMgr>().ShowBackground(false);
        base.Arrive(t);
    }

    protected override IEnumerator PrepareLevel()
    {
        int number = VorqGame.Instance.levelIndex;
        Managers.ui.ShowLevelLabel(number);
        yield return Managers.ui.OnGameLoaded();
        yield return Managers.levels.GenLevel(number);
        if (Managers.level == null)
        {
            NFail();
            yield break;
        }
        yield return Managers.level.Init();
        PrepareTutorial(number);
        Managers.cameras.ResetPos(Managers.level.levelCam);
        Physics2D.running = true;
        // Game time may stand until the client knows that the game has loaded.
        VorqGame.Instance.onLuaStatePlaying?.Invoke();
        yield return Wait.Seconds(Settling);
        for (int i = 0; i < 3; i++) yield return null;
        isGamePreDone = true;
        Log.Info("游戏开始");
    }

    static void PrepareTutorial(int number)
    {
        TutorialMgr runner = VorqGame.GetMgr<TutorialMgr>();
        GameObject holder = runner.transform.parent.gameObject;
        holder.SetActive(number == 1);
        if (number != 1) return;
        runner.curTutorial = runner.GetComponentInChildren<Tutorial_level1>(true);
        runner.gameObject.SetActive(true);
        runner.onTutorialFinished = () =>
        {
            Managers.config.playerData.isCompletedTutorialOne = true;
            Managers.config.SavePlayerConfig();
        };
        runner.BeginTutorial();
    }

    protected override IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        while (inGameTiemr < LeastRun)
        {
            inGameTiemr += Clock.deltaTime;
            yield return null;
        }
        Fire(PreTranEnd);
        VorqGame.GetMgr<InputMgr>().ShowBackground(true);
    }

    public void FireFailRun() => Fire(FailRun);
    public void FireWinRun() => Fire(WinRun);

    /// <summary>The level is decided. One that is only tried begins anew.</summary>
    public void End(bool won)
    {
        if (testLevel != null) FireEndRun();
        else if (won) FireWinRun();
        else FireFailRun();
    }
}
