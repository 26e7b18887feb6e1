using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>
/// Moves ropes: rows of particles that keep their distance, and none passes through another. A step is divided into short
/// parts. In each, all links and touches of a rope are weighed against each other at once, so that it neither stretches like
/// rubber nor shakes when it is pulled tight over others.
/// </summary>
sealed class RopeSolver
{
    const float LongestPart = 1 / 240f;

    /// <summary>So far a particle moves in one part, in radii. Two that meet cannot jump past each other.</summary>
    const float Reach = 0.8f;

    /// <summary>Pressed together, ropes become thinner by this share at most.</summary>
    const float Squeeze = 0.15f;

    /// <summary>How hard a link pushes, measured by the weight of its particles, as the next two are.</summary>
    const float Swerve = 0.3f;

    /// <summary>How much neighbours in a rope go along with each other.</summary>
    const float Calm = 5;

    /// <summary>How hard a thick rope straightens.</summary>
    const float Straighten = 0.1f;

    /// <summary>How much of its stiffness a link also sets against every change of its length. Without it tight ropes hum.</summary>
    const float Steady = 0.5f;

    /// <summary>How hard things press back, in newtons a metre.</summary>
    const float Hardness = 10000;

    /// <summary>What moves slower than this in a whole step stands still.</summary>
    const float Still = 0.02f;

    /// <summary>Particles in a row that are looked at together when neighbours are searched.</summary>
    const int Group = 8;

    struct Pair
    {
        public Strand a, b;
        public int i, j;
    }

    struct Box
    {
        public Point low, high;
        public Strand strand;
        public int first, end;
    }

    /// <summary>A flat piece of something hard beside a particle.</summary>
    public struct Wall
    {
        public Strand strand;
        public int particle;
        public Point point, normal;
    }

    public Point gravity;
    public float drag, friction;
    public readonly List<Strand> strands = new();
    public readonly List<Wall> walls = new();

    /// <summary>After each part of a step.</summary>
    public Action moved;

    readonly List<Pair> pairs = new();
    Box[] boxes = [];
    float travelled, farthest;

    public void Step(float seconds)
    {
        int parts = Parts(seconds);
        float part = seconds / parts, keep = MathF.Exp(-drag * part);
        // Ropes may have been laid anew since the last step.
        travelled = float.PositiveInfinity;
        for (int i = 1; i <= parts; i++)
        {
            foreach (Strand strand in strands) Begin(strand, part, keep, (float)i / parts);
            FindPairs();
            foreach (Pair pair in pairs) Press(pair, part);
            foreach (Wall wall in walls) Press(wall, part);
            foreach (Strand strand in strands)
            {
                Unbend(strand, part);
                Weigh(strand, part);
                Limit(strand);
            }
            foreach (Pair pair in pairs) Part(pair);
            foreach (Wall wall in walls) Part(wall);
            foreach (Strand strand in strands)
                for (int k = 0; k < strand.count; k++) strand.speeds[k] = (strand.places[k] - strand.before[k]) / part;
            moved?.Invoke();
        }
        foreach (Strand strand in strands) Rest(strand, seconds);
    }

    /// <summary>More of them while something pulls a rope along quickly.</summary>
    int Parts(float seconds)
    {
        float parts = seconds / LongestPart;
        foreach (Strand strand in strands)
        {
            strand.places.CopyTo(strand.start, 0);
            for (int i = 0; i < strand.count; i++)
                if (strand.ease[i] == 0) parts = MathF.Max(parts, (strand.goals[i] - strand.places[i]).Length() / (strand.radius * Reach));
        }
        return Math.Clamp((int)MathF.Ceiling(parts - 0.01f), 1, 64);
    }

    void Begin(Strand strand, float part, float keep, float share)
    {
        for (int i = 0; i < strand.count; i++)
        {
            strand.before[i] = strand.places[i];
            strand.push[i] = default;
            if (strand.ease[i] == 0)
            {
                strand.places[i] = strand.start[i] + (strand.goals[i] - strand.start[i]) * share;
                continue;
            }
            strand.hold[i] = Square.Even(1 / (strand.ease[i] * part * part));
            strand.places[i] += (strand.carried[i] ? strand.speeds[i] : (strand.speeds[i] + gravity * part) * keep) * part;
        }
    }

