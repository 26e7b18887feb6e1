using static TransRun.GameDefine;

namespace TransRun;

/// <summary>
/// Lets the hand point at the ride that suits the road: soon in the first levels and for a ride that is new, later only for somebody
/// who is stuck. Whoever learns gets time to look: everybody is slow until he has chosen.
/// </summary>
public class RideHint : Component
{
    /// <summary>Seconds, and metres a second below which somebody is stuck.</summary>
    const float SoonAfter = 0.25f, LateAfter = 2, Slow = 3;

    /// <summary>The share of the usual pace in a lesson, and after how many real seconds it ends.</summary>
    const float LessonPace = 0.2f, Patience = 4;

    /// <summary>Metres. A change for less road than this is not worth it.</summary>
    const float Short = 8;

    /// <summary>Levels in which the hand teaches.</summary>
    public int lessons = 2;

    /// <summary>Sees what rivals see.</summary>
    readonly AIControl eyes = new(EAIType.None);
    readonly HashSet<EPlayerType> known = new();
    EPlayerType shown, ridden;
    float waited, learned, pace = 1;

    public override void Start()
    {
        LevelStatic levels = StaticPool.Get<LevelStatic>();
        for (int i = 0; i < levels.Count; i++)
            if (levels.Get(i).Id < TransRunEnter.Instance.levelId) known.UnionWith(InGameUI.Offered(levels.Get(i)));
    }

    public override void Update()
    {
        PlayerControl player = WorldManager.Instance.Player;
        EPlayerType wanted = WorldManager.Instance.CurGameState == EGameState.Battle && player != null && !player.IsComplete && !player.IsChanging ? Wanted(player) : EPlayerType.None;
        if (player != null && player.CurPlayerType != ridden)
            // Whoever has just taken the wrong ride by himself gets no more time for it.
            (ridden, learned) = (player.CurPlayerType, wanted == EPlayerType.None ? 0 : Patience);
        bool isLesson = TransRunEnter.Instance.levelId <= lessons || !known.Contains(wanted);
        waited = wanted == EPlayerType.None || !isLesson && player.CurVelocityZ > Slow ? 0 : waited + Clock.deltaTime;
        if (waited < (isLesson ? SoonAfter : LateAfter)) wanted = EPlayerType.None;
        Teach(isLesson && wanted != EPlayerType.None);
        if (wanted == shown) return;
        shown = wanted;
        InGameUI ui = InGameUI.Instance;
        if (wanted == EPlayerType.None) ui.OverTutorial();
        // The canvas lies over everything: its places are those of the screen.
        else ui.StartTutorial(ui.mChangeBtnArr[(int)wanted - 1].transform.position);
    }

    /// <summary>Who never chooses loses at the usual pace.</summary>
    void Teach(bool learns)
    {
        if (learns) learned += Clock.unscaledDeltaTime;
        float wanted = learns && learned < Patience ? LessonPace : 1;
        if (wanted == pace) return;
        pace = Clock.timeScale = wanted;
        // Still one step for each picture.
        Clock.fixedDeltaTime = TransRunEnter.Step * wanted;
    }

    /// <returns>None when the player already has the best that there is.</returns>
    EPlayerType Wanted(PlayerControl player)
    {
        // Rivals take a wall below them for a cliff, and glide off it.
        EPlayerType best = Best(player.CurRoadType == ERoadType.RockClimb ? PERFECT_MATCH_DICT[ERoadType.RockClimb] : eyes.GetSuitable(player));
        if (best == player.CurPlayerType) return EPlayerType.None;
        // A strip of sand between two pools is soon over.
        RoadItem next = WorldManager.Instance.RoadMgr.GetRoadItemByZ(player.transform.position.z + Short);
        bool isShort = player.CurRoadType == ERoadType.PoolSteep && next != null && Best(PERFECT_MATCH_DICT.GetValueOrDefault(next.CurRoadType, [])) == player.CurPlayerType;
        return isShort ? EPlayerType.None : best;
    }

    /// <returns>None when the level offers nothing that suits.</returns>
    internal static EPlayerType Best(IReadOnlyList<EPlayerType> suitable) => suitable.FirstOrDefault(type => InGameUI.Instance.ChangeTypeArr.Contains(type));
}
