/*
 * Takes the player from point to point. A PlayerMove message picks the neighbour in the swiped
 * direction: without one he is refused, otherwise SetPlayerMove stores the goal and PlayerMove,
 * called each frame while IsMoving, brings him there. PlayerMoveOver then starts the leap at an
 * enemy or tries the final sprint. The temp fields hold one move and are overwritten by the next.
 */
using System.Collections;

namespace NumberDuelEnter;

// From point to point.
public partial class PlayerMgr
{
    const float MOVE_SPEED = 10, ROTATION_SPEED = 0.2f, FirstRunSpeed = 5;

    /// <summary>Running to his first point; on the way to another; turning.</summary>
    public bool IsFirstRun, IsMoving, IsRotating;

    float moveRate, tempMoveTime;
    Vector3 tempTarget, tempFinalPos, tempStartPos;
    bool tempIsEnemy;
    RunningTask playerMove;
    GameObject aim;

    /// <summary>His last swipe led nowhere.</summary>
    public bool isRefused;

    /// <summary>The last bit of a move. Sideways only: a tile that he picks up meanwhile lifts him.</summary>
    readonly Tween[] arrival = new Tween[2];

    IEnumerator CoPlayerStartMove(Vector3 targetPos)
    {
        IsFirstRun = true;
        float step = Clock.deltaTime * FirstRunSpeed;
        Transform hero = Player.transform;
        while (Vector3.Distance(targetPos with { y = 0 }, hero.position with { y = 0 }) > 0.1f)
        {
            // FinalMove switches the running motion off, and it must not come on again here.
            if (!isFinal) anim.SetBool("Run", true);
            Vector3 target = targetPos with { y = hero.position.y };
            hero.position = Vector3.MoveTowards(hero.position, target, step);
            // The last 0.3 is jumped, which ends the loop: its limit is 0.1.
            if (Vector3.Distance(hero.position, target) < 0.3f) hero.position = target;
            yield return null;
        }
        IsFirstRun = false;
        anim.SetBool("Run", false);
        CameraMgr.Instance.StartMove();
    }

    Transform Neighbour(string direction) => point == null ? null : direction switch
    {
        "Forward" => point.ForwardPoint, "Back" => point.BackPoint, "Left" => point.LeftPoint, "Right" => point.RightPoint, _ => null,
    };

    /// <summary>While the finger is still down, a ring shows where he would go.</summary>
    /// <param name="direction">Null hides it.</param>
    public void Aim(string direction)
    {
        Transform next = Neighbour(direction);
        if (aim != null) aim.SetActive(next != null);
        if (next == null) return;
        if (aim == null) aim = GameObjectPool.Instance.CreateObject("Aim", LocalAssetMgr.Instance.Load_Prefab("Aim"), next.position, Rotation.identity);
        aim.transform.position = next.position;
    }

    void OnPlayerMove(object[] args)
    {
        // The point is null until a PlayerEnter message has come, so earlier swipes are dropped.
        if (args is not [string direction, ..] || point == null) return;
        Transform next = Neighbour(direction);
        if (next == null)
        {
            Refuse(direction);
            return;
        }
        isRefused = false;
        nextPoint = next.GetComponent<PointInfo>();
        bool isEnemy = nextPoint.EnemyInfo != null;
        // With an enemy there he walks only to the spot that his present point gives for it; the
        // leap covers the rest.
        SetPlayerMove(isEnemy ? point.GetEnemyFontPoint(next).position : next.position, isEnemy, next.position);
    }

    /// <summary>Whether somebody stronger stands there.</summary>
    public bool IsRuin(string direction)
    {
        Transform next = Neighbour(direction);
        EnemyMgr enemy = next == null ? null : next.GetComponent<PointInfo>().EnemyInfo;
        return enemy != null && enemy.BattleNum > battleNum;
    }

