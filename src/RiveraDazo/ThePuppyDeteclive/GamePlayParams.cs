namespace ThePuppyDeteclive;

/// <summary>What all parts of the game share. It outlives the levels; each puts it back when it ends.</summary>
public static class GamePlayParams
{
    public static int LevelIndex;

    /// <summary>Breeds, and props. The first levels introduce one of each.</summary>
    public static int DogTypeTotal = 5, PropTotal = 3;

    public static GameCurrentState GameCurrentState = GameCurrentState.NotStarted;

    /// <summary>Of the new dog that was shown; -1 without one.</summary>
    public static float NewDogAnimeSpeed = -1;

    public static readonly BindableProperty<float> EachReduction = new();
    public const float MINTIMERCOUNTER = 0.001f;
    public static readonly TypeEventSystem MainEventSystem = new();

    /// <summary>How much of the time bar is gone in a second.</summary>
    public static float RoundSpeed = 1;

    public static readonly BindablePropertyCompare<int> Heart = new();
    public const int MAXHEART = 3;
    public static readonly BindablePropertyDiff<int> MaxHeart = new();
    public static readonly BindablePropertyCompare<int> ClearRoundMaxHeart = new();

    /// <summary>What answers taps in this level.</summary>
    public static readonly List<DogBase> _dogFuncsAll = new();

    /// <summary>From 1.</summary>
    public static readonly BindablePropertyCompare<int> RoundCounter = new(1);

    /// <summary>So many dogs have to be found in a round, and so many are.</summary>
    public static readonly BindableProperty<int> GoNextRoundDogNum = new();
    public static readonly BindablePropertyCompare<int> CurrentRoundCorrectDogNum = new();

    /// <summary>Seconds in which the time bar is filled anew.</summary>
    public static int ResetTimerWaitTime = 3;

    /// <summary>The last round, in which dogs walk by.</summary>
    public static bool IsClearRound;

    /// <summary>The layer's number.</summary>
    public static LayerMask UILayerIndex => LayerMask.NameToLayer("L13");

    public static bool IsRestartBtnClicked, IsReturnBtnClicked;

    // Seconds.
    public static float ShowNewDogWaitTimePre = 1, ShowNewDogWaitTimeMid = 1, ShowNewDogWaitTimeAft = 1;
    public static float PermutationWaitTimePre, PermutationWaitTimeMid, PermutationWaitTimeAft;
    public static float UITutorialWaitTimePre = 0.2f, UITutorialWaitTimeAf = 2.8f;
    public static float FreezeWaitTimePre = 2.5f, FreezeWaitTimeAf = 0.5f;

    /// <summary>The level is a wide field that is pulled sideways.</summary>
    public static bool IsScrollLevel;
    public static bool IsFirstRound = true;

    public static bool HeartIsFull => Heart.Value > 2;
    public static bool HeartIsFullAtClearRound => Heart.Value == ClearRoundMaxHeart.Value;
    public static bool HeartClean => Heart.Value == 0;
    public static bool HeartCleanAtClearRound => Heart.Value == 0;
    public static float ShowNewDogWaitTimeTotal => ShowNewDogWaitTimeAft + ShowNewDogWaitTimeMid + ShowNewDogWaitTimePre;

    /// <summary>Each fourth level is a wide field.</summary>
    public static bool IsScroll(int level) => level % 4 == 0;

    public static void AddDogFuncToParams(DogBase dog) => _dogFuncsAll.Add(dog);

    /// <summary>No dog that stands there can be tapped any more.</summary>
    public static void ClearDogFunc()
    {
        foreach (DogBase dog in _dogFuncsAll)
            if (dog != null) dog.DestroyScriptSelf();
    }
}
