/*
 * Brings the player and the boss together and lets one eat the other. OpenCheck takes both from
 * the level and starts Watch, which tests each frame whether they are near enough. Duel then stops
 * the player, fixes the meeting point and picks the winner, while Update, idle until isEnterBoss
 * is set, draws the two together. Update raises isBossArv and isPlayerAvr, and Duel waits for both
 * before the winner eats.
 */
using System.Collections;

namespace RiveraDazo.ZadeDud.EatFish;

public partial class EatFishGameMgr
{
    /// <summary>How far a duellist may be from the meeting point.</summary>
    const float Met = 3;

    /// <summary>From the meeting point, in shares of CheckDistance.</summary>
    [NotStored] public float progress_Player, progress_Boss;

    public void OpenCheck(EatFishVorqLevel level)
    {
        (player, boss) = (level.player, level.Boss);
        StartTask(Watch());
    }

    IEnumerator Watch()
    {
        while (!isEnterBoss && !isProgressFinish && player != null && boss != null)
        {
            CheckEnterBossProgress();
            foreach (CEatFishFish fish in enemies) fish.ShowDanger(player);
            boss.ShowDanger(player);
            PointOnward();
            yield return Wait.FrameEnd;
        }
    }

    public void CheckEnterBossProgress()
    {
        // Height is ignored: with CheckDistance 7 and the boss at x 20, the duel starts once the
        // player is past x 13.
        if (isEnterBoss || MathF.Abs(player.transform.position.x - boss.transform.position.x) >= CheckDistance) return;
        // One of them is on his way into a mouth: a duel would end the tasks that tell the result.
        if (player.isBeingEat || boss.isBeingEat) return;
        Managers.ui.ShowBossUI(true);
        Managers.Play("Bubble_Boss");
        Managers.Feel(HapticType.HeavyImpact);
        StartTask(Duel());
    }

    /// <summary>
    /// A tie goes to the boss: 50 against 50 is no win.
    /// </summary>
    public bool CheckWin() => boss.fishValue < player.fishValue;

    /// <summary>Half way to the other.</summary>
    public override Vector2 GetMovePos(Vector2 pos, Vector2 otherPos) => pos + (otherPos - pos).normalized * (Vector2.Distance(pos, otherPos) / 2);

    IEnumerator Duel()
    {
        ShowOnward(false);
        player.canMove = false;
        player.SetAllCollider(player.gameObject, false);
        boss.SetAllCollider(boss.gameObject, false);
        isEnterBoss = true;
        player.transform.eulerAngles = Vector3.zero;
        boss.transform.eulerAngles = new Vector3(0, -180, 0);
        meetPos = GetMovePos(player.transform.position, boss.transform.position);
        yield return ShowBoss(boss.transform.position);
        isPlayerWin = CheckWin();
        CEatFishFish loser = isPlayerWin ? boss : player;
        loser.SetAllSpriteOrder(loser.gameObject, CEatFishFish.Behind);
        // Who still swallows somebody can't be eaten.
        while (!isBossArv || !isPlayerAvr || loser.isEating) yield return Wait.FrameEnd;
        Managers.ui.ShowBossUI(false);
        if (isPlayerWin) player.EatEnemy(boss);
        else
        {
            // BeginStage left the boss at speed 0 to wait for the duel.
            boss.speed = 1;
            boss.EatEnemy(player);
        }
        StopTasks();
    }

    public override void Update()
    {
        if (!isEnterBoss || boss == null || player == null) return;
        float share = Clock.deltaTime, twice = Maths.Clamp01(2 * share);
        if (!isBossArv)
        {
            isBossArv = Meet(boss, share, out progress_Boss);
            // Kept: it leans by where the meeting point lies from the referee's own place.
            Vector2 lean = (meetPos - (Vector2)transform.position).normalized;
            boss.transform.eulerAngles += new Vector3(lean.x, lean.y, 0) * twice;
            if (!isPlayerWin) Swell(boss.transform, progress_Boss, ScaleOutSize);
        }
        if (!isPlayerAvr)
        {
            // The player covers twice the boss's share of the remaining way in a frame.
            isPlayerAvr = Meet(player, 2 * share, out progress_Player);
            // The meeting point has no z, so this is the referee's own z negated: at z 2 it is -2,
            // and the player turns towards 180 degrees.
            float depth = ((Vector3)meetPos - transform.position).z;
            player.transform.rotation = Rotation.Slerp(player.transform.rotation, Rotation.Euler(0, depth < 0 ? 180 : 0, 0), twice);
            if (isPlayerWin) Swell(player.transform, progress_Player, ScaleOutSize);
        }

        bool Meet(CEatFishFish fish, float part, out float progress)
        {
            Vector3 place = fish.transform.position;
            // Taken before the move: at 3.5 units and CheckDistance 7 progress is 0.5, and the
            // fish has not arrived yet, since that needs less than Met.
            float distance = Vector2.Distance(place, meetPos);
            progress = distance / CheckDistance;
            fish.transform.position = Vector3.Lerp(place, new Vector3(meetPos.x, meetPos.y, place.z), part);
            return distance < Met;
        }
    }
}
