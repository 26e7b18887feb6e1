namespace DovoriDozezoriEnter;

/// <summary>From wall to wall.</summary>
public partial class AIEnemy
{
    /// <summary>Nearer to a wall there is no way.</summary>
    const float LeastWay = 1;

    /// <summary>From the middle of a border wall.</summary>
    const float BeforeBoundary = 0.75f;

    /// <summary>Ways by the quarter turns in which a board places somebody.</summary>
    static readonly int[] wayOfQuarter = [2, 1, 3, 0];

    /// <summary>Seconds of a turn at a wall.</summary>
    public float rotateSpeed = 1;
    float rotateSpeedOld;
    [NotStored] public bool moveBoolIng;

    /// <summary>A number of <see cref="Facing.Ways"/>.</summary>
    public int moveDirection;
    int oldMoveDirection = -1;

    /// <summary>How it was placed, in quarter turns; -1 for askew.</summary>
    int facing;
    public Vector3 endPoint;

    /// <summary>How far it stops from what stands there.</summary>
    public float desObst = 1;
    Rotation endQu = Rotation.identity;
    Tween tweener;

    /// <summary>Looks for a way, turns there, and walks.</summary>
    /// <param name="start">At once.</param>
    /// <param name="start2">The way in which the board has placed it, if there is room.</param>
    public void Test(bool start, bool start2)
    {
        moveBoolIng = false;
        Vector3 own = transform.position;
        var free = new Dictionary<int, RayHit>();
        for (int i = 0; i < Facing.Ways.Length; i++)
            if (Physics.Raycast(own, Facing.Ways[i], out RayHit hit, 100, DatasInfo.instance.layerMask) && Vector3.Distance(own, hit.point) > LeastWay) free.Add(i, hit);
        if (free.Count == 0) return;

        int placed = start2 && facing >= 0 ? wayOfQuarter[facing] : -1;
        // Left and right, up and down are neighbours: the last bit turns a way round.
        int back = start2 || oldMoveDirection < 0 || free.Count == 1 ? -1 : oldMoveDirection ^ 1;
        int[] ways = free.Keys.Where(w => w != back).ToArray();
        int way = free.ContainsKey(placed) ? placed : ways[Chance.Range(0, ways.Length)];
        // Kept: of two ways to the same thing the first one is taken.
        moveDirection = oldMoveDirection = free.Keys.Order().First(w => free[w].gameObject == free[way].gameObject);
        SetEnd(free[moveDirection]);
        TurnToWay(start ? 0.1f : CountCharge());
    }

    void SetEnd(RayHit hit)
    {
        Vector3 own = transform.position;
        if (hit.gameObject.tag == nameof(Obst.Obstacle))
        {
            if (hit.gameObject.GetComponentInChildren<ObstaclesBox>().Exists(out ObstaclesBox box)) desObst = box.desObst;
            endPoint = Facing.Before(moveDirection, hit.point, own, desObst, Height);
        }
        else if (hit.gameObject.tag == nameof(Obst.Boundary)) endPoint = Facing.Before(moveDirection, hit.transform.position, own, BeforeBoundary, Height);
    }

    /// <returns>Seconds of the next turn: a charge turns at once, and ends after some ways.</returns>
    float CountCharge()
    {
        if (ai17AtkTime2Bool && ++moveNum > moveNumAll)
        {
            moveNum = 0;
            (enemyPropItem.moveSpeed, rotateSpeed) = (moveSpeedOld, rotateSpeedOld);
            ai17AtkTime2Bool = false;
        }
        return rotateSpeed;
    }

    void TurnToWay(float seconds)
    {
        endQu = Rotation.Euler(0, Facing.Turns[moveDirection], 0);
        tweener?.Stop();
        tweener = rotateObj.TweenRotation(new Vector3(0, Facing.Turns[moveDirection], 0), seconds).OnEnd(() =>
        {
            if (dieBool || jumpEndStop || isBomber) return;
            PlayAnim(ai17AtkTime2Bool ? AnimName.Run : walkAnimName, ai17AtkTime2Bool);
            moveBoolIng = true;
            if (!EnemyPool.instance.aiMoveBool) PlayAnim(idleAnimName, true);
        });
    }

    void MoveIng()
    {
        if (!moveBoolIng || stopBool) return;
        atTestBool = false;
        transform.position = Vector3.MoveTowards(transform.position, endPoint, enemyPropItem.moveSpeed * Clock.deltaTime);
        if (Vector3.Distance(transform.position, endPoint) <= 0.01f)
        {
            transform.position = endPoint;
            Test(false, false);
        }
        if (!attackBool && !moveAttackBool && !isBomber) PlayAnim(ai17AtkTime2Bool ? AnimName.Run : walkAnimName, false);
    }
}
