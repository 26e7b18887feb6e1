namespace DriftPark;

/// <summary>A level: its stages one behind the other, and whose turn it is.</summary>
public class DriftParkLevelManager : Component
{
    /// <summary>From the last parked car until the stages move, and how long they do.</summary>
    const float RestSeconds = 1, SlideSeconds = 1;

    public static DriftParkLevelManager Ins;

    /// <summary>The cars of each stage.</summary>
    [NotStored] public List<List<DriftParkCar>> levels = new();

    /// <summary>What each stage consists of.</summary>
    public List<Transform> levelTrans = new();

    /// <summary>How many cars each stage has.</summary>
    public List<int> LevelCars = new();

    /// <summary>The next car is ready.</summary>
    [NotStored] public Action ControllerCar;

    /// <summary>A stage begins: moving things start and stop here.</summary>
    [NotStored] public List<Action> ChangeLevel = new();

    /// <summary>Kept for other builds of the game: nobody calls it.</summary>
    [NotStored] public Action ChangeLevelEnd;

    [NotStored] public int LevelIndex, CarIndex;

    public int GetLevelIndex => LevelIndex;
    public int GetCarIndex => CarIndex;

    DriftParkCar car => levels[LevelIndex][CarIndex];

    public override void Awake()
    {
        if (Ins == null) Ins = this;
        DriftParkGameManager game = DriftParkGameManager.Ins;
        foreach (int count in LevelCars)
        {
            var stage = new List<DriftParkCar>();
            levels.Add(stage);
            for (int i = 0; i < count; i++)
            {
                GameObject one = Copy(game.CarObj, game.transform.parent);
                stage.Add(one.GetComponent<DriftParkCar>());
                one.SetActive(false);
            }
        }
    }

    public override void Start()
    {
        foreach (List<DriftParkCar> stage in levels) stage.ForEach(DriftParkGameManager.Ins.AddCars);
        HandOver();
        car.gameObject.SetActive(true);
        DriftParkUIManager.Ins.InitUI(levels.Count);
        ChangeLevel.ForEach(change => change());
    }

    /// <summary>A car has its space. False when it was the last one of the level.</summary>
    public bool IndexAdd()
    {
        if (CarIndex < levels[LevelIndex].Count - 1)
        {
            CarIndex++;
            HandOver();
            car.gameObject.SetActive(true);
            ControllerCar?.Invoke();
            return true;
        }
        DriftParkUIManager.Ins.SetUI(LevelIndex, DriftParkUIManager.Done);
        if (LevelIndex == levels.Count - 1) return false;
        LevelIndex++;
        CarIndex = 0;
        DriftParkUIManager.Ins.SetUI(LevelIndex, DriftParkUIManager.Current);
        this.NewDelay(RestSeconds, DelayChangeLevel);
        return true;
    }

    /// <summary>All stages move on together, until the new one is where the old one was.</summary>
    public void DelayChangeLevel()
    {
        if (DriftParkGameManager.Ins.IsGameEnd) return;
        ChangeLevel.ForEach(change => change());
        HandOver();
        float far = levelTrans[LevelIndex].position.z;
        Tween last = null;
        foreach (Transform stage in levelTrans) last = stage.TweenPosition(stage.position - Vector3.forward * far, SlideSeconds);
        last.OnEnd(() =>
        {
            car.gameObject.SetActive(true);
            ControllerCar?.Invoke();
        });
    }

    public void StopChangeLevel() => levelTrans.ForEach(stage => Tweens.Stop(stage));

    void HandOver()
    {
        (Transform body, Transform start) = car.GetCarData();
        DriftParkGameManager.Ins.controllerCar.SetControllerCar(body, start);
    }

    /// <summary>Kept for other builds of the game, like the next one: nothing here asks.</summary>
    public void DelayControllerCar() => ControllerCar?.Invoke();
    public void SetLevelCar(int stage, int index, DriftParkCar car) => levels[stage][index] = car;
}
