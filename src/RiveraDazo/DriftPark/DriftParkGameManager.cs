/*
 * Derives the result of a level from the list of cars still to be parked. The level manager's
 * Start fills the list through AddCars, and each space that takes a car removes it through
 * SubCars. GameEnd runs when the list is empty, or earlier when the controller's DelayGameEnd
 * asks, and cars left then mean a loss. It sets IsGameEnd at once, but sound and report to
 * DriftParkEnter follow a second later.
 */
using TinyStaticData;

namespace DriftPark;

/// <summary>Which cars are still without a space, and with that, how the level ends.</summary>
public class DriftParkGameManager : Component
{
    const int SelectionPreset = 0;

    /// <summary>Between the decision and the report.</summary>
    const float EndSeconds = 1;

    public static DriftParkGameManager Ins;

    /// <summary>Of all stages, not yet parked.</summary>
    [NotStored] public List<DriftParkCar> Cars = new();

    public GameObject CarObj;

    /// <summary>Where a car hits something.</summary>
    public GameObject HitPS;
    public TextAsset langCSV;

    [NotStored] public DriftParkControllerCar controllerCar;

    /// <summary>Decided: no more sounds, and nothing counts any more.</summary>
    [NotStored] public bool IsGameEnd;
    public bool AIsGameEnd { get => IsGameEnd; set => IsGameEnd = value; }

    public int GetCarsCount => Cars.Count;

    /// <summary>
    /// Only grows, so it stays the goal while Cars shrinks.
    /// </summary>
    int allCars;

    public override void Awake()
    {
        // The level manager's Awake reads Ins for CarObj, so this Awake has to run before that
        // one.
        if (Ins == null) Ins = this;
        Input.multiTouchEnabled = false;
        controllerCar = GetComponent<DriftParkControllerCar>();
        TinyLang.Init();
        TinyLang.ParserLangText(langCSV.text);
    }

    public void AddCars(DriftParkCar car)
    {
        Cars.Add(car);
        allCars++;
    }

    public void SubCars(DriftParkCar car)
    {
        Cars.Remove(car);
        if (Cars.Count == 0) GameEnd();
    }

    /// <summary>Won when no car is left.</summary>
    public void GameEnd()
    {
        // The first decision stands: a second call would start another delayed report.
        if (IsGameEnd) return;
        IsGameEnd = true;
        (DriftParkEnter.Instance.reached, DriftParkEnter.Instance.goal) = (allCars - Cars.Count, allCars);
        // With 5 cars and 2 left, 3 of 5 have just been stored as reached, and the level is lost.
        if (Cars.Count > 0)
        {
            this.NewDelay(EndSeconds, GameFail);
            return;
        }
        DriftParkEnter.Instance.Celebrate();
        DriftParkUIManager.Ins.SetUI(DriftParkLevelManager.Ins.LevelIndex, DriftParkUIManager.Done);
        this.NewDelay(EndSeconds, GameWin);
    }

    public void GameWin()
    {
        Log.Info("游戏胜利");
        Finish(DriftParkMusicManager.Ins.WinSE, true);
    }

    public void GameFail()
    {
        Log.Info("游戏失败");
        Finish(DriftParkMusicManager.Ins.LoseSE, false);
    }

    static void Finish(SoundClip sound, bool won)
    {
        DriftParkMusicManager.Ins.PlaySE(DriftParkMusicManager.Ins.OtherAudioSource, sound);
        DriftParkEnter.Instance.GameOver(won);
    }

    public void HapticSelection() => Haptics.PlayPreset(SelectionPreset);

    public void PlayHitPS(Vector3 point)
    {
        GameObject hit = Copy(HitPS, point, Rotation.identity);
        hit.transform.SetParent(transform);
        hit.GetComponent<ParticleSystem>().Play();
    }

    /// <summary>
    /// The id must be a whole number written as text, or int.Parse throws.
    /// </summary>
    public string GetLang(string id) => TinyLang.Get(int.Parse(id));

    /// <summary>Kept for other builds of the game: nothing here asks.</summary>
    public bool SetControllerCar()
    {
        // Otherwise takes the car added earliest among those not parked.
        if (Cars.Count == 0) return false;
        DriftParkCar car = Cars[0];
        car.gameObject.SetActive(true);
        (Transform body, Transform start) = car.GetCarData();
        controllerCar.SetControllerCar(body, start);
        return true;
    }
}
