namespace JivohuarongRoad;

public partial class GameUtil
{
    public class NodeModel
    {
        public ulong board;

        /// <summary>Null at the start.</summary>
        public NodeModel parent;
        public MoveModel move;
    }

    /// <summary>Rows and columns count from 1, from the top left. They tell the cell of the piece that lies beside the empty one.</summary>
    public struct MoveModel
    {
        public int row, col;

        /// <summary>Where the piece goes, a <see cref="MoveDir"/>.</summary>
        public int direction;
    }

    public static class MoveDir
    {
        public const int Up = 0, Down = 1, Left = 2, Right = 3;
    }
}
