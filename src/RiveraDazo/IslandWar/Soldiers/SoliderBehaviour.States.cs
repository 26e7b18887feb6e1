/*
 * Runs a soldier's battle as a state machine, one step a frame. UpdateNewState only sets
 * mTargetState; the next Update copies it to mCurState, runs the entry step once and then the
 * state's own step. Think picks a target, Move walks to it and Atk strikes on a cooldown; a lost
 * target leads back to Think. Dead takes the unit out of the battle and recycles it. ToBattle must
 * have enabled the agent before the start delay can run.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

public abstract partial class SoliderBehaviour
{
    /// <summary>Seconds between two looks at the target's distance, and between two looks around while he walks.</summary>
    const float CheckEvery = 0.2f, LookEvery = 1;

    /// <summary>Shots fly so high above the ground.</summary>
    const float EyeHeight = 5;

    /// <summary>Of hits on the way of a shot.</summary>
    static readonly RayHit[] hits = new RayHit[15];

    /// <summary>Where he walked to when he last looked for a way, and when that was.</summary>
    Vector3 mDestination;
    bool mHasDestination;
    float mLastFindTime = float.MinValue;

    public override void Update()
    {
        // ToBattle sets a random delay of up to 0.1 seconds, so soldiers who land together do not
        // all start thinking in one frame. -1 marks it as used up.
        if (mStartDelayTime >= 0 && mAgent.enabled && mTargetState == ESoliderState.Idle)
        {
            mStartDelayTime -= Clock.deltaTime;
            if (mStartDelayTime <= 0)
            {
                mStartDelayTime = -1;
                UpdateNewState(ESoliderState.Think);
            }
        }
        if (mTargetState != mCurState)
        {
            // Nothing else halts the agent on a change of state: without this he would slide on
            // while he strikes.
            if (mCurState == ESoliderState.Move) StopMoving();
            mCurState = mTargetState;
            EnterState();
        }
        RunState();
        // The next read of Position fetches the transform again; later reads share that value
        // until the end of the next Update.
        mIsUpdatePos = true;
    }

    void StopMoving()
    {
        mAnimator.SetBool(BOOL_ISMOVE, false);
        mAgent.isStopped = true;
    }

    void EnterState()
    {
        if (mCurState is ESoliderState.Think or ESoliderState.Over) mAnimator.SetBool(BOOL_ISMOVE, false);
        if (mCurState is ESoliderState.Move or ESoliderState.Atk) Notice();
        if (mCurState != ESoliderState.Dead) return;
        // A Bombman has already placed his own explosion.
        if (SoliderType != ESoliderType.Bombman)
        {
            GameObject puff = Battle.Place(mCampType == ECampType.Enemy ? KEY_SOLIDER_DEATH_RED : KEY_SOLIDER_DEATH_BLUE, transform.position + Vector3.up * 5, Rotation.identity);
            PrefabPoolManager.Instance.Recycle(puff, 1);
        }
        // The push must end before the object goes back to the pool, and the unit must leave the
        // battle before it is recycled.
        ClearBeatBack();
        Battle.RemoveBattleUnit(this);
        Battle.OnBattleUnitDead(this);
        OnRecycle();
    }

    void RunState()
    {
        switch (mCurState)
        {
            case ESoliderState.Think: Think(); break;
            case ESoliderState.Move: Move(); break;
            case ESoliderState.Atk: Attack(); break;
        }
    }

    void Attack()
    {
        // ToBattle sets the last strike to float.MinValue, so the first one comes at once. Until
        // the cooldown is over, a target that walks away goes unnoticed.
        if (Clock.time - mLastAtkTime <= mAtkCD) return;
        // A lit fuse cannot be put out: a Bombman goes on without a target in range, and does not
        // turn to face one.
        bool isBomb = SoliderType == ESoliderType.Bombman;
        if (!isBomb && !IsInAtkRange())
        {
            UpdateNewState(ESoliderState.Think);
            return;
        }
        mLastAtkTime = Clock.time;
        mAnimator.SetTrigger(TRIGGER_ATK);
        // This only begins the strike. The damage or the shot comes later, when the clip calls
        // OnAtkFrameEvent.
        OnTriggerAtkEvent();
        if (isBomb || Target is not { } target) return;
        Vector3 at = target.Position;
        // Looking at his own height keeps him upright when the target stands higher or lower.
        transform.LookAt(new Vector3(at.x, transform.position.y, at.z));
    }

    void Move()
    {
        if (Clock.time - mLastCheckAtkTime > CheckEvery)
        {
            mLastCheckAtkTime = Clock.time;
            if (IsInAtkRange())
            {
                UpdateNewState(ESoliderState.Atk);
                return;
            }
        }
        if (Clock.time - mLastCheckAtkTargetTimeWhenMove > LookEvery)
        {
            mLastCheckAtkTargetTimeWhenMove = Clock.time;
            // Takes the first wanted enemy in the list that he can hit from here, not the nearest,
            // so he does not walk past enemies on the way to his target.
            if (Battle.GetCampList(mCampType.Opponent())?.Find(u => BattleManager.IsWanted(this, u) && IsInAtkRange(u)) is { } near)
            {
                mAtkTargetID = near.InstanceID;
                UpdateNewState(ESoliderState.Atk);
                return;
            }
        }
        if (!IsAtkTargetAvaliable())
        {
            UpdateNewState(ESoliderState.Think);
            return;
        }
        // While a path is still being computed no new one is asked for; without an old path to
        // follow he stands still.
        if (mAgent.pathPending)
        {
            if (!mAgent.hasPath) mAnimator.SetBool(BOOL_ISMOVE, false);
            return;
        }
        if (!FindDestination(out Vector3 destination))
        {
            UpdateNewState(ESoliderState.Think);
            return;
        }
        // Squared distance: the goal must shift by more than 3 units. A shift of 2 gives 4 and
        // keeps the path, one of 4 gives 16 and asks for a new one.
        if ((destination - mAgent.destination).sqrMagnitude > 9) mAgent.SetDestination(destination);
        if (!mAgent.hasPath) mAnimator.SetBool(BOOL_ISMOVE, false);
        else if (!mAnimator.GetBool(BOOL_ISMOVE))
        {
            mAgent.isStopped = false;
            mAnimator.SetBool(BOOL_ISMOVE, true);
        }
    }

    void Think()
    {
        if (!IsAtkTargetAvaliable()) FindAtkTarget();
        if (IsInAtkRange())
        {
            // Shares its timer with Move, so a change from Move to Think and back to Atk takes at
            // least 0.2 seconds from the last check.
            if (Clock.time - mLastCheckAtkTime <= CheckEvery) return;
            mLastCheckAtkTime = Clock.time;
            UpdateNewState(ESoliderState.Atk);
        }
        else if (IsInWarningRange() && IsCanMoveToDestination()) UpdateNewState(ESoliderState.Move);
        else if (Clock.time - mLastChangeTargetTime > Chance.Range(1f, 1.5f))
        {
            mLastChangeTargetTime = Clock.time;
            // After 1 to 1.5 seconds without being able to strike or walk he drops the target, and
            // the next Think searches again.
            mAtkTargetID = 0;
        }
    }

    bool IsAtkTargetAvaliable() => Target is { IsDead: false };
    bool IsInAtkRange() => Target is { } target && IsInAtkRange(target);

    bool IsInAtkRange(IBattleUnit target)
    {
        if (!BattleManager.IsInAtkRange(this, target)) return false;
        if (!SoliderType.IsRanged()) return true;
        Vector3 from = Position + Vector3.up * EyeHeight, to = target.Position + Vector3.up * EyeHeight;
        // With 10 or more units between their heights, open sky above the target is enough;
        // otherwise the straight line must be free.
        if (MathF.Abs(to.y - from.y) >= 10 && IsFree(to, Vector3.up, 500, target)) return true;
        return IsFree(from, to - from, Vector3.Distance(from, to), target);
    }

    /// <summary>Whether nothing stands in a shot's way. A wall that is the target hides nothing.</summary>
    static bool IsFree(Vector3 from, Vector3 way, float length, IBattleUnit target)
    {
        // The buffer is shared by all soldiers, so the hits must be read before the next cast.
        int count = Physics.RaycastAll(new Ray(from, way), hits, length, MASK_OBSTACLE);
        // An obstacle that belongs to no unit yields null here, which differs from the target and
        // so blocks the shot.
        for (int i = 0; i < count; i++)
            if (!ReferenceEquals(hits[i].collider.GetComponentInParent<IBattleUnit>(), target)) return false;
        return true;
    }

    /// <summary>
    /// The player's soldiers go for a target at any distance; others need it within their warning
    /// range, which HearAlarm widens.
    /// </summary>
    bool IsInWarningRange() => Target is { IsDead: false } target && (mCampType == ECampType.Player || BattleManager.IsInWarningRange(this, target));

    bool IsCanMoveToDestination()
    {
        if (Target is not { } target || !Navigation.Nearest(target.Position, out Vector3 ground, target.Radius + mAtkRange, 1 << (int)ENavMeshAreaType.Walkable)) return false;
        if (!mAgent.CalculatePath(ground, mCalcuPath)) return false;
        // A partial path ends at the closest point he can get to. It is good enough if it leads
        // more than 10 units away or ends where he can strike.
        Vector3 end = mCalcuPath.corners[^1];
        // A wall's nearest ground may lie behind it: who strikes it from this side need not get there.
        return mCalcuPath.state == PathState.Complete || Vector3.Distance(end, Position) > 10 || BattleManager.IsInAtkRange(this, end, target, target.Position);
    }

    /// <summary>Targets stand still or walk slowly, so he looks for a way as seldom as he looks at the distance.</summary>
    bool FindDestination(out Vector3 point)
    {
        if (Clock.time - mLastFindTime > CheckEvery)
        {
            mLastFindTime = Clock.time;
            // A failure is kept as well, so it too is tried again only after 0.2 seconds.
            mHasDestination = LookForDestination(out mDestination);
        }
        point = mDestination;
        return mHasDestination;
    }

    bool LookForDestination(out Vector3 point)
    {
        point = default;
        if (!Battle.GetAtkerMovePos(this, mAtkTargetID, out Vector3 ground) || !mAgent.CalculatePath(ground, mCalcuPath)) return false;
        // With a partial path he walks to its last corner, unless he is within 1 unit of it: then
        // walking gains nothing and Move goes back to Think.
        if (mCalcuPath.state == PathState.Complete) point = ground;
        else if (Vector3.Distance(mCalcuPath.corners[^1], Position) > 1) point = mCalcuPath.corners[^1];
        else return false;
        return true;
    }

    /// <summary>
    /// Tests one candidate per call, the one with the least sort key. If A is unavailable it joins
    /// the ignore set and the call ends; the next Think then tries B. The set is emptied once a
    /// target is found or no candidate is left, so A gets another chance later.
    /// </summary>
    void FindAtkTarget()
    {
        if (Battle.GetCampList(mCampType.Opponent()) is not { } camp) return;
        mIgnoreSoliderSet ??= new HashSet<int>();
        IBattleUnit best = null;
        float least = float.PositiveInfinity;
        foreach (IBattleUnit unit in camp)
        {
            if (!BattleManager.IsWanted(this, unit) || mIgnoreSoliderSet.Contains(unit.InstanceID)) continue;
            float key = BattleManager.SortKey(Position, unit.Position);
            if (key < least) (least, best) = (key, unit);
        }
        if (best is not null)
        {
            if (!Battle.IsTargetAvailable(this, best, out int found))
            {
                // The next search tries the next best.
                mIgnoreSoliderSet.Add(best.InstanceID);
                return;
            }
            // The ID comes from the availability check and need not be that of the candidate.
            mAtkTargetID = found;
            mLastChangeTargetTime = Clock.time;
        }
        // Nobody is left: the next landing surprises him anew.
        else if (mIgnoreSoliderSet.Count == 0) mHasNoticed = false;
        mIgnoreSoliderSet.Clear();
    }
}
