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

    /// <summary>The last bit of a move. Sideways only: a tile that he picks up meanwhile lifts him.</summary>
    readonly Tween[] arrival = new Tween[2];

    IEnumerator CoPlayerStartMove(Vector3 targetPos)
    {
        IsFirstRun = true;
        float step = Clock.deltaTime * FirstRunSpeed;
        Transform hero = Player.transform;
        while (Vector3.Distance(targetPos with { y = 0 }, hero.position with { y = 0 }) > 0.1f)
        {
            if (!isFinal) anim.SetBool("Run", true);
            Vector3 target = targetPos with { y = hero.position.y };
            hero.position = Vector3.MoveTowards(hero.position, target, step);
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
        if (args is not [string direction, ..] || point == null) return;
        Transform next = Neighbour(direction);
        if (next == null)
        {
            Refuse();
            return;
        }
        nextPoint = next.GetComponent<PointInfo>();
        bool isEnemy = nextPoint.EnemyInfo != null;
        SetPlayerMove(isEnemy ? point.GetEnemyFontPoint(next).position : next.position, isEnemy, next.position);
    }

    /// <summary>There is no way: he shakes his head.</summary>
    void Refuse()
    {
        Effects.Show("Refuse", body.transform.position);
        if (!Tweens.IsPlaying(textMesh.transform)) textMesh.transform.PunchScale(Vector3.one * 0.3f, 0.3f);
    }

    public void SetPlayerMove(Vector3 targetPos, bool isEnemy, Vector3 finalPos)
    {
        (moveRate, IsMoving) = (0, true);
        foreach (Tween last in arrival) last?.Stop();
        CoDelegator.Coroutine(CoPlayerRotate(targetPos, body.transform.position));
        (tempTarget, tempIsEnemy, tempFinalPos, tempStartPos) = (targetPos, isEnemy, finalPos, Player.transform.position);
        tempMoveTime = Vector3.Distance(tempStartPos, targetPos) / MOVE_SPEED;
    }

    public void PlayerMove()
    {
        moveRate += Clock.deltaTime / tempMoveTime;
        Transform hero = Player.transform;
        Vector3 at = hero.position;
        hero.position = Vector3.Lerp(at, tempTarget with { y = at.y }, MathF.Min(moveRate, 1));
        if (Vector3.Distance(hero.position with { y = 0 }, tempTarget) >= 0.2f) return;
        arrival[0] = hero.TweenPositionAxis(0, tempTarget.x, 0.2f);
        arrival[1] = hero.TweenPositionAxis(2, tempTarget.z, 0.2f);
        PlayerMoveOver();
    }

    public void PlayerMoveOver()
    {
        IsMoving = false;
        if (tempIsEnemy) CoDelegator.Coroutine(CoPlayerJump(nextPoint.EnemyInfo.transform.position, tempStartPos, false));
        else TrySprint();
    }

    IEnumerator CoPlayerRotate(Vector3 targetPos, Vector3 selfPos)
    {
        IsRotating = true;
        float rate = ROTATION_SPEED;
        Vector3 way = (targetPos - selfPos) with { y = 0 };
        Transform turned = rotateBody.transform;
        if (way != Vector3.zero)
        {
            Rotation goal = Rotation.LookRotation(way);
            while (turned != null && rate < 1 && Vector3.Angle(way, turned.forward) > 0.1f)
            {
                rate = MathF.Min(1, rate + Clock.deltaTime * 1.5f);
                turned.rotation = Rotation.Lerp(turned.rotation, goal, rate);
                yield return null;
            }
            if (turned != null) turned.rotation = goal;
        }
        IsRotating = false;
    }
}
