using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Lets the hand point at the ride that suits the road: soon in the first levels, later only for somebody who is stuck.</summary>
public class RideHint : Component
{
    /// <summary>Seconds, and metres a second below which somebody is stuck.</summary>
    const float SoonAfter = 0.25f, LateAfter = 2, Slow = 3;

    /// <summary>Levels in which the hand teaches.</summary>
    public int lessons = 2;

    /// <summary>Sees what rivals see.</summary>
    readonly AIControl eyes = new(EAIType.None);
    EPlayerType shown;
    float waited;

    public override void Update()
    {
        PlayerControl player = WorldManager.Instance.Player;
        EPlayerType wanted = WorldManager.Instance.CurGameState == EGameState.Battle && player != null && !player.IsComplete ? Wanted(player) : EPlayerType.None;
        bool isLesson = TransRunEnter.Instance.levelId <= lessons;
        waited = wanted == EPlayerType.None || !isLesson && player.CurVelocityZ > Slow ? 0 : waited + Clock.deltaTime;
        if (waited < (isLesson ? SoonAfter : LateAfter)) wanted = EPlayerType.None;
        if (wanted == shown) return;
        shown = wanted;
        InGameUI ui = InGameUI.Instance;
        if (wanted == EPlayerType.None) ui.OverTutorial();
        // The canvas lies over everything: its places are those of the screen.
        else ui.StartTutorial(ui.mChangeBtnArr[(int)wanted - 1].transform.position);
    }

    /// <returns>None when the player already has the best that there is.</returns>
    EPlayerType Wanted(PlayerControl player)
    {
        IReadOnlyList<EPlayerType> offered = InGameUI.Instance.ChangeTypeArr;
        foreach (EPlayerType type in eyes.GetSuitable(player))
            if (offered.Contains(type)) return type == player.CurPlayerType ? EPlayerType.None : type;
        return EPlayerType.None;
    }
}
