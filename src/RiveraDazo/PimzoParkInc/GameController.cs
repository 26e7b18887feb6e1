/*
 * Leads the game from level to level and keeps the coins and chosen skins in the preferences.
 * Start picks the skins, sets up LevelController and begins the level of ActualLevelId. StartLevel
 * is the way into a level, except for NextLevel with a transition, which slides the yard instead.
 * When the last car is gone LevelController calls FinishLevel, which pays the reward and tells the
 * listeners; SkipLevel gets there without a reward. Moving on takes a separate call to NextLevel.
 */
namespace PimzoParkInc;

/// <summary>Which level is played, with which skins, and what it earns.</summary>
public class GameController : Component
{
    const string Kept = "PimzoParkInc.";
    const int MostCoins = 100;

    public static GameController instance;

    /// <summary>From 0: what the player reads less one, and what is played. They part after the last level.</summary>
    public static int CurrentLevelId, ActualLevelId;

    public static CarSkinProduct characterSkinProduct;
    public static EnvironmentSkinProduct environmentSkinProduct;
    public static bool StartStage, WinStage;

    /// <summary>Hears whether a level was won, and of the coins.</summary>
    public static Action<object[]> messager;

    public LevelDatabase levelDatabase;
    public GameConfigurations gameConfigurations;
    public SkinStore store;

    /// <summary>For what the scene does to celebrate; gets the coins.</summary>
    public BoundEvent<int> won = new();

    public static int CarsSkinId { get => Preferences.GetInt(Kept + nameof(CarsSkinId)); set => Preferences.SetInt(Kept + nameof(CarsSkinId), value); }
    public static int EnvironmentSkinId { get => Preferences.GetInt(Kept + nameof(EnvironmentSkinId)); set => Preferences.SetInt(Kept + nameof(EnvironmentSkinId), value); }
    public static int CoinsCount { get => Preferences.GetInt(Kept + nameof(CoinsCount)); private set => Preferences.SetInt(Kept + nameof(CoinsCount), value); }

    public override void Start()
    {
        instance = this;
        // The skins come first, as LevelController.Init copies the chosen surroundings. If the
        // store finds none, the field keeps what it had.
        if (store.Selected<CarSkinProduct>(CarsSkinId).Exists(out CarSkinProduct cars)) characterSkinProduct = cars;
        if (store.Selected<EnvironmentSkinProduct>(EnvironmentSkinId).Exists(out EnvironmentSkinProduct surroundings)) environmentSkinProduct = surroundings;
        LevelController.Init();
        StartLevel(ActualLevelId, withLogo: true);
        (StartStage, WinStage) = (true, false);
    }

    static void StartLevel(int levelId, bool withLogo)
    {
        Level level = instance.levelDatabase.GetLevel(levelId);
        if (withLogo) LevelController.InitLevelWithLogo(level);
        else LevelController.InitLevel(level);
        CameraController.Init(level);
        CurrentLevelId = levelId;
        GameUIController.ShowLevel();
        StartGame();
    }

    static void StartGame()
    {
        StartStage = false;
        LevelController.LoadObstaclesAndCars();
        GameUIController.ShowSkip(true);
        CameraController.ChangeAngleToGamePosition(LevelController.CurrentLevel);
    }

    /// <summary>Puts the cars back. A level that is over, or has just begun, begins anew.</summary>
    public static void ReplayLevel()
    {
        // It has not started yet.
        if (instance == null || LevelController.isReplaying) return;
        // In the middle of a level only the cars are put back and the obstacles stay. isPlaying is
        // also false in a level's first second, while things still come in, so then the whole
        // level starts again.
        if (LevelController.isPlaying && !LevelController.isFinished) LevelController.ReplayLevel();
        else StartLevel(ActualLevelId, withLogo: true);
    }

    /// <summary>Counts as lost.</summary>
    public static void SkipLevel()
    {
        // The order matters: HideCars stops all running tasks and sets isFinished to false, so
        // after FinishLevel it would break off the obstacles' way out.
        LevelController.HideCars();
        LevelController.FinishLevel();
        FinishLevel(skip: true);
    }

    public static void FinishLevel(bool skip)
    {
        WinStage = true;
        // Counts the cars the level began with, since the list of cars in play is already empty
        // after a win.
        int reward = skip ? 0 : Reward(LevelController.CurrentLevel.movableObjects.Length, CurrentLevelId);
        // Added before the listeners are told, so they read the new count.
        CoinsCount += reward;
        GameUIController.ShowCoins();
        if (!skip) instance.won.Invoke(reward);
        messager?.Invoke([!skip, reward]);
        WinStage = false;
    }

    /// <summary>The coins for a level with so many cars.</summary>
    public static int Reward(int cars, int levelId)
    {
        // Small and large levels are evened out, with one step more for odd ids. 5 cars give 10,
        // raised to 14, so 42 coins, or 45 with an odd id; 10 cars give 60; 13 cars give 26,
        // lowered to 24, so 72 or 75.
        int c = cars * 2;
        if (c <= 14) c = 14 + levelId % 2;
        if (c >= 26) c = 24 + levelId % 2;
        return Math.Min(3 * c, MostCoins);
    }

    public static void NextLevel(bool withTransition)
    {
        CurrentLevelId++;
        ActualLevelId = Following(CurrentLevelId, ActualLevelId, instance.levelDatabase.LevelsCount);
        UITouchHandler.CanReplay = false;
        if (!withTransition)
        {
            StartLevel(ActualLevelId, StartStage);
            return;
        }
        LevelController.NextLevelTransition(instance.levelDatabase.GetLevel(ActualLevelId));
        GameUIController.ShowLevel();
        GameUIController.ShowSkip(true);
        CameraController.ChangeAngleToGamePosition(LevelController.CurrentLevel);
        WinStage = false;
    }

    /// <summary>After the last level any other one.</summary>
    static int Following(int next, int last, int count)
    {
        // With 30 levels, a next of 29 is played as it is, while 30 or more draws from 0 to 29
        // until the result differs from last. A single level must return here, or the loop below
        // would never end.
        if (next < count || count < 2) return Math.Min(next, count - 1);
        int drawn;
        do drawn = Chance.Range(0, count);
        while (drawn == last);
        return drawn;
    }

    public static void PreviousLevel()
    {
        // At level 0 nothing is counted down and the same level starts again.
        if (ActualLevelId > 0) CurrentLevelId = --ActualLevelId;
        StartLevel(ActualLevelId, StartStage);
    }

    public static void FirstLevel()
    {
        CurrentLevelId = ActualLevelId = 0;
        StartLevel(ActualLevelId, StartStage);
    }

    /// <summary>For developers: whatever drives is stopped first.</summary>
    public static void PrevLevelDev()
    {
        LevelController.DestroyLevel();
        PreviousLevel();
    }

    public static void FirstLevelDev()
    {
        LevelController.DestroyLevel();
        FirstLevel();
    }

    public static void CollectCoins(int n)
    {
        CoinsCount += n;
        GameUIController.ShowCoins();
    }

    public static void SpendCoins(int n) => CollectCoins(-n);

    public static void SetCarSkin(CarSkinProduct product)
    {
        characterSkinProduct = product;
        CarsSkinId = product.id;
        LevelController.RenewCars();
    }

    public static void SetEnvironmentSkin(EnvironmentSkinProduct product)
    {
        // Set before RenewEnvironment, which copies the surroundings from this field.
        environmentSkinProduct = product;
        EnvironmentSkinId = product.id;
        LevelController.RenewEnvironment();
    }

    public override void OnDestroy() => instance = null;
}
