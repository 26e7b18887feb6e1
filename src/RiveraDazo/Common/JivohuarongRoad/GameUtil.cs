using System.Text;

namespace JivohuarongRoad;

/// <summary>
/// Solves the sliding-block puzzle: the shortest way to bring the big block to the exit at the lower edge, in moves of one cell.
/// </summary>
public partial class GameUtil
{
    const int colCount = 4, rowCount = 5, boardCount = colCount * rowCount;

    /// <summary>All four cells before the exit hold the big block.</summary>
    const ulong Goal = 0x1F81F8000000000;

    static GameUtil instance;
    public static GameUtil Instance => instance ??= new GameUtil();

    /// <summary>Kept for scripts; the search does not use them.</summary>
    public int spaceCount;
    public bool hadMoveState;

    readonly HashSet<ulong> visitedStates = new();
    readonly Queue<NodeModel> _openSet = new();
    readonly List<MoveModel> _MoveLst = new();
    ulong mboard;

    /// <summary>The moves from the last to the first, before them the exit itself; empty when there is no way out.</summary>
    /// <param name="boardStr">
    /// Rows from the top, parted by "|" and closed by one more sign; cells parted by blanks. The tens of a cell tell its piece:
    /// 0 none, 1 an upright one at its upper cell, 2 a single one, 5 a lying one at its left cell, 6 the big block.
    /// </param>
    public List<MoveModel> StartFind(string boardStr)
    {
        Log.Info("StartFind " + boardStr);
        mboard = Parse(boardStr);
        Log.Info(Describe(mboard));
        _MoveLst.Clear();
        if (Search() is not { } node) return _MoveLst;
        _MoveLst.Add(new MoveModel { row = 4, col = 2, direction = MoveDir.Down });
        for (; node.parent is not null; node = node.parent) _MoveLst.Add(node.move);
        return _MoveLst;
    }

    static ulong Parse(string text)
    {
        ulong board = 0;
        string[] rows = text[..^1].Split('|');
        for (int cell = 0; cell < boardCount; cell++)
        {
            if (CodeAt(board, cell) != 0) continue;
            string word = rows[cell / colCount].Split(' ')[cell % colCount];
            switch (int.Parse(word) / 10)
            {
                case 0: break;
                case 1: Put(ref board, cell, Upper, cell + colCount, Lower, cell / colCount < rowCount - 1); break;
                case 2: board |= At(Single, cell); break;
                case 5: Put(ref board, cell, Left, cell + 1, Right, cell % colCount < colCount - 1); break;
                case 6: board |= At(Big, cell); break;
                default: throw new FormatException("There is no piece '" + word + "'; the tens may be 0, 1, 2, 5 or 6");
            }
        }
        return board;
    }

    static void Put(ref ulong board, int first, ulong firstCode, int second, ulong secondCode, bool fits)
    {
        if (!fits) throw new FormatException("The piece at row " + (first / colCount + 1) + ", column " + (first % colCount + 1) + " reaches over the edge");
        board |= At(firstCode, first) | At(secondCode, second);
    }

    static string Describe(ulong board)
    {
        var text = new StringBuilder();
        for (int cell = 0; cell < boardCount; cell++)
        {
            text.Append(CodeAt(board, cell)).Append(' ');
            if (cell % colCount == colCount - 1) text.Append('\n');
        }
        return text.Append("--------------------").ToString();
    }

    NodeModel Search()
    {
        _openSet.Clear();
        visitedStates.Clear();
        visitedStates.Add(mboard);
        _openSet.Enqueue(new NodeModel { board = mboard });
        while (_openSet.TryDequeue(out NodeModel node))
        {
            if ((node.board & Goal) == Goal) return node;
            for (int cell = 0; cell < boardCount; cell++)
            {
                if (CodeAt(node.board, cell) != 0) continue;
                for (int look = MoveDir.Up; look <= MoveDir.Right; look++) Try(node, cell, look);
            }
        }
        return null;
    }

    void Try(NodeModel node, int space, int look)
    {
        ulong next = Slide(node.board, space, look);
        if (next == node.board || !visitedStates.Add(next)) return;
        int from = space + steps[look];
        // The piece comes from where the look went, so it moves the other way.
        var move = new MoveModel { row = from / colCount + 1, col = from % colCount + 1, direction = look ^ 1 };
        _openSet.Enqueue(new NodeModel { board = next, parent = node, move = move });
    }
}