    /// <summary>Ropes that touch each see the other as something that stands where it is now.</summary>
    void Press(in Pair pair, float part)
    {
        Point way = pair.b.places[pair.j] - pair.a.places[pair.i];
        float length = way.Length(), deep = pair.a.radius + pair.b.radius - length;
        if (deep <= 0 || length < 1e-7f) return;
        way /= length;
        float easeA = pair.a.ease[pair.i], easeB = pair.b.ease[pair.j];
        Point slideA = pair.a.places[pair.i] - pair.a.before[pair.i], slideB = pair.b.places[pair.j] - pair.b.before[pair.j];
        if (easeA > 0) Press(pair.a, pair.i, -way, easeB > 0 ? deep / 2 : deep, slideB - slideA, part);
        if (easeB > 0) Press(pair.b, pair.j, way, easeA > 0 ? deep / 2 : deep, slideA - slideB, part);
    }

    void Press(in Wall wall, float part)
    {
        Strand strand = wall.strand;
        int i = wall.particle;
        float deep = strand.radius - Point.Dot(strand.places[i] - wall.point, wall.normal);
        if (deep > 0 && strand.ease[i] > 0) Press(strand, i, wall.normal, deep, strand.before[i] - strand.places[i], part);
    }

    void Press(Strand strand, int i, Point way, float deep, Point slide, float part)
    {
        float held = friction / (strand.ease[i] * part * part), steady = Hardness * Steady;
        strand.hold[i] += Square.Along(way, Hardness + steady, held);
        strand.push[i] += way * (Hardness * deep + (steady - held) * Point.Dot(slide, way)) + slide * held;
    }

    /// <summary>How hard the lighter one of two particles answers a push. Of two that nothing moves it does not matter.</summary>
    static float Weight(Strand strand, int one, int other, float part) => 1 / (MathF.Max(1e-3f, MathF.Max(strand.ease[one], strand.ease[other])) * part * part);

    /// <summary>Finds where all pulls and pushes are even. Each particle knows only its neighbours, so one way along the rope and one back will do.</summary>
    static void Weigh(Strand strand, float part)
    {
        Point[] places = strand.places, push = strand.push;
        Square[] hold = strand.hold, links = strand.links, follow = strand.follow;
        int last = strand.count - 1;
        for (int i = 0; i < last; i++)
        {
            Point way = places[i + 1] - places[i], went = way - strand.before[i + 1] + strand.before[i];
            float length = way.Length(), stiff = strand.stiffness[i], steady = stiff * Steady, weight = Weight(strand, i, i + 1, part);
            way = length > 1e-7f ? way / length : Point.UnitX;
            // A tight link also pulls sideways; one that is pushed together only swerves.
            float across = weight * Calm;
            if (length > strand.link) across += stiff * (1 - strand.link / length);
            else stiff = MathF.Min(stiff, weight * Swerve);
            links[i] = Square.Along(way, stiff + steady + weight * Calm, across);
            Point pull = way * (stiff * (length - strand.link) + steady * Point.Dot(went, way)) + went * (weight * Calm);
            push[i] += pull;
            push[i + 1] -= pull;
            hold[i] += links[i];
            hold[i + 1] += links[i];
        }
        for (int i = 0; i <= last; i++)
        {
            if (strand.ease[i] == 0)
            {
                push[i] = default;
                follow[i] = default;
                continue;
            }
            if (i > 0)
            {
                hold[i] -= links[i - 1] * follow[i - 1];
                push[i] += links[i - 1] * push[i - 1];
            }
            Square ease = hold[i].Inverse();
            push[i] = ease * push[i];
            if (i < last) follow[i] = ease * links[i];
        }
        for (int i = last; i >= 0; i--)
        {
            if (i < last) push[i] += follow[i] * push[i + 1];
            places[i] += push[i];
        }
    }

