using Engine;
using WanMeiSheJi;

namespace Art;

/// <summary>Who or what stands on a board, seen from above: x to the right, z up, in metres; turned clockwise, in degrees.</summary>
public sealed record BoardPiece(BoardKind kind, float x, float z, float turn = 0, int number = 0);

/// <summary>A block. An arrow bounces off steel and sticks in straw.</summary>
public sealed record BoardWall(float x, float z, float wide, float deep, float turn, bool isSteel);

public enum BoardKind { Player, Archer, Twin, Guard, Hostage, Box, Crossbow }

/// <summary>
/// A board as its maker knows it: follows arrows without a scene, and finds the shots that win. A state of play is a mask of
/// the pieces that are gone; a crossbow's bit says that it is awake.
/// </summary>
public sealed class ArrowBoard(Levels level, BoardPiece[] pieces, BoardWall[] walls)
{
    public const float Radius = 0.45f;

    /// <summary>How far a hostage walks, in metres.</summary>
    const float Stroll = 1.2f;

    /// <summary>Between the bows of one who has two, to each side, in degrees.</summary>
    public const float Spread = 25;

    /// <summary>In front of a guard: how far his shield is, how wide and how thick.</summary>
    public const float ShieldAt = 0.5f, ShieldWide = 0.95f, ShieldThick = 0.12f;

    /// <summary>In metres: the longest way that is judged in time, and how much later than the first another one may arrive.</summary>
    const float InTime = 14, Apart = 8.5f;

    /// <summary>No way to a person is longer, at any angle.</summary>
    const float Longest = 20;

    /// <summary>Whoever turns by no more than so many degrees hits nobody with the first shot.</summary>
    const int Unaimed = 6;
    const int Bounces = 20;
    const int Straw = -1, Shield = -2;

    /// <summary>What comes of a shot that loses, or that is too long on its way.</summary>
    const int Bad = -1;

    public readonly BoardPiece[] pieces = pieces;
    public readonly BoardWall[] walls = walls;

    /// <summary>Where the player turns before each shot, in degrees from his first heading. Null: it cannot be won.</summary>
    public float[] shots { get; private set; }

    readonly int enemies = pieces.Index().Where(p => p.Item.kind is BoardKind.Archer or BoardKind.Twin or BoardKind.Guard).Sum(p => 1 << p.Index);

    /// <summary>How far a shot may miss to each side, and how far from his first heading the player has to turn at most, in degrees.</summary>
    int shake, reach;

    /// <summary>Bounces of the last shot's arrows on their way to somebody.</summary>
    int bounces;

    readonly record struct Hit(int piece, float length, int bounces);

    Hit Follow(float x, float z, float degrees, int gone, int shooter, bool shields)
    {
        float dx = MathF.Sin(degrees * MathF.PI / 180), dz = MathF.Cos(degrees * MathF.PI / 180), length = 0;
        for (int bounce = 0; bounce <= Bounces; bounce++)
        {
            float near = float.MaxValue, nx = 0, nz = 0;
            int piece = Straw;
            bool isSteel = false;
            foreach (BoardWall wall in walls)
                if (Meets(wall.x, wall.z, wall.wide, wall.deep, wall.turn, x, z, dx, dz, ref near, ref nx, ref nz)) (piece, isSteel) = (Straw, wall.isSteel);
            foreach ((int i, BoardPiece p) in pieces.Index())
            {
                if ((gone & 1 << i) != 0 && p.kind != BoardKind.Crossbow) continue;
                if (shields && p.kind == BoardKind.Guard)
                {
                    float a = p.turn * MathF.PI / 180;
                    if (Meets(p.x + MathF.Sin(a) * ShieldAt, p.z + MathF.Cos(a) * ShieldAt, ShieldWide, ShieldThick, p.turn, x, z, dx, dz, ref near, ref nx, ref nz)) (piece, isSteel) = (Shield, false);
                }
                if (bounce == 0 && i == shooter) continue;
                float along = (p.x - x) * dx + (p.z - z) * dz, aside = (p.x - x) * dz - (p.z - z) * dx;
                if (MathF.Abs(aside) >= Radius) continue;
                float at = along - MathF.Sqrt(Radius * Radius - aside * aside);
                if (at > 0 && at < near) (near, piece, isSteel) = (at, i, false);
            }
            if (near == float.MaxValue) break;
            length += near;
            if (!isSteel) return new Hit(piece, length, bounce);
            (x, z) = (x + dx * near, z + dz * near);
            float twice = 2 * (dx * nx + dz * nz);
            (dx, dz) = (dx - twice * nx, dz - twice * nz);
        }
        return new Hit(Straw, length, Bounces);
    }

