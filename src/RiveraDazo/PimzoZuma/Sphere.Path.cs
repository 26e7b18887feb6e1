namespace vuskPimzoZadiEnter;

// How it rolls along the path.
public partial class Sphere
{
    /// <summary>Nothing rolls so far in a frame; metres, and metres a second.</summary>
    const float Leap = 0.25f, CatchUp = 3;

    /// <summary>How far its picture is behind.</summary>
    Vector3 lag;

    List<Vector3> line => controller.Waypoints;

    /// <summary>The point at a distance along the path from another ball.</summary>
    public static Vector3? GetPosition(Sphere marker, int side, float distance, ref int pathIndex)
    {
        Vector3? point = PathWalk.Point(marker.line, marker.transform.position, marker.pathIndex, side, distance, out int index);
        if (point is not null) pathIndex = index;
        return point;
    }

    public float GetDistanceToEnd() => PathWalk.ToEnd(line, pathIndex);
    public float GetDistanceToBegin() => (transform.position - line[0]).magnitude;

    /// <summary>Along the path, to a ball further on.</summary>
    public static float GetDistance(Sphere a, Sphere b) => PathWalk.Distance(a.line, a.transform.position, a.pathIndex, b.transform.position, b.pathIndex);

    /// <summary>Called by the chain in each frame, first ball first.</summary>
    public void MyUpdate()
    {
        if (status == Status.Joining) Join();
        if (status != Status.Moving) return;
        MeetRollingBack();
        if (!IsHeader)
        {
            if (GetPosition(leader, -1, Apart, ref pathIndex) is { } place)
            {
                // Where a pusher has burst the balls behind it close up at once. To be seen they glide.
                if ((place - transform.position).magnitude > Leap) lag += transform.position - place;
                transform.position = place;
            }
            Roll();
        }
        else if (UpdateLeaderPosition(speed))
        {
            Roll();
            if (direction == 1 && !pushing && speed > controller.defaultSpeed) Run(MathF.Max(controller.defaultSpeed, speed - Clock.deltaTime));
        }
    }

    /// <summary>In a long frame balls that roll back pass the one behind their gap without touching it, and nobody would meet them any more.</summary>
    void MeetRollingBack()
    {
        if (!IsHeader) return;
        Sphere ball = controller.Before(this);
        if (ball != null && ball.status == Status.Moving && ball.direction == -1 && GetDistance(this, ball) <= 0) Meet(ball);
    }

    protected virtual void Roll()
    {
        if (speed > 0) Spin(Vector3.Cross(Vector3.forward, Ahead()), -160 * speed * direction);
    }

    /// <summary>Where the path leads from here.</summary>
    protected Vector3 Ahead()
    {
        int i = Math.Clamp(pathIndex, 0, Math.Max(0, line.Count - 2));
        return line.Count < 2 ? Vector3.up : (line[i + 1] - line[i]).normalized;
    }

    Vector3 destination => line[Math.Clamp(direction == 1 ? pathIndex + 1 : pathIndex, 0, line.Count - 1)];

    /// <returns>Whether it is still on the path.</returns>
    bool UpdateLeaderPosition(float speed)
    {
        float step = speed * Clock.deltaTime;
        float rest = step - (transform.position - destination).magnitude;
        if (rest > 0)
        {
            int j = pathIndex + direction;
            while (true)
            {
                pathIndex = j;
                if (j < 1 || j >= line.Count - 1) break;
                rest -= (line[j + direction] - line[j]).magnitude;
                if (rest <= 0 || j == line.Count - 2) break;
                j += direction;
            }
            if (j >= line.Count - 1)
            {
                isFallingHole = true;
                MyDestroy();
                return false;
            }
            if (pathIndex < 0) pathIndex = 0;
        }
        transform.position = Vector3.MoveTowards(transform.position, destination, step);
        return true;
    }
}
