/*
 * Answers how two solids, or a ray and a solid, lie to each other. The narrow phase library sees
 * only the cores of rounded shapes, so their radii are added to or taken from its results here.
 * Gap is the base for overlap tests on rounded shapes, closest points and sweeps. Rays are moved
 * into the solid's own frame and solved directly for the simple kinds; the rest are swept as a
 * ball of radius 0. Ray and sweep directions must have length 1 for distances to come out in world
 * units.
 */
using Jitter2.Collision;

namespace Engine;

/// <summary>What a ray or a moved shape finds.</summary>
enum Meeting
{
    None,
    /// <summary>It starts inside.</summary>
    Inside,
    /// <summary>
    /// The surface is met at the given distance, which can be 0.
    /// </summary>
    Ahead,
}

partial struct Solid
{
    /// <summary>Shapes closer than this touch. The library's own distances are exact to about a tenth of it.</summary>
    const float Nearly = 1e-3f;

    /// <summary>The free room between two shapes, 0 or less when they overlap, and where it is smallest.</summary>
    /// <param name="a">One shape.</param>
    /// <param name="b">The other.</param>
    /// <param name="onB">The point of b nearest to a.</param>
    /// <param name="normal">From b towards a; zero when the cores overlap.</param>
    public static float Gap(in Solid a, in Solid b, out Vector3 onB, out Vector3 normal)
    {
        float round = a.radius + b.radius;
        if (a.kind == Kind.Ball && b.kind == Kind.Ball)
        {
            // Balls of radius 1 and 2 with centres 5 apart have a gap of 2, and onB lies 2 from
            // b's centre towards a.
            Vector3 way = a.center - b.center;
            float far = way.magnitude;
            normal = way.normalized;
            onB = b.center + normal * b.radius;
            return far - round;
        }
        bool apart = NarrowPhase.Distance(a, b, a.turn.ToSolver(), b.turn.ToSolver(), a.center.ToSolver(), b.center.ToSolver(),
            out var onA, out var nearest, out var towardsB, out float distance);
        normal = apart ? -towardsB.ToEngine() : default;
        onB = nearest.ToEngine();
        // Where the centres themselves are nearest, the library has the distance right but no points.
        if (apart && (onB - onA.ToEngine()).magnitude < distance / 2) onB = b.center;
        onB += normal * b.radius;
        // With overlapping cores this is no measured depth, only a value surely below 0, even for
        // two shapes without radius. Sweep relies on it being under -Nearly / 2.
        return apart ? distance - round : -MathF.Max(round, Nearly);
    }

    /// <summary>How deep a shape lies in another, below 0 when there is room between them, and its shortest way out.</summary>
    public static float Depth(in Solid a, in Solid b, out Vector3 wayOut)
    {
        bool known = NarrowPhase.Collision(a, b, a.turn.ToSolver(), b.turn.ToSolver(), a.center.ToSolver(), b.center.ToSolver(), out _, out _, out var normal, out float depth);
        wayOut = -normal.ToEngine();
        // Negative infinity means that the library gave no answer; wayOut is then of no use.
        return known ? depth + a.radius + b.radius : float.NegativeInfinity;
    }

    public static bool Overlap(in Solid a, in Solid b)
    {
        float round = a.radius + b.radius;
        if (a.kind == Kind.Ball && b.kind == Kind.Ball) return (a.center - b.center).sqrMagnitude <= round * round;
        if (a.kind == Kind.Ball && b.kind == Kind.Box) return BallMeetsBox(a, b);
        if (b.kind == Kind.Ball && a.kind == Kind.Box) return BallMeetsBox(b, a);
        // Without radii a plain yes or no from the library will do. Otherwise the gap decides, and
        // shapes that just touch count as overlapping.
        if (round == 0) return NarrowPhase.Overlap(a, b, a.turn.ToSolver(), b.turn.ToSolver(), a.center.ToSolver(), b.center.ToSolver());
        return Gap(a, b, out _, out _) <= 0;
    }

    static bool BallMeetsBox(in Solid ball, in Solid box)
    {
        // In the box's frame the nearest point is the centre clamped to the half sizes. With half
        // sizes 1 and a ball of radius 2 at (3, 0, 0) that is (1, 0, 0), 2 away, which just
        // overlaps. A centre inside the box is its own nearest point.
        Vector3 at = Rotation.Inverse(box.turn) * (ball.center - box.center);
        Vector3 nearest = Vector3.Min(Vector3.Max(at, -box.half), box.half);
        return (at - nearest).sqrMagnitude <= ball.radius * ball.radius;
    }

