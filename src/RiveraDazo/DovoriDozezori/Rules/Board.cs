namespace DovoriDozezoriEnter;

/// <summary>
/// A board as its map has it, and what a dash does on it: where it ends, who falls, and who sees the hero. It knows guards who
/// stand; others count as struck wherever he meets them. Boards are proven with it before they are written.
/// </summary>
public sealed class Board
{
    public const int Wide = 7, High = 11;
    const string Walls = "#o%&", Still = "<>^vb", Things = "CBT", Pads = "LRUD", Deadly = "x";

    /// <summary>Looks of those who stand, and the ways of pads, by the numbers of the ways.</summary>
    const string Looks = "<>^v", PadWays = "LRUD";

    /// <summary>How near he has to come for a blow, and how far and wide a guard sees: half the angle, in degrees.</summary>
    public const float Reach = 1.3f, Sight = 3, HalfAngle = 22;

    /// <summary>Of a cell: how closely a dash is looked at.</summary>
    const float Step = 0.1f;

    readonly string[] rows;

    /// <summary>All that have to fall: place, and the way in which it looks, -1 for none.</summary>
    public readonly (float x, float y, int look, bool stands)[] targets;

    /// <param name="rows">From the far end to the near one.</param>
    /// <param name="others">Who stands between the cells.</param>
    public Board(string[] rows, params (float x, float y, int look, bool stands)[] others)
    {
        this.rows = rows;
        targets = (from y in Enumerable.Range(0, High) from x in Enumerable.Range(0, Wide)
                   let c = rows[y][x]
                   where IsTarget(c)
                   select ((float)x, (float)y, LookOf(c), Still.Contains(c) || Things.Contains(c))).Concat(others).ToArray();
    }

    /// <summary>A bomber looks towards the start.</summary>
    static int LookOf(char c) => c == 'b' ? 3 : Looks.IndexOf(c);

    static bool IsTarget(char c) => Still.Contains(c) || Things.Contains(c) || "hisqgr1278".Contains(c);

    char At(int x, int y) => x < 0 || y < 0 || x >= Wide || y >= High ? '#' : rows[y][x];
    bool IsWall(int x, int y) => Walls.Contains(At(x, y));

    /// <summary>What one dash does.</summary>
    /// <param name="seen">How many guards saw him.</param>
    public readonly record struct Outcome(int x, int y, int left, int seen, bool dies, bool moves);

    /// <param name="left">Who still stands: a bit for each of the targets.</param>
    /// <param name="care">More than 0 widens what guards see, so that a clean way stays clean for a hand that is a little late.</param>
    public Outcome Dash(int x, int y, int left, int way, float care = 0)
    {
        int seenBy = 0, seen = 0;
        (int startX, int startY) = (x, y);
        for (int cells = 0; cells < 60; cells++)
        {
            (int dx, int dy) = way switch { 0 => (-1, 0), 1 => (1, 0), 2 => (0, -1), _ => (0, 1) };
            if (IsWall(x + dx, y + dy)) break;
            for (float part = Step; part <= 1.001f; part += Step) Look(x + dx * part, y + dy * part, ref left, ref seenBy, ref seen, care);
            (x, y) = (x + dx, y + dy);
            if (Deadly.Contains(At(x, y))) return new(x, y, left, seen, true, true);
            if (Pads.Contains(At(x, y))) way = PadWays.IndexOf(At(x, y));
        }
        return new(x, y, left, seen, false, (x, y) != (startX, startY));
    }

    /// <summary>Nobody sees him at his start, and nobody stands so near that he strikes before he moves.</summary>
    public bool beginsInPeace => SeenAt(3, High - 1, 0.5f) == 0 && targets.All(t => Math.Abs(t.x - 3) > 1 || High - 1 - t.y > 1);

    /// <summary>How many see him where he stands.</summary>
    public int SeenAt(int x, int y, float care)
    {
        (int left, int seenBy, int seen) = ((1 << targets.Length) - 1, 0, 0);
        Look(x, y, ref left, ref seenBy, ref seen, care);
        return seen;
    }

    void Look(float x, float y, ref int left, ref int seenBy, ref int seen, float care)
    {
        for (int i = 0; i < targets.Length; i++)
        {
            if ((left & 1 << i) == 0) continue;
            (float tx, float ty, int look, _) = targets[i];
            (float dx, float dy) = (x - tx, ty - y);
            float distance = MathF.Sqrt(dx * dx + dy * dy);
            if (distance <= Reach && IsOpen(tx, ty, x, y, left, i))
            {
                left &= ~(1 << i);
                continue;
            }
            if (look < 0 || (seenBy & 1 << i) != 0 || distance > Sight + 0.3f + care) continue;
            Vector3 facing = Facing.Ways[look];
            float off = MathF.Acos(Math.Clamp((dx * facing.x + dy * facing.z) / distance, -1, 1)) * 180 / MathF.PI;
            // His body is seen at the cone's edge before its middle is.
            if (off > HalfAngle + MathF.Asin(Math.Min(1, 0.3f / distance)) * 180 / MathF.PI + care * 10 || !IsOpen(tx, ty, x, y, left, i)) continue;
            seenBy |= 1 << i;
            seen++;
        }
    }

    /// <summary>Nothing solid and nobody else stands between.</summary>
    bool IsOpen(float fromX, float fromY, float x, float y, int left, int own)
    {
        float length = MathF.Sqrt((x - fromX) * (x - fromX) + (y - fromY) * (y - fromY));
        for (float at = 0.4f; at < length - 0.4f; at += 0.1f)
        {
            (float px, float py) = (fromX + (x - fromX) * at / length, fromY + (y - fromY) * at / length);
            if (IsWall((int)MathF.Round(px), (int)MathF.Round(py))) return false;
            for (int i = 0; i < targets.Length; i++)
                if (i != own && (left & 1 << i) != 0 && targets[i].stands && Math.Abs(targets[i].x - px) < 0.35f && Math.Abs(targets[i].y - py) < 0.35f) return false;
        }
        return true;
    }

    /// <summary>The shortest way to fell all without being seen: the ways of the dashes; null when there is none.</summary>
    /// <param name="x">Where he stands; at first in the middle of the lowest row.</param>
    /// <param name="hearts">So often he may be seen after all.</param>
    public List<int> Solve(int x = 3, int y = High - 1, float care = 0.2f, int hearts = 0)
    {
        var start = (x, y, left: (1 << targets.Length) - 1, hearts);
        var from = new Dictionary<(int x, int y, int left, int hearts), ((int, int, int, int) before, int way)> { [start] = (start, -1) };
        var open = new Queue<(int x, int y, int left, int hearts)>([start]);
        while (open.TryDequeue(out (int x, int y, int left, int hearts) state))
        {
            if (state.left == 0)
            {
                var ways = new List<int>();
                for (; from[state].way >= 0; state = from[state].before) ways.Insert(0, from[state].way);
                return ways;
            }
            for (int way = 0; way < 4; way++)
            {
                Outcome outcome = Dash(state.x, state.y, state.left, way, care);
                (int x, int y, int left, int hearts) next = (outcome.x, outcome.y, outcome.left, state.hearts - outcome.seen);
                if (outcome.moves && !outcome.dies && next.hearts >= 0 && from.TryAdd(next, (state, way))) open.Enqueue(next);
            }
        }
        return null;
    }
}
