namespace DadorevUvurazEnter;

/// <summary>The catalogue of all kinds of bubbles. Place 0 is the empty cell.</summary>
public class LevelEditorBase : Component
{
    public static LevelEditorBase THIS;

    public List<ItemKind> items = new();

    // For a shop and for lives that run out, which the client has no place for.
    public int CapOfLife = 5;
    public float TotalTimeForRestLifeHours, TotalTimeForRestLifeMin = 15, TotalTimeForRestLifeSec = 60;
    public int CostIfRefill = 12, FirstGems = 20, FailedCost = 12, ExtraFailedMoves = 5, ExtraFailedSecs = 30, rewardedGems = 1;
    public bool showPopupScores = true, enableInApps, enableUnityAds, enableGoogleMobileAds, enableChartboostAds;

    public override void Awake() => THIS = this;
}