    /// <summary>
    /// A point inside or on the surface comes back unchanged.
    /// </summary>
    public readonly Vector3 ClosestPoint(Vector3 point) =>
        Gap(Ball(point, 0), this, out Vector3 onThis, out _) <= 0 ? point : onThis;

    /// <summary>
    /// The helpers know nothing of the length, so a hit beyond it is turned down at the end; Sweep
    /// checks it by itself. On None, distance and normal may hold leftovers and must not be read.
    /// </summary>
    public readonly Meeting Raycast(Vector3 origin, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        Meeting found;
        switch (kind)
        {
            case Kind.Ball:
                found = RayOnBall(origin - center, direction, radius, out distance, out normal);
                break;
            case Kind.Box:
                Rotation back = Rotation.Inverse(turn);
                found = RayOnBox(back * (origin - center), back * direction, half, out distance, out normal);
                normal = turn * normal;
                break;
            case Kind.Capsule:
                back = Rotation.Inverse(turn);
                found = RayOnCapsule(back * (origin - center), back * direction, half.y, radius, out distance, out normal);
                normal = turn * normal;
                break;
            case Kind.Plate when radius == 0:
                found = RayOnPlate(origin - center, direction, corners, out distance, out normal);
                break;
            default:
                return Sweep(Ball(origin, 0), direction, length, this, out distance, out _, out normal);
        }
        return found == Meeting.Ahead && distance > length ? Meeting.None : found;
    }

    static Meeting RayOnBall(Vector3 from, Vector3 direction, float radius, out float distance, out Vector3 normal)
    {
        distance = 0;
        normal = default;
        // From the ray's nearest point, so that far away starts cost no precision.
        float nearest = -Vector3.Dot(from, direction);
        // What is left of the squared radius at the ray's nearest point; below 0 the line misses.
        // From (-5, 0, 0) along x at radius 1, nearest is 5 and room 1, so the hit is at 4.
        float room = radius * radius - (from + direction * nearest).sqrMagnitude;
        // Comes before the miss tests, so a start on the surface is inside, whatever the
        // direction.
        if (from.sqrMagnitude <= radius * radius) return Meeting.Inside;
        if (room < 0 || nearest < 0) return Meeting.None;
        distance = nearest - MathF.Sqrt(room);
        normal = (from + direction * distance).normalized;
        return Meeting.Ahead;
    }