    /// <summary>A thick rope makes no sharp corners.</summary>
    static void Unbend(Strand strand, float part)
    {
        const int Span = 4;
        float around = strand.radius * 2.5f, least = 2 * around * MathF.Sin(MathF.Min(1.5f, Span * strand.link / (2 * around)));
        for (int i = 0; i + Span < strand.count; i++)
        {
            Point way = strand.places[i + Span] - strand.places[i];
            float length = way.Length();
            if (length >= least || length < 1e-7f) continue;
            way *= Straighten * (least - length) / length * Weight(strand, i, i + Span, part);
            strand.push[i] -= way;
            strand.push[i + Span] += way;
        }
    }

    void Limit(Strand strand)
    {
        float reach = strand.radius * Reach;
        for (int i = 0; i < strand.count; i++)
        {
            Point way = strand.places[i] - strand.before[i];
            float length = way.Length();
            if (length > reach && strand.ease[i] > 0)
            {
                strand.places[i] = strand.before[i] + way * (reach / length);
                length = reach;
            }
            farthest = MathF.Max(farthest, length);
        }
    }

    void FindPairs()
    {
        travelled += farthest;
        farthest = 0;
        float room = 0;
        foreach (Strand strand in strands) room = MathF.Max(room, strand.radius);
        // Pairs are found with this much room between them, and hold until it may be used up.
        if (travelled * 2 < room) return;
        travelled = 0;
        pairs.Clear();
        int count = 0;
        foreach (Strand strand in strands)
        {
            if (!strand.touches) continue;
            for (int first = 0; first < strand.count; first += Group)
            {
                if (count == boxes.Length) Array.Resize(ref boxes, Math.Max(64, count * 2));
                ref Box box = ref boxes[count++];
                box = new Box { strand = strand, first = first, end = Math.Min(first + Group, strand.count), low = strand.places[first], high = strand.places[first] };
                for (int i = first + 1; i < box.end; i++)
                {
                    box.low = Point.Min(box.low, strand.places[i]);
                    box.high = Point.Max(box.high, strand.places[i]);
                }
                box.low -= new Point(strand.radius + room / 2);
                box.high += new Point(strand.radius + room / 2);
            }
        }
        for (int one = 0; one < count; one++)
            for (int two = one + 1; two < count; two++)
            {
                ref Box a = ref boxes[one], b = ref boxes[two];
                if (a.strand == b.strand || a.low.X > b.high.X || b.low.X > a.high.X || a.low.Y > b.high.Y || b.low.Y > a.high.Y || a.low.Z > b.high.Z || b.low.Z > a.high.Z) continue;
                float near = a.strand.radius + b.strand.radius + room;
                for (int i = a.first; i < a.end; i++)
                    for (int j = b.first; j < b.end; j++)
                        if ((a.strand.places[i] - b.strand.places[j]).LengthSquared() < near * near) pairs.Add(new Pair { a = a.strand, b = b.strand, i = i, j = j });
            }
    }

    /// <summary>However hard they are pressed, they stay on their sides.</summary>
    static void Part(in Pair pair)
    {
        ref Point a = ref pair.a.places[pair.i], b = ref pair.b.places[pair.j];
        Point way = b - a;
        float apart = (pair.a.radius + pair.b.radius) * (1 - Squeeze), squared = way.LengthSquared(), easeA = pair.a.ease[pair.i], easeB = pair.b.ease[pair.j];
        if (squared >= apart * apart || squared < 1e-14f || easeA + easeB == 0) return;
        float length = MathF.Sqrt(squared);
        way *= (apart - length) / (length * (easeA + easeB));
        a -= way * easeA;
        b += way * easeB;
    }

    static void Part(in Wall wall)
    {
        Strand strand = wall.strand;
        float deep = strand.radius * (1 - Squeeze) - Point.Dot(strand.places[wall.particle] - wall.point, wall.normal);
        if (deep > 0 && strand.ease[wall.particle] > 0) strand.places[wall.particle] += wall.normal * deep;
    }

    /// <summary>Only as a whole: single ones would tug at their neighbours.</summary>
    static void Rest(Strand strand, float seconds)
    {
        float still = Still * seconds;
        for (int i = 0; i < strand.count; i++)
            if (strand.carried[i] || (strand.places[i] - strand.start[i]).LengthSquared() > still * still) return;
        strand.start.CopyTo(strand.places, 0);
        Array.Clear(strand.speeds);
    }
}
