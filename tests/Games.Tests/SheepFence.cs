using ProtectSheeps;

namespace Games.Tests;

/// <summary>The fewest stakes that part the wolves from the sheep: as many as there are ways between them that share no cell.</summary>
sealed class SheepFence
{
    const int Row = Const.RowGridNum, Start = -1, End = -2, Any = 99;

    /// <summary>How many more ways can go from one place to another. Each cell has an entrance, twice its number, and an exit.</summary>
    readonly Dictionary<int, Dictionary<int, int>> room = new();

    /// <summary>Where the stakes go.</summary>
    public List<int> Cells { get; }

    public SheepFence(Meadow meadow, List<int> taken, IEnumerable<int> wolves, IEnumerable<int> sheep)
    {
        int[] free = [.. Enumerable.Range(0, meadow.count).Where(cell => meadow[cell].walkable)];
        foreach (int cell in free)
        {
            Join(cell * 2, cell * 2 + 1, taken.Contains(cell) ? Any : 1);
            if (cell % Row < Row - 1 && meadow[cell + 1].walkable) JoinCells(cell, cell + 1);
            if (cell + Row < meadow.count && meadow[cell + Row].walkable) JoinCells(cell, cell + Row);
        }
        foreach (int wolf in wolves) Join(Start, wolf * 2, Any);
        foreach (int one in sheep) Join(one * 2 + 1, End, Any);

        Dictionary<int, int> from;
        while ((from = Spread()).ContainsKey(End))
            for (int at = End; at != Start; at = from[at])
            {
                room[from[at]][at]--;
                room[at][from[at]]++;
            }
        Cells = [.. free.Where(cell => from.ContainsKey(cell * 2) && !from.ContainsKey(cell * 2 + 1))];
    }

    void JoinCells(int a, int b)
    {
        Join(a * 2 + 1, b * 2, Any);
        Join(b * 2 + 1, a * 2, Any);
    }

    void Join(int from, int to, int ways)
    {
        Ways(from)[to] = ways;
        Ways(to).TryAdd(from, 0);
    }

    Dictionary<int, int> Ways(int place) => room.TryGetValue(place, out var ways) ? ways : room[place] = new();

    /// <returns>All places that one more way from the wolves can reach, with the one before it.</returns>
    Dictionary<int, int> Spread()
    {
        var from = new Dictionary<int, int> { [Start] = Start };
        var open = new Queue<int>([Start]);
        while (open.TryDequeue(out int at))
            foreach ((int next, int ways) in room[at])
                if (ways > 0 && from.TryAdd(next, at)) open.Enqueue(next);
        return from;
    }
}