    /// <summary>A ray against a turned box. One that starts inside passes, as it does in the game.</summary>
    static bool Meets(float bx, float bz, float wide, float deep, float turn, float x, float z, float dx, float dz, ref float near, ref float nx, ref float nz)
    {
        (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
        float px = (x - bx) * cos - (z - bz) * sin, pz = (x - bx) * sin + (z - bz) * cos, vx = dx * cos - dz * sin, vz = dx * sin + dz * cos;
        float from = float.MinValue, to = float.MaxValue, side = 0;
        bool isX = false;
        foreach (bool first in new[] { true, false })
        {
            (float p, float v, float half) = first ? (px, vx, wide / 2) : (pz, vz, deep / 2);
            if (MathF.Abs(v) < 1e-6f)
            {
                if (MathF.Abs(p) >= half) return false;
                continue;
            }
            float one = (-half - p) / v, two = (half - p) / v;
            if (MathF.Min(one, two) > from) (from, isX, side) = (MathF.Min(one, two), first, -MathF.Sign(v));
            to = MathF.Min(to, MathF.Max(one, two));
        }
        if (from >= to || from < 1e-4f || from >= near) return false;
        near = from;
        (nx, nz) = isX ? (cos * side, -sin * side) : (sin * side, cos * side);
        return true;
    }

    IEnumerable<(int shooter, float degrees)> Lines(int gone, float turn)
    {
        foreach ((int i, BoardPiece p) in pieces.Index())
        {
            if (p.kind > BoardKind.Twin || (gone & 1 << i) != 0) continue;
            float degrees = level.dingjiaodu[p.number] + turn * (p.number == 0 ? 1 : level.rtatespeed);
            if (p.kind != BoardKind.Twin) yield return (i, degrees);
            else foreach (int side in new[] { -1, 1 }) yield return (i, degrees + side * Spread);
        }
    }

    int Shoot(int gone, float turn)
    {
        int after = gone;
        float first = float.MaxValue, last = 0;
        bounces = 0;
        foreach ((int shooter, float degrees) in Lines(gone, turn))
        {
            Hit hit = Follow(pieces[shooter].x, pieces[shooter].z, degrees, gone, shooter, true);
            if (hit.piece < 0) continue;
            if (hit.length > InTime || pieces[hit.piece].kind is BoardKind.Player or BoardKind.Hostage) return Bad;
            after |= 1 << hit.piece;
            bounces = Math.Max(bounces, hit.bounces);
            (first, last) = (MathF.Min(first, hit.length), MathF.Max(last, hit.length));
        }
        // Who is awake shoots again and again, at all who stand behind each other.
        for (int before = -1; before != after;)
        {
            before = after;
            foreach ((int i, BoardPiece p) in pieces.Index())
            {
                if (p.kind != BoardKind.Crossbow || (after & 1 << i) == 0) continue;
                Hit hit = Follow(p.x, p.z, p.turn, after, i, false);
                if (hit.piece < 0) continue;
                if (pieces[hit.piece].kind is BoardKind.Player or BoardKind.Hostage) return Bad;
                after |= 1 << hit.piece;
                last += hit.length;
            }
        }
        return last > InTime || last - first > Apart ? Bad : after;
    }

    /// <summary>Looks for the shots that win, and whether the board is worth it.</summary>
    /// <param name="least">Shots that it must take.</param>
    /// <param name="bounced">The first of them has to bounce.</param>
    /// <param name="easy">Of all angles, the share that may win at once.</param>
    /// <param name="tempting">Of all angles at which the player's line goes straight to an enemy, the share that may do any good.</param>
    /// <param name="shake">Degrees that a hand may miss to each side.</param>
    /// <param name="reach">Degrees that the player has to turn at most, counted from his first heading.</param>
    /// <param name="spare">Arrows that are left after the best shots.</param>
    public bool Solve(int least, bool bounced, float easy, float tempting, int shake, int reach, int spare)
    {
        (this.shake, this.reach) = (shake, reach);
        for (int turn = -180; turn < 180; turn += 3)
            foreach ((int shooter, float degrees) in Lines(0, turn))
                if (Follow(pieces[shooter].x, pieces[shooter].z, degrees, 0, shooter, true) is { piece: >= 0, length: > Longest }) return false;
        for (int turn = -Unaimed; turn <= Unaimed; turn++)
            if (Hurts(Shoot(0, turn))) return false;
        if (TapsWin()) return false;
        int[] after = Sweep(0);
        int atOnce = after.Count(state => state != Bad && (state & enemies) == enemies);
        if (atOnce > 360 * easy || (least > 1 && atOnce > 0)) return false;
        int[] straight = [.. after.Where((_, i) => GoesStraight(i - 180))];
        if (straight.Count(Hurts) > straight.Length * tempting) return false;
        for (int arrows = 1; arrows <= level.AttackNum - spare && shots is null; arrows++) shots = Find(0, arrows, []);
        if (shots is null || shots.Length < least) return false;
        Shoot(0, shots[0]);
        return !bounced || bounces > 0;
    }

    /// <summary>Where a hostage may walk to and back while the same shots win wherever she is. Null: she has to stand.</summary>
    public BoardPiece Walk(int who)
    {
        BoardPiece home = pieces[who];
        for (int turn = 0; turn < 360; turn += 45)
        {
            (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
            BoardPiece At(float length) => home with { x = home.x + sin * length, z = home.z + cos * length };
            bool isSafe = Enumerable.Range(1, 6).All(step =>
            {
                pieces[who] = At(Stroll * step / 6);
                return HasRoom(who) && StillWins() && !TapsWin();
            });
            pieces[who] = home;
            if (isSafe) return At(Stroll);
        }
        return null;
    }

    bool HasRoom(int who)
    {
        BoardPiece she = pieces[who];
        return pieces.Index().All(p => p.Index == who || MathF.Abs(p.Item.x - she.x) + MathF.Abs(p.Item.z - she.z) > 0.9f) && walls.All(wall =>
        {
            (float sin, float cos) = MathF.SinCos(wall.turn * MathF.PI / 180);
            float x = she.x - wall.x, z = she.z - wall.z;
            return MathF.Abs(x * cos - z * sin) > wall.wide / 2 + Radius || MathF.Abs(x * sin + z * cos) > wall.deep / 2 + Radius;
        });
    }

    bool StillWins() => new[] { -shake, 0, shake }.All(miss =>
    {
        int state = 0;
        foreach (float turn in shots)
            if ((state = Shoot(state, turn + miss)) == Bad) return false;
        return (state & enemies) == enemies;
    });

    /// <summary>An enemy falls, and nobody who must not.</summary>
    bool Hurts(int state) => state != Bad && (state & enemies) != 0;

    /// <summary>The player's line ends on an enemy without a bounce, or on the shield before him.</summary>
    bool GoesStraight(float turn) =>
        Follow(pieces[0].x, pieces[0].z, level.dingjiaodu[0] + turn, 0, 0, false) is { piece: >= 0, bounces: 0 } hit && (enemies & 1 << hit.piece) != 0;

    /// <summary>Shooting without ever turning.</summary>
    bool TapsWin()
    {
        int state = 0;
        for (int arrow = 0; arrow < level.AttackNum && state != Bad; arrow++) state = Shoot(state, 0);
        return state != Bad && (state & enemies) == enemies;
    }

    int[] Sweep(int gone) => [.. Enumerable.Range(-180, 360).Select(turn => Shoot(gone, turn))];

    float[] Find(int gone, int arrows, HashSet<(int, int)> tried)
    {
        if (!tried.Add((gone, arrows))) return null;
        int[] after = Sweep(gone);
        // The widest run of angles for each outcome.
        var best = new Dictionary<int, (int wide, int middle)>();
        for (int from = 0, to; from < after.Length; from = to)
        {
            for (to = from + 1; to < after.Length && after[to] == after[from]; to++) { }
            if (after[from] == Bad || after[from] == gone || to - from <= 2 * shake || Math.Abs((from + to - 1) / 2 - 180) > reach) continue;
            if (!best.TryGetValue(after[from], out var known) || known.wide < to - from) best[after[from]] = (to - from, (from + to - 1) / 2 - 180);
        }
        foreach ((int state, (_, int middle)) in best)
            if ((state & enemies) == enemies) return [middle];
        if (arrows == 1) return null;
        foreach ((int state, (_, int middle)) in best.OrderByDescending(b => int.PopCount(b.Key)).Take(12))
            if (Find(state, arrows - 1, tried) is { } rest) return [middle, .. rest];
        return null;
    }
}
