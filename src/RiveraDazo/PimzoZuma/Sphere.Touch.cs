/*
 * Turns contacts between balls into changes of the chain, chosen by the status of the ball that
 * receives the touch. A flying shot goes to Hit, which loses it, paints, explodes or starts a
 * join; a moving head goes to Meet, which links two parts. A join starts in BeginJoining, advances
 * frame by frame in Join and ends in CompleteJoining or with the shot destroyed; either end calls
 * GameState.EndJoining. Meanwhile jointLeader and jointFollower hold the future neighbours, and
 * the real links are set only on completion.
 */
namespace vuskPimzoZadiEnter;

// What happens when balls touch.
public partial class Sphere
{
    /// <summary>A shot this close to the start of the path is lost.</summary>
    const float NearStart = 0.65f;

    /// <summary>How much nearer, or straighter ahead, one side must be to decide where a ball joins.</summary>
    const float Clearly = 1.5f;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Sphere" || !other.GetComponent<Sphere>().Exists(out Sphere ball)) return;
        if (status == Status.Joining) MeetWhileJoining(ball);
        else if (ball.status != Status.Moving) return;
        else if (status == Status.Moving && IsHeader) Meet(ball);
        else if (status == Status.Flying) Hit(ball);
    }

    /// <summary>
    /// Forgets a pusher the shot has flown past, so that BeginJoining bursts only one that is still
    /// touched.
    /// </summary>
    public override void OnTriggerExit(Collider other)
    {
        if (status == Status.Flying && touchedPusher != null && other.gameObject == touchedPusher.gameObject) touchedPusher = null;
    }

    /// <summary>Two parts of a chain meet; this is the first ball of the one behind.</summary>
    void Meet(Sphere ball)
    {
        if (controller.Before(this) != ball) return;
        bool isPulledBack;
        if (ball.type == Type.Pusher)
        {
            // The pusher bursts, so the part beyond it decides whether anything was pulled back;
            // with none beyond, nothing was.
            Sphere further = controller.Before(ball);
            isPulledBack = further != null && further.direction != direction;
            ball.Explode();
            leader = controller.Before(this);
        }
        else
        {
            isPulledBack = ball.direction != direction;
            leader = ball;
        }
        if (leader != null)
        {
            // Both parts now share one head, which gets the motion of the part behind.
            Sphere head = GetHead();
            head.CopyMotion(this);
            head.OnHeadChanged();
        }
        if (!isPulledBack) return;
        Sound.Play(Sound.Others.Hit, 0.8f);
        GameState.EndReversing();
        controller.OnListSpheresChanged(ball.type == Type.MultiColor ? ball : this, Alike);
    }

    /// <summary>This ball was shot.</summary>
    void Hit(Sphere ball)
    {
        if (ball.GetDistanceToBegin() < NearStart)
        {
            GameState.EndFlying();
            if (shadow != null) Destroy(shadow);
            Explode();
            return;
        }
        // Set before the branches, because joining looks up and inserts the shot through this
        // controller.
        controller = ball.controller;
        ball.BreakIce();
        if (ball.type == Type.Pusher) touchedPusher = ball;
        else if (type == Type.Color) PaintAround(ball);
        else if (type == Type.Bomb)
        {
            GameState.EndFlying();
            MonoUtils.Show(MonoUtils.instance.bombExplosion, ball.transform.position + Vector3.back);
            MyDestroy();
            ball.controller.OnBombTouchSphere(ball);
            Sound.Play(Sound.Others.Explosion, 0.5f);
        }
        // Any other state lets it pass: it would join a chain that is about to change.
        else if (GameState.IsFlying() && GameState.states.Count == 2) BeginJoining(ball);
    }

    void PaintAround(Sphere ball)
    {
        MyDestroy();
        // Up to five balls: the one hit and two on each side. Their colorIndex serves as Type and
        // as index of the explosions, so the two orders must agree.
        foreach (Sphere near in ball.GetAroundSpheres(2))
        {
            near.Paint(colorIndex);
            ball.controller.ChangeSphereType(near, (Type)colorIndex);
            MonoUtils.Show(MonoUtils.instance.colorExplosions[colorIndex], near.transform.position + Vector3.back, near.transform, 3);
        }
        GameState.EndFlying();
        ball.controller.ArrangeSpheres(false);
        Sound.Play(Sound.Others.ChangeColor, 0.5f);
    }

    void BeginJoining(Sphere ball)
    {
        Sound.Play(Sound.Others.Hit, 0.5f);
        GameState.EndFlying();
        status = Status.Joining;
        GameState.BeginJoining();

        // The list runs from the hole backwards. With A, B, C and a hit on B at 1, joining ahead
        // inserts at 1 (A, shot, B, C), joining behind at 2 (A, B, shot, C).
        int index = controller.spheres.IndexOf(ball);
        if (JoinsAhead(ball)) (jointLeader, jointFollower) = (ball.leader, ball);
        else
        {
            (jointLeader, jointFollower) = (ball, ball.follower);
            index++;
        }
        controller.Insert(this, index);
        beginJointTime = Clock.time;
        // The pusher's leader is read before the burst and becomes the neighbour ahead, so the
        // shot closes the gap between two waves.
        if (jointLeader == null && touchedPusher != null)
        {
            jointLeader = touchedPusher.leader;
            touchedPusher.Explode();
        }
        PushHeadToJoin();
    }

    /// <summary>Whether it joins before the ball that it hit, by where it touched and where it flew.</summary>
    bool JoinsAhead(Sphere ball)
    {
        Vector3 at = ball.transform.position;
        int unused = 0;
        Vector3? ahead = GetPosition(ball, 1, Apart, ref unused), behind = GetPosition(ball, -1, Apart, ref unused);
        // Near an end of the path one place is missing, so both are laid on a straight line
        // through the ball.
        if (ahead is null || behind is null)
        {
            Vector3 way = (ball.destination - at).normalized * Apart;
            (ahead, behind) = (at + way, at - way);
        }
        Vector3 toAhead = ahead.Value - transform.position, toBehind = behind.Value - transform.position;
        float d1 = toAhead.sqrMagnitude, d2 = toBehind.sqrMagnitude;
        float a1 = Vector3.Angle(flyingDirection, toAhead), a2 = Vector3.Angle(flyingDirection, toBehind);
        // The nearer place wins unless its lead is small and the other is clearly straighter
        // ahead. With squared distances d1 = 1.2 and d2 = 1 and angles a1 = 20 and a2 = 40, behind
        // is nearer, but 1 > 0.8 and 26.7 > 20, so it joins ahead.
        return d2 <= d1
            ? !(d2 <= d1 / Clearly || a2 / Clearly <= a1)
            : d1 <= d2 / Clearly || a1 / Clearly <= a2;
    }

    /// <summary>It joined at the end of a part, and another part comes along.</summary>
    void MeetWhileJoining(Sphere ball)
    {
        if (jointLeader != null && jointFollower != null) return;
        int i = controller.spheres.IndexOf(this), other = controller.spheres.IndexOf(ball);
        // A ball of another path is not in this list; its -1 would pass for the place before index
        // 0.
        if (i < 0 || other < 0) return;
        if (jointLeader == null && other == i - 1)
        {
            jointLeader = ball.type == Type.Pusher ? ball.leader : ball;
            if (ball.type == Type.Pusher) ball.Explode();
            PushHeadToJoin();
        }
        else if (jointFollower == null && other == i + 1) jointFollower = ball;
    }

    /// <summary>The balls before it speed away until there is room.</summary>
    public void PushHeadToJoin()
    {
        if (jointLeader == null) return;
        // Cuts the link on both sides. Otherwise MyUpdate would keep setting the follower right
        // behind its leader and no room would open.
        if (jointLeader.follower != null) jointLeader.follower._leader = null;
        jointLeader._follower = null;
        Sphere head = jointLeader.GetHead();
        // Keeps MyUpdate from slowing the head down to its default speed during the push.
        head.pushing = true;
        head.Run(head.speed + PUSH_SPEED);
    }

    static bool IsGone(Sphere ball) => ball == null || ball.status is Status.Exploding or Status.Destroyed;

    /// <summary>A frame of sliding into the chain.</summary>
    void Join()
    {
        // A neighbour may burst during the slide; the shot then goes by the one that is left.
        if (IsGone(jointLeader)) jointLeader = null;
        if (IsGone(jointFollower)) jointFollower = null;
        Vector3? target = jointFollower != null ? GetPosition(jointFollower, jointFollower.direction, Apart, ref pathIndex)
            : jointLeader != null ? GetPosition(jointLeader, -jointLeader.direction, RADIUS, ref pathIndex)
            : null;
        // Both neighbours are gone, or the place lies beyond an end of the path.
        if (target is null)
        {
            GameState.EndJoining();
            MyDestroy();
            return;
        }
        transform.position = Follow.Value(transform.position, target.Value, ref velocity, JOIN_TIME);
        bool isBetween = jointLeader != null && jointFollower != null;
        // Between two balls it waits for room, however long that takes; at an end of a part only
        // the time counts.
        if (isBetween ? GetDistance(jointFollower, jointLeader) >= Room : Clock.time - beginJointTime > JOIN_TIME) CompleteJoining(target.Value);
    }

    void CompleteJoining(Vector3 target)
    {
        leader = jointLeader;
        // With nothing ahead it becomes the head itself, so it takes its exact place and the
        // motion of the part behind.
        if (leader == null)
        {
            transform.position = target;
            CopyMotion(jointFollower);
        }
        if (jointFollower != null) jointFollower.leader = this;
        if (leader != null)
        {
            Sphere head = leader.GetHead();
            head.pushing = false;
            // Takes off what PushHeadToJoin added, but never goes below the speed of the part
            // behind.
            float before = leader.speed - PUSH_SPEED;
            head.Run(jointFollower != null ? MathF.Max(before, jointFollower.speed) : before);
        }
        (jointLeader, jointFollower) = (null, null);
        GameState.EndJoining();
        status = Status.Moving;
        transform.SetParent(controller.transform);
        if (shadow != null) shadow.transform.SetParent(controller.transform);
        // Comes last, since groups are counted along the leader and follower links set above.
        controller.OnListSpheresChanged(this, Alike);
    }
}
