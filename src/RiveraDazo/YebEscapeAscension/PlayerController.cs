/*
 * Carries the handle along the drawn points and reports to WorldManager how the figure fares.
 * InitStartPos must come first, since it fetches the figure that the other methods use.
 * OnStartDraw then joins and frees the figure, and OnStartRun with StartMove sets the handle
 * going. The end of the path or one of the OnTrigger methods makes the handle let go, after which
 * FixedUpdate counts the time until the attempt is lost.
 */
using RiveraDazo.Kits;
using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>Moves the handle along the drawn way, and turns what the figure meets into luck or misfortune.</summary>
public class PlayerController : Component, IBattleStateListener
{
    /// <summary>Seconds that one who has let go may take to reach the goal.</summary>
    const float LongestFall = 5;

    /// <summary>Seconds after which one who lies still will not get there any more.</summary>
    const float StillLying = 0.8f;

    /// <summary>From the handle down to the figure's feet.</summary>
    static readonly Vector3 hanging = new(-0.04f, -2.144f, 0);

    [Stored("mHandle")] HandleBehaviour mHandle;

    /// <summary>Units a second.</summary>
    [Stored("mMoveSpeed")] float mMoveSpeed;

    RoleBehaviour mRole;
    Vector3 mStartPos;
    Vector3[] mMovePosArr;
    int mMovePosNum, mCurPosIndex;
    bool mIsMoving;
    float mElpaseTimeWhenBroken, mStillTime;

    public void InitStartPos(ERoleType roleType, Vector3 startPos, EFaceType faceType)
    {
        if (mRole != null)
        {
            // If the old arms stayed in the list, its count would no longer fit the joints and
            // ConnectJoint would join nothing.
            mHandle.ClearConnectBody();
            PrefabPoolManager.Instance.Recycle(mRole.gameObject);
        }
        mRole = PrefabPoolManager.Instance.Get(RolePath(roleType)).GetComponent<RoleBehaviour>();
        mRole.transform.SetParent(transform, false);
        mRole.transform.localPosition = hanging;
        mHandle.AddConnectBody(mRole.LeftArmRigidbody);
        mHandle.AddConnectBody(mRole.RightArmRigidbody);
        transform.position = mStartPos = startPos;
        mCurPosIndex = 0;
        mIsMoving = false;
        if (faceType is EFaceType.Right or EFaceType.Left) transform.localEulerAngles = new Vector3(0, faceType == EFaceType.Left ? 180 : 0, 0);
    }

    /// <summary>
    /// WorldManager calls this right after OnStartRun, in the same call, so the points are there
    /// before the next physics step moves the handle.
    /// </summary>
    public void StartMove(Vector3[] posArr, int posNum) => (mMovePosArr, mMovePosNum) = (posArr, posNum);

    public override void FixedUpdate()
    {
        if (mIsMoving) Move(mMoveSpeed * Clock.fixedDeltaTime);
        if (!mHandle.IsBroken || WorldManager.Instance.CurGameState != EGameState.Running) return;
        mElpaseTimeWhenBroken += Clock.fixedDeltaTime;
        if (mElpaseTimeWhenBroken > LongestFall) WorldManager.Instance.OnFail();
        else if (mStillTime < StillLying && (mStillTime = mRole.LiesStill ? mStillTime + Clock.fixedDeltaTime : 0) >= StillLying)
        {
            // Nobody need wait for the rest of that time.
            mRole.GetComponentInChildren<Mood>().GiveUp();
            AgainButton.Remind();
        }
    }

    /// <summary>
    /// Spends one step's length over as many legs as it covers, so the speed does not depend on how
    /// close the points lie. With points 0.3 apart and a step of 0.5, it uses 0.3 to reach the next
    /// point and goes 0.2 into the leg after it.
    /// </summary>
    void Move(float step)
    {
        // A mere tap leads nowhere.
        if (mMovePosNum < 2)
        {
            OnMoveComplete();
            return;
        }
        Vector3 place = mHandle.Body.position;
        while (true)
        {
            Vector3 target = mMovePosArr[mCurPosIndex + 1];
            float distance = Vector3.Distance(place, target);
            if (step < distance)
            {
                place = Vector3.MoveTowards(place, target, step);
                break;
            }
            place = target;
            step -= distance;
            // The index is that of the point last reached, so with 3 points the path ends when it
            // becomes 2. Going on would read past the last drawn point.
            if (++mCurPosIndex < mMovePosNum - 1) continue;
            OnMoveComplete();
            break;
        }
        // Reached on the final step too, so the handle still arrives at the last point after it
        // has let go.
        mHandle.Body.MoveTo(place);
    }

    public void OnMoveComplete()
    {
        mIsMoving = false;
        LetGo();
    }

    /// <summary>
    /// Leaves mIsMoving alone: a handle that has lost its figure goes on to the end of its path.
    /// </summary>
    void LetGo()
    {
        if (!mHandle.IsBroken) mHandle.BreakJoint();
    }

    /// <summary>Something knocked the figure off the handle.</summary>
    public void OnTriggerBreak()
    {
        LetGo();
        if (WorldManager.Instance.CurGameState == EGameState.Running) SoundManager.Instance.PlayDamage(mRole.RoleType);
    }

    public void OnTriggerDead(EFxHitType eFxHitType)
    {
        LetGo();
        // Several hits may come for one figure; only the first after a reset changes its look,
        // cries and reports the failure.
        if (mRole.IsDead) return;
        if (eFxHitType is EFxHitType.Fire or EFxHitType.DropMagma) mRole.ChangeCharring();
        mRole.TriggerDead();
        SoundManager.Instance.PlayDead(mRole.RoleType);
        WorldManager.Instance.OnFail();
    }

    /// <returns>Whether the figure came alive.</returns>
    public bool OnTriggerDestination()
    {
        LetGo();
        if (mRole.IsDead) return false;
        WorldManager.Instance.OnSuccess();
        return true;
    }

    public void OnStartDraw()
    {
        mHandle.ConnectJoint();
        mRole.StartReady();
        mHandle.Ani.Stop();
    }

    public void OnStartRun()
    {
        mCurPosIndex = 0;
        mIsMoving = true;
        mElpaseTimeWhenBroken = mStillTime = 0;
        mHandle.Ani.Play();
    }

    public void OnResetBattle(float t)
    {
        // The same t goes to the figure, so both are back together. The joints are joined again
        // only at the next OnStartDraw.
        mHandle.transform.TweenLocalPosition(Vector3.zero, t);
        mRole.ResetTrans(t);
        (mMovePosArr, mMovePosNum) = (null, 0);
        mIsMoving = false;
        mHandle.Ani.Stop();
    }

    public void OnBattleResult(bool isWin) { }
}