    /// <returns>The point next to him that leads to the nearest thing that he can take; null where there is none.</returns>
    public Transform Advice()
    {
        // CoTileToBig tags a tile as Tile when he takes it in, so it no longer counts as a thing
        // to find.
        Vector3[] things = [.. FindObjects<TilePiece>().Where(tile => tile.tag != "Tile").Select(tile => tile.transform.position), .. FindObjects<Chest>().Select(chest => chest.transform.position)];
        var seen = new HashSet<Transform> { point.transform };
        // Breadth first, so the fewest steps win, not the shortest distance. Each entry carries
        // the first step of its way: for a tile two points off, by A and then B, the answer is A.
        var open = new Queue<(PointInfo at, Transform first)>([(point, null)]);
        while (open.TryDequeue(out var next))
            foreach (Transform near in new[] { next.at.ForwardPoint, next.at.BackPoint, next.at.LeftPoint, next.at.RightPoint })
            {
                if (near == null || !seen.Add(near)) continue;
                PointInfo info = near.GetComponent<PointInfo>();
                Transform first = next.first != null ? next.first : near;
                if (info.EnemyInfo != null)
                {
                    // An equal number can be beaten. A stronger enemy is not queued, so no way
                    // leads through him.
                    if (info.EnemyInfo.BattleNum <= battleNum) return first;
                }
                else if (things.Any(thing => Vector3.Distance(thing with { y = 0 }, near.position) < 0.8f)) return first;
                else open.Enqueue((info, first));
            }
        return null;
    }

    /// <summary>There is no way, or none that he should go: he bumps against the air.</summary>
    public void Refuse(string direction)
    {
        isRefused = true;
        Vector3 way = direction switch { "Forward" => Vector3.forward, "Back" => Vector3.back, "Left" => Vector3.left, _ => Vector3.right };
        if (!Tweens.IsPlaying(rotateBody.transform)) rotateBody.transform.PunchPosition(way * 0.5f, 0.3f, 2);
        Effects.Show("Refuse", body.transform.position);
        if (!Tweens.IsPlaying(textMesh.transform)) textMesh.transform.PunchScale(Vector3.one * 0.3f, 0.3f);
    }

    public void SetPlayerMove(Vector3 targetPos, bool isEnemy, Vector3 finalPos)
    {
        (moveRate, IsMoving) = (0, true);
        // These may still be pulling him to the last point, against the new move.
        foreach (Tween last in arrival) last?.Stop();
        CoDelegator.Coroutine(CoPlayerRotate(targetPos, body.transform.position));
        (tempTarget, tempIsEnemy, tempFinalPos, tempStartPos) = (targetPos, isEnemy, finalPos, Player.transform.position);
        tempMoveTime = Vector3.Distance(tempStartPos, targetPos) / MOVE_SPEED;
    }

    public void PlayerMove()
    {
        // The share grows with time but is taken of the way still left, so he speeds up and comes
        // close before tempMoveTime is over: 5 metres give 0.5 seconds, and he needs less. At a
        // share of 1 he is put right on the target.
        moveRate += Clock.deltaTime / tempMoveTime;
        Transform hero = Player.transform;
        Vector3 at = hero.position;
        hero.position = Vector3.Lerp(at, tempTarget with { y = at.y }, MathF.Min(moveRate, 1));
        // Only his own height is dropped here, so the target must itself lie near height zero for
        // the move to end.
        if (Vector3.Distance(hero.position with { y = 0 }, tempTarget) >= 0.2f) return;
        arrival[0] = hero.TweenPositionAxis(0, tempTarget.x, 0.2f);
        arrival[1] = hero.TweenPositionAxis(2, tempTarget.z, 0.2f);
        PlayerMoveOver();
    }

    public void PlayerMoveOver()
    {
        // Cleared first, as TrySprint does nothing while he moves.
        IsMoving = false;
        if (tempIsEnemy) CoDelegator.Coroutine(CoPlayerJump(nextPoint.EnemyInfo.transform.position, tempStartPos, false));
        else TrySprint();
    }

    IEnumerator CoPlayerRotate(Vector3 targetPos, Vector3 selfPos)
    {
        IsRotating = true;
        // The rate starts at 0.2 and gains 1.5 a second, so a turn takes about 0.53 seconds at
        // most (0.8 / 1.5).
        float rate = ROTATION_SPEED;
        Vector3 way = (targetPos - selfPos) with { y = 0 };
        Transform turned = rotateBody.transform;
        if (way != Vector3.zero)
        {
            Rotation goal = Rotation.LookRotation(way);
            // The figure can be destroyed in mid-turn when the board is rebuilt; the null test
            // then ends the loop.
            while (turned != null && rate < 1 && Vector3.Angle(way, turned.forward) > 0.1f)
            {
                rate = MathF.Min(1, rate + Clock.deltaTime * 1.5f);
                turned.rotation = Rotation.Lerp(turned.rotation, goal, rate);
                yield return null;
            }
            if (turned != null) turned.rotation = goal;
        }
        // Cleared also where there was nothing to turn, or isBusy would stay true and block his
        // swipes.
        IsRotating = false;
    }
}
