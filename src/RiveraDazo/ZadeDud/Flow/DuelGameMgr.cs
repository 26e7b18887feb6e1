using System.Collections;

namespace RiveraDazo.ZadeDud;

/// <summary>The referee of a level that can end with a duel: player and boss swim to a meeting point, and there one eats the other.</summary>
public abstract class DuelGameMgr : ZadeDudGameMgr
{
    /// <summary>The camera shows the boss for so long, and then both for as long.</summary>
    const float BossTime = 1.5f;

    /// <summary>They have reached the meeting point.</summary>
    [NotStored] public bool isBossArv, isPlayerAvr;
    [NotStored] public bool isEnterBoss, isPlayerWin;
    [NotStored] public Vector2 meetPos;

    protected static IEnumerator ShowBoss(Vector3 place)
    {
        Managers.cameras.follower.SetPos(place, 8);
        yield return Wait.Seconds(BossTime);
        Managers.cameras.follower.ResumeFollow();
        yield return Wait.Seconds(BossTime);
    }

    /// <summary>On the way to the other, four fifths along.</summary>
    public virtual Vector2 GetMovePos(Vector2 pos, Vector2 otherPos) => pos + (otherPos - pos) * 0.8f;

    /// <summary>The winner grows on the second half of his way.</summary>
    protected static void Swell(Transform fish, float progress, Vector3 size)
    {
        if (progress < 0.5f && fish.localScale.x < size.x) fish.localScale = Vector3.Lerp(fish.localScale, size, 2 * Clock.deltaTime);
    }
}