    /// <summary>
    /// Each axis bounds the ray between two planes. The ray is in the box from the last entry to
    /// the first exit: with half size 1, from x = -3 along x, it enters at 2 and leaves at 4, and
    /// the normal is -x.
    /// </summary>
    static Meeting RayOnBox(Vector3 from, Vector3 direction, Vector3 half, out float distance, out Vector3 normal)
    {
        normal = default;
        distance = float.NegativeInfinity;
        float leave = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            float at = from[axis], speed = direction[axis], reach = half[axis];
            // Running level with these planes, the ray either stays outside them for good or is
            // not limited by them. This also avoids dividing by 0.
            if (speed == 0)
            {
                if (MathF.Abs(at) > reach) return Meeting.None;
                continue;
            }
            float side = speed > 0 ? -1 : 1;
            float enter = (side * reach - at) / speed;
            leave = MathF.Min(leave, (-side * reach - at) / speed);
            if (enter <= distance) continue;
            distance = enter;
            normal = default;
            normal[axis] = side;
        }
        // Either the box lies wholly behind the start, or the ray leaves one pair of planes before
        // it enters another.
        if (leave < 0 || distance > leave) return Meeting.None;
        if (distance > 0 || (distance == 0 && direction != Vector3.zero)) return Meeting.Ahead;
        distance = 0;
        normal = default;
        return Meeting.Inside;
    }

    /// <summary>
    /// In the capsule's frame, where its axis is y and the ends' centres are at -half and half.
    /// </summary>
    static Meeting RayOnCapsule(Vector3 from, Vector3 direction, float half, float radius, out float distance, out Vector3 normal)
    {
        distance = 0;
        normal = default;
        var onLine = new Vector3(0, Math.Clamp(from.y, -half, half), 0);
        if ((from - onLine).sqrMagnitude <= radius * radius) return Meeting.Inside;

        // Against the endless tube; in doubles, because edge chains are long and thin.
        double dx = direction.x, dz = direction.z, square = dx * dx + dz * dz;
        // A ray almost along the axis can't be solved against the tube and can only enter through
        // a round end.
        if (square > 1e-12)
        {
            double nearest = -(from.x * dx + from.z * dz) / square;
            double x = from.x + nearest * dx, z = from.z + nearest * dz;
            double room = (double)radius * radius - x * x - z * z;
            // The round ends lie within the endless tube, so missing it misses them as well.
            if (room < 0) return Meeting.None;
            // Dividing by square turns a distance across the axis into one along the ray. With
            // direction (0.6, 0.8, 0), from.x = -3 and radius 1, nearest is 5 and enter about
            // 3.33, where x is -1.
            double enter = nearest - Math.Sqrt(room / square);
            double y = from.y + enter * direction.y;
            if (Math.Abs(y) <= half)
            {
                // The start is known to be outside, so an entry behind it means that the capsule
                // is already passed.
                if (enter < 0) return Meeting.None;
                distance = (float)enter;
                normal = new Vector3((float)(from.x + enter * dx), 0, (float)(from.z + enter * dz)).normalized;
                return Meeting.Ahead;
            }
        }
        var end = new Vector3(0, half, 0);
        bool upper = RayOnBall(from - end, direction, radius, out float atUpper, out Vector3 upperNormal) == Meeting.Ahead;
        bool lower = RayOnBall(from + end, direction, radius, out float atLower, out Vector3 lowerNormal) == Meeting.Ahead;
        if (!upper && !lower) return Meeting.None;
        // The ray may cross both ends; the nearer one is where it enters.
        upper = upper && (!lower || atUpper < atLower);
        distance = upper ? atUpper : atLower;
        normal = upper ? upperNormal : lowerNormal;
        return Meeting.Ahead;
    }

    /// <summary>In the x-y plane only.</summary>
    static Meeting RayOnPlate(Vector3 from, Vector3 direction, Vector3[] corners, out float distance, out Vector3 normal)
    {
        normal = default;
        distance = float.NegativeInfinity;
        float leave = float.PositiveInfinity;
        for (int i = 0; i < corners.Length; i++)
        {
            Vector3 a = corners[i], b = corners[i + 1 < corners.Length ? i + 1 : 0];
            // Points outward for counter-clockwise corners. It isn't of length 1, but that cancels
            // out in the division below, and the normal is scaled at the end.
            var side = new Vector3(b.y - a.y, a.x - b.x);
            float outside = (from.x - a.x) * side.x + (from.y - a.y) * side.y;
            float speed = direction.x * side.x + direction.y * side.y;
            if (speed == 0)
            {
                if (outside > 0) return Meeting.None;
                continue;
            }
            float at = -outside / speed;
            // Moving with the outward side leaves through this edge, moving against it enters. As
            // with the box, the last entry and the first exit count.
            if (speed > 0) leave = MathF.Min(leave, at);
            else if (at > distance) { distance = at; normal = side; }
        }
        if (leave < 0 || distance > leave) return Meeting.None;
        // Unlike with the box, a start exactly on an edge counts as inside.
        if (distance > 0)
        {
            normal = normal.normalized;
            return Meeting.Ahead;
        }
        distance = 0;
        normal = default;
        return Meeting.Inside;
    }

    /// <summary>Moves a shape until it meets another.</summary>
    public static Meeting Sweep(in Solid moving, Vector3 direction, float length, in Solid other, out float distance, out Vector3 point, out Vector3 normal)
    {
        Solid at = moving;
        distance = 0;
        // Each round it goes as far as the free room allows and stops just short: where shapes truly touch there is no
        // normal any more.
        for (int round = 0; round < 64; round++)
        {
            float gap = Gap(at, other, out point, out normal);
            // Asked in the first round only and with some slack, so shapes that merely touch at
            // the start go on to a hit with a normal.
            if (round == 0 && gap < -Nearly / 2) return Meeting.Inside;
            // How fast the gap closes. It is 0 or less when sliding past or moving away, and 0 too
            // for a zero normal; convex shapes then can't meet.
            float speed = -Vector3.Dot(direction, normal);
            if (speed < 1e-6f) return Meeting.None;
            if (gap < Nearly / 2)
            {
                // Adds the last bit of room. The gap may be slightly negative, hence the floor at
                // 0.
                distance = MathF.Max(0, distance + gap / speed);
                return distance <= length ? Meeting.Ahead : Meeting.None;
            }
            // Head-on with a gap of 2 it moves 1.99975, which leaves 0.00025. That is below Nearly
            // / 2, so the next round ends at a distance of 2.
            distance += (gap - Nearly / 4) / speed;
            if (distance > length) return Meeting.None;
            // Placed from the start each time, so that rounding errors don't add up.
            at.center = moving.center + direction * distance;
        }
        // A sweep that has not settled after 64 rounds counts as a miss.
        point = normal = default;
        return Meeting.None;
    }
}
