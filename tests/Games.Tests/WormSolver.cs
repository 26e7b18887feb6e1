/*
 * Searches a text map breadth first, so the first route that reaches the exit is a shortest one.
 * Walls, deadly cells and the exit stay fixed for the solver, while worm, crates and food travel
 * in a State that each move replaces instead of changing. Solve asks Move for the next state, and
 * Move lets crates and worm settle through DropCrates and Fall before it is queued.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Games.Tests;

/// <summary>Finds the shortest way through a map of the worm's, by the same rules without a scene.</summary>
sealed class WormSolver
{
    const int Deep = 20;

    sealed record State((int x, int y)[] worm, (int x, int y)[] crates, (int x, int y)[] food)
    {
        /// <summary>
        /// Record equality would compare the arrays by reference, so states are compared by this
        /// text. Crates are sorted because they are interchangeable; the worm keeps its order, head
        /// first.
        /// </summary>
        public string key => string.Join(';', worm) + "|" + string.Join(';', crates.Order()) + "|" + string.Join(';', food);
    }

    readonly HashSet<(int x, int y)> walls = new(), deadly = new();
    readonly State start;
    (int x, int y) exit;

    public WormSolver(string map)
    {
        string[] rows = map.ReplaceLineEndings("\n").Split('\n');
        // Sorted by digit, so the lowest digit becomes worm[0], the head, wherever it stands in
        // the map.
        var worm = new SortedDictionary<char, (int, int)>();
        var crates = new List<(int, int)>();
        var food = new List<(int, int)>();
        // Rows are read from the top but y grows upwards: of 5 rows, row 0 gets y 4 and row 4 gets
        // y 0.
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < rows[row].Length; x++)
            {
                (int x, int y) cell = (x, rows.Length - 1 - row);
                switch (rows[row][x])
                {
                    case '#': walls.Add(cell); break;
                    case 'x' or 'o': deadly.Add(cell); break;
                    case 'f': food.Add(cell); break;
                    case 'b': crates.Add(cell); break;
                    case 'e': exit = cell; break;
                    case >= '0' and <= '9': worm[rows[row][x]] = cell; break;
                }
            }
        start = new State([.. worm.Values], [.. crates], [.. food]);
    }

    /// <summary>Moves as letters, like "RRU"; null when there is no way.</summary>
    public string Solve()
    {
        var seen = new HashSet<string> { start.key };
        var waiting = new Queue<(State state, string way)>();
        waiting.Enqueue((start, ""));
        while (waiting.TryDequeue(out var at))
            foreach ((char letter, int x, int y) in new[] { ('R', 1, 0), ('L', -1, 0), ('U', 0, 1), ('D', 0, -1) })
            {
                (int x, int y) target = (at.state.worm[0].x + x, at.state.worm[0].y + y);
                if (target == exit) return at.way + letter;
                if (Move(at.state, target, x, y) is { } next && seen.Add(next.key)) waiting.Enqueue((next, at.way + letter));
            }
        return null;
    }

    /// <summary>Null for moves that are refused or deadly.</summary>
    State Move(State s, (int x, int y) target, int x, int y)
    {
        // The tail's cell is refused too, although the tail would leave it.
        if (walls.Contains(target) || deadly.Contains(target) || s.worm.Contains(target)) return null;
        // The tail stays where it is, so 2 parts become 3.
        if (s.food.Contains(target)) return Fall(s with { worm = [target, .. s.worm], food = [.. s.food.Where(f => f != target)] });
        // Where neither food nor crate is above, a worm standing straight with its head on top
        // cannot climb.
        if (s.crates.Contains(target))
        {
            (int x, int y) end = target;
            while (s.crates.Contains(end)) end = (end.x + x, end.y + y);
            if (walls.Contains(end) || deadly.Contains(end) || s.worm.Contains(end) || s.food.Contains(end) || end == exit) return null;
            // Taking the first crate and putting it past the last shifts the whole row: pushed
            // right, crates at x 3 and 4 become 4 and 5.
            s = s with { crates = [.. s.crates.Where(c => c != target), end] };
        }
        else if (y > 0 && Enumerable.Range(1, s.worm.Length - 1).All(i => s.worm[i] == (s.worm[i - 1].x, s.worm[i - 1].y - 1))) return null;
        // Crates settle before the worm falls, since the leaving tail may have held one up.
        return Fall(DropCrates(s with { worm = [target, .. s.worm[..^1]] }));
    }

    /// <summary>
    /// Counts the free cells below: support 3 cells down gives 2, and Deep means that nothing holds
    /// within reach.
    /// </summary>
    int Drop((int x, int y) cell, Func<(int x, int y), bool> holds)
    {
        for (int depth = 1; depth <= Deep; depth++)
            if (walls.Contains((cell.x, cell.y - depth)) || exit == (cell.x, cell.y - depth) || holds((cell.x, cell.y - depth))) return depth - 1;
        return Deep;
    }

    State DropCrates(State s)
    {
        var landed = new List<(int x, int y)>();
        // Lowest first, so that a crate finds those below it already landed. One that falls Deep
        // is left out of the state.
        foreach ((int x, int y) crate in s.crates.OrderBy(c => c.y))
        {
            int fall = Drop(crate, c => landed.Contains(c) || s.worm.Contains(c) || s.food.Contains(c));
            if (fall < Deep) landed.Add((crate.x, crate.y - fall));
        }
        return s with { crates = [.. landed] };
    }

    State Fall(State s)
    {
        // The worm falls as one stiff piece, as far as its least free part; its own cells do not
        // hold it.
        int fall = s.worm.Min(part => Drop(part, c => s.crates.Contains(c) || s.food.Contains(c)));
        if (fall == Deep || s.worm.Any(part => Enumerable.Range(1, fall).Any(d => deadly.Contains((part.x, part.y - d))))) return null;
        return DropCrates(s with { worm = [.. s.worm.Select(part => (part.x, part.y - fall))] });
    }
}
