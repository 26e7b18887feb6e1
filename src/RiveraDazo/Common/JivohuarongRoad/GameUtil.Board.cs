namespace JivohuarongRoad;

// A board is a number of 20 cells with three bits each, row by row from the top left. Pieces of one shape are alike, so that
// boards which differ only in who stands where count once.
public partial class GameUtil
{
    const ulong Upper = 1, Single = 2, Lower = 3, Left = 5, Right = 6, Big = 7;

    // By the direction looked to from the empty cell: the way to the neighbour, and the end of a long piece that lies in that direction.
    static readonly int[] steps = [-colCount, colCount, -1, 1];
    static readonly ulong[] ends = [Lower, Upper, Right, Left];

    static ulong CodeAt(ulong board, int cell) => board >> 3 * cell & 7;
    static ulong At(ulong code, int cell) => code << 3 * cell;

    /// <summary>Moves the piece beside an empty cell into it. A piece that cannot move leaves the board as it is.</summary>
    static ulong Slide(ulong board, int space, int look)
    {
        int step = steps[look], near = space + step;
        bool upright = look <= MoveDir.Down;
        if (near < 0 || near >= boardCount || (!upright && near / colCount != space / colCount)) return board;
        ulong code = CodeAt(board, near);
        if (code == Single) return Move(board, near, -step);
        if (code == ends[look]) return Move(Move(board, near, -step), near + step, -step);

        // What is two cells wide needs the next empty cell too, to the right or below.
        int side = upright ? 1 : colCount;
        bool hasSide = upright ? space % colCount < colCount - 1 : space / colCount < rowCount - 1;
        if (!hasSide || CodeAt(board, space + side) != 0) return board;
        if (code == (upright ? Left : Upper)) return Move(Move(board, near, -step), near + side, -step);
        if (code != Big || CodeAt(board, near + side) != Big) return board;
        board = Move(Move(board, near, -step), near + side, -step);
        return Move(Move(board, near + step, -step), near + side + step, -step);
    }

    static ulong Move(ulong board, int cell, int by)
    {
        ulong code = CodeAt(board, cell);
        return board & ~At(7, cell) | At(code, cell + by);
    }
}
