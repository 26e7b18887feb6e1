using System.Collections;
using vuskPimzoZadiEnterHallimore;

namespace vuskPimzoZadiEnter;

/// <summary>Sets up the level and counts what is cleared and what is lost.</summary>
public partial class MainController : BaseController
{
    public enum Status { Playing, Completed }

    /// <summary>So many balls in the holes, and the level is lost.</summary>
    const int Lost = 5;

    public static MainController instance;

    /// <summary>Gets the chains.</summary>
    public GameObject sphereControllersObject;
    public CProgress progress;
    public Lives lives;

    /// <summary>Where rewards fly to, by booster.</summary>
    public Transform[] boosterTransforms = [];
    public SphereController[] sphereControllers = [];
    public int numPaths;
    public bool isWin;
    public Attacks attacks;
    public int numCompletePaths, numBallFallHoles, level;
    public Status status;

    public override void Awake()
    {
        instance = this;
        Timer.behaviour = this;
        // Shots ask for it before the level has come.
        GameState.Init();
        SphereController.Forget();
        base.Awake();
    }

    public override void OnDestroy()
    {
        // What was won stays won, also when the level is left before it arrives.
        foreach (int id in comingBoosters) Utils.SetBoosterNumber(id, Utils.GetBoosterNumber(id) + 1);
        if ((object)instance == this) instance = null;
    }

    public override void Start()
    {
        base.Start();
        level = LevelController.levelId;
        StartTask(LoadLevel());
    }

    IEnumerator LoadLevel()
    {
        yield return null;
        PimzoZadiEnter.Instance.loader(PimzoZadiEnter.Folder + "prefab/res/level_" + level + ".asset", asset =>
        {
            if (asset is Attacks record) Begin(record);
            else PimzoZadiEnter.Instance.MissLevel();
        });
    }

    void Begin(Attacks record)
    {
        attacks = SphereController.attacks = record;
        numPaths = record.numPaths;
        sphereControllers = new SphereController[numPaths];
        for (int i = 0; i < numPaths; i++)
        {
            SphereController chain = sphereControllers[i] = sphereControllersObject.AddComponent<SphereController>();
            chain.index = i;
            chain.leaderBeginSpeed = numPaths == 2 ? 3 : 4;
        }
        progress.maxProgress = record.score;
        GameState.Init();
        Timer.Schedule(this, 1, () => Music.instance.Play(CUtils.GetRandom([Music.Type.Main1, Music.Type.Main1, Music.Type.Main3])));
        if (level is < 2 or > 7) return;
        if (level % 2 == 0) GuideController.instance.Show(Guide.Type.TipSkipBall);
        else
        {
            GuideController.instance.Show(Guide.Type.TipSwitchBalls);
            BallShooter.instance.OfferTwoColors();
        }
        Utils.MarkTip(level);
    }

    /// <summary>A path has no ball left, and none will come.</summary>
    public void OnCompletePath(int pathIndex)
    {
        // After a loss the rest falls too, and leaves empty paths.
        if (++numCompletePaths != numPaths || numBallFallHoles >= Lost) return;
        isWin = true;
        PimzoZadiEnter.Instance.Finish();
        Celebrate();
    }

    /// <summary>A ball is in a hole. Those of all paths count together.</summary>
    public void IncreaseFallingHole()
    {
        lives.Show(++numBallFallHoles);
        if (numBallFallHoles != Lost) return;
        isWin = false;
        CountBalls();
        PimzoZadiEnter.Instance.Fail();
        RunDown();
    }

    public int GetTotalBalls() => sphereControllers.Sum(chain => chain.spheres.Count);
}
