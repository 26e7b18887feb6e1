using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// A level of the rope games as the packer knows it: enough to find its shortest answer. What counts is how often two ropes wind
/// around each other: a plug that is carried to the right winds its rope once around each one that it passes, and to the left
/// it unwinds it again. Three ropes can also hold each other though no two of them are wound; a new level has to be tried.
/// </summary>
public sealed partial class RopeRules
{
    /// <summary>More windings never lead to a shorter answer.</summary>
    const int MostWindings = 2;

    public sealed record Rope(char color, int place, bool isLocked, bool hasKey, int bomb);

    /// <param name="places">Where each rope's plug is; -1 once it has come free.</param>
    /// <param name="windings">Of each pair of ropes, in the order of <see cref="Pair"/>.</param>
    sealed record Board(int[] places, int[] windings, int[] bombs, bool isLocked)
    {
        public string key => string.Join(",", places.Concat(windings).Concat(bombs)) + isLocked;
    }

    /// <summary>What each place wants: '_' takes every colour, at 'x' there is none.</summary>
    public string places { get; }

    /// <summary>From left to right.</summary>
    public Rope[] ropes { get; }

    /// <summary>From the board towards the player.</summary>
    public int[] order { get; }

    /// <summary>Steps beyond the shortest answer.</summary>
    public int spare { get; }

    public RopeRules(string[] rows)
    {
        places = rows[0].Replace(" ", "");
        ropes = [.. RopeSign().Matches(rows[1]).Select(m => new Rope(m.Groups["color"].Value[0], int.Parse(m.Groups["place"].Value), m.Groups["lock"].Success, m.Groups["key"].Success,
            m.Groups["bomb"].Success ? int.Parse(m.Groups["bomb"].Value) : -1))];
        order = [.. rows[2].Split(' ').Select(int.Parse)];
        spare = int.Parse(rows[3]);
    }

    [GeneratedRegex(@"(?<color>\w)(?<place>\d)(?<lock>!)?(?<key>\?)?(\*(?<bomb>\d))?")]
    private static partial Regex RopeSign();

    int Pair(int a, int b) => Math.Min(a, b) * ropes.Length + Math.Max(a, b);

    Board Start()
    {
        int[] windings = new int[ropes.Length * ropes.Length];
        for (int a = 0; a < ropes.Length; a++)
            for (int b = a + 1; b < ropes.Length; b++)
                if (ropes[a].place > ropes[b].place) windings[Pair(a, b)] = Array.IndexOf(order, a) > Array.IndexOf(order, b) ? 1 : -1;
        return new Board([.. ropes.Select(r => r.place)], windings, [.. ropes.Select(r => r.bomb)], ropes.Any(r => r.isLocked));
    }

    bool IsCrossed(Board board, int rope) => ropes.Index().Any(other => other.Index != rope && board.places[other.Index] >= 0 && board.windings[Pair(rope, other.Index)] != 0);

    bool IsFree(Board board, int rope) => board.places[rope] >= 0 && !(ropes[rope].isLocked && board.isLocked)
        && (!places.Contains(ropes[rope].color) || places[board.places[rope]] == ropes[rope].color) && !IsCrossed(board, rope);

    /// <summary>All that can come free does so, one after the other.</summary>
    Board Settle(Board board)
    {
        while (Enumerable.Range(0, ropes.Length).Where(rope => IsFree(board, rope)).ToArray() is { Length: > 0 } free)
            board = board with
            {
                places = [.. board.places.Select((place, rope) => free.Contains(rope) ? -1 : place)],
                isLocked = board.isLocked && !free.Any(rope => ropes[rope].hasKey),
            };
        return board;
    }

    /// <summary>Null when a bomb goes off.</summary>
    Board Move(Board board, int rope, int to)
    {
        int from = board.places[rope];
        int[] places = [.. board.places], windings = [.. board.windings], bombs = [.. board.bombs];
        places[rope] = to;
        foreach ((int other, int place) in board.places.Index())
            if (other != rope && place > Math.Min(from, to) && place < Math.Max(from, to)) windings[Pair(rope, other)] += Math.Sign(to - from);
        if (bombs[rope] > 0) bombs[rope]--;
        var next = new Board(places, windings, bombs, board.isLocked);
        return bombs[rope] == 0 && IsCrossed(next, rope) ? null : Settle(next);
    }

    /// <summary>The shortest row of moves after which no rope is left; null when there is none, or when a rope is free from the start.</summary>
    public List<(int rope, int place)> Solve()
    {
        Board start = Start();
        if (Settle(start) != start) return null;
        var before = new Dictionary<string, (string from, int rope, int place)> { [start.key] = default };
        var open = new Queue<Board>([start]);
        while (open.TryDequeue(out Board board))
            for (int rope = 0; rope < ropes.Length; rope++)
                for (int to = 0; to < places.Length && board.places[rope] >= 0; to++)
                {
                    if (places[to] == 'x' || board.places.Contains(to)) continue;
                    if (Move(board, rope, to) is not { } next || next.windings.Any(w => Math.Abs(w) > MostWindings) || !before.TryAdd(next.key, (board.key, rope, to))) continue;
                    if (next.places.All(place => place < 0)) return Way(before, next.key);
                    open.Enqueue(next);
                }
        return null;
    }

    static List<(int, int)> Way(Dictionary<string, (string from, int rope, int place)> before, string at)
    {
        var way = new List<(int, int)>();
        for (var step = before[at]; step.from is not null; step = before[step.from]) way.Insert(0, (step.rope, step.place));
        return way;
    }
}
