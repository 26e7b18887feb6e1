using WanMeiSheJi;

namespace Art;

/// <summary>Finds a board for each row of the level table: tries places for people and walls until one can be won, but not by the first tap.</summary>
public static class BoardMaker
{
    /// <summary>Half of the field, in metres.</summary>
    public const float Wide = 3, High = 4.6f;

    /// <summary>Thickness of what surrounds it.</summary>
    public const float Edge = 0.3f;

    /// <summary>More archers than this leave no place for the player.</summary>
    const int Crowd = 6;

    /// <summary>What levels bring besides archers: G a guard, H a hostage, B a box in the way, C a crossbow, T an archer with two bows.</summary>
    static readonly Dictionary<int, string> extras = new()
    {
        [5] = "G", [7] = "H", [10] = "T", [13] = "G", [14] = "B", [16] = "H", [17] = "C", [18] = "G", [19] = "T", [21] = "GH", [22] = "G", [24] = "GH",
        [25] = "T", [26] = "C", [27] = "H", [28] = "GB", [30] = "GG", [31] = "H", [32] = "TG", [34] = "G", [35] = "CG", [36] = "HG", [37] = "GB", [38] = "TG",
        [39] = "GG", [40] = "CGH", [41] = "GGH", [42] = "TG", [43] = "GHH", [44] = "GG", [45] = "CGG", [46] = "GT", [47] = "GHB", [48] = "GGH",
    };

    /// <summary>The same each time.</summary>
    public static ArrowBoard Make(Levels level)
    {
        for (int tries = 0; tries < 40000; tries++)
            if (Try(level, new Random(level.levelID * 100003 + tries), tries) is { } board) return board;
        throw new FormatException("level " + level.levelID + " has no board that can be won");
    }

    static ArrowBoard Try(Levels level, Random random, int tries)
    {
        int n = level.levelID;
        string more = extras.GetValueOrDefault(n, "");
        float Between(float from, float to) => from + (to - from) * random.NextSingle();
        var pieces = new List<BoardPiece>();
        var walls = new List<BoardWall>();
        bool Fits(float x, float z, float room) => pieces.All(p => MathF.Abs(p.x - x) + MathF.Abs(p.z - z) > room + 0.5f)
            && walls.All(w => MathF.Abs(w.x - x) > room || MathF.Abs(w.z - z) > room);
        bool Add(BoardKind kind, int number, float low)
        {
            for (int i = 0; i < 12; i++)
            {
                float x = Between(-Wide + 0.65f, Wide - 0.65f), z = Between(low, High - 0.9f);
                if (!Fits(x, z, 0.9f)) continue;
                pieces.Add(new BoardPiece(kind, x, z, kind == BoardKind.Guard ? 180 + 30 * random.Next(-2, 3) : kind == BoardKind.Crossbow ? 45 * random.Next(8) : 0, number));
                return true;
            }
            return false;
        }

        pieces.Add(new BoardPiece(BoardKind.Player, n < 3 ? 0 : Between(-1.6f, 1.6f), Between(-3.7f, -2.8f)));
        for (int i = 0; i < (n < 3 ? 1 : 1 + n % 3); i++)
        {
            bool isBar = random.Next(3) > 0;
            float x = Between(-Wide + 1, Wide - 1), z = Between(-2, High - 1.6f);
            if (Fits(x, z, 1)) walls.Add(isBar ? new BoardWall(x, z, 1.5f, 0.3f, 45 * random.Next(4), n > 2) : new BoardWall(x, z, 0.9f, 0.7f, 0, false));
        }
        // Where a crowd finds no board, some stay at home.
        int archers = Math.Min(level.dingjiaodu.Count - 1, Math.Max(1, Crowd - tries / 1500));
        for (int number = 1; number <= archers; number++)
            if (!Add(number == 1 && more.Contains('T') ? BoardKind.Twin : BoardKind.Archer, number, -2.2f)) return null;
        foreach (char sign in more.Replace("T", ""))
            if (!Add(sign switch { 'G' => BoardKind.Guard, 'H' => BoardKind.Hostage, 'B' => BoardKind.Box, _ => BoardKind.Crossbow }, 0, -2.2f)) return null;

        // Two sides that meet are steel: between two that face each other an arrow would fly for ever.
        int corner = random.Next(4);
        bool left = corner % 2 == 0, top = corner < 2, isSteel = n > 1;
        walls.Add(new BoardWall(-Wide - Edge / 2, 0, Edge, 2 * High + 2 * Edge, 0, isSteel && left));
        walls.Add(new BoardWall(Wide + Edge / 2, 0, Edge, 2 * High + 2 * Edge, 0, isSteel && !left));
        walls.Add(new BoardWall(0, High + Edge / 2, 2 * Wide, Edge, 0, isSteel && top && n > 3));
        walls.Add(new BoardWall(0, -High - Edge / 2, 2 * Wide, Edge, 0, isSteel && !top && n > 3));

        var board = new ArrowBoard(level, [.. pieces], [.. walls]);
        int enemies = pieces.Count(p => p.kind is BoardKind.Archer or BoardKind.Twin or BoardKind.Guard);
        bool isLate = n > 20, isPicky = tries < 4000;
        return board.Solve(
            least: n > 5 && enemies > 1 && (isLate && isPicky || n % 3 != 1) ? 2 : 1,
            bounced: n > 3 && tries < (isLate ? 4000 : 1500),
            easy: n < 4 ? 0.2f : isLate ? 0.06f : 0.12f,
            tempting: !isPicky || n < 8 ? 1 : isLate ? 0.1f : 0.4f,
            shake: n < 10 ? 3 : 2,
            reach: n < 10 ? 70 : 110,
            spare: n < 16 ? 1 : 0) ? board : null;
    }
}
