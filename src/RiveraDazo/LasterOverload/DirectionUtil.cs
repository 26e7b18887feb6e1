namespace RiveraDazo.LasterOverload;

public static class DirectionUtil
{
    /// <summary>Diagonals count as right or left, and so does no direction at all.</summary>
    public static Direction GetApproximateDirection(Vector2 v)
    {
        if (v.y > -v.x && v.y > 0 && v.y > v.x) return Direction.Up;
        if (v.x < -v.y && v.y < v.x) return Direction.Down;
        return v.x > 0 ? Direction.Right : Direction.Left;
    }

    public static Direction InverseDirection(Direction d) => (Direction)(-(int)d);

    /// <summary>How <paramref name="rhs"/> looks to one whose up is <paramref name="lhs"/>.</summary>
    public static Direction GetRelativeDirection(Direction lhs, Direction rhs)
    {
        int product = (int)lhs * (int)rhs, turn = Math.Abs((int)rhs) - Math.Abs((int)lhs);
        if (turn == 0) return product >= 1 ? Direction.Up : Direction.Down;
        return product >= 1 == turn < 0 ? Direction.Right : Direction.Left;
    }

    /// <summary>The side of a node that a beam enters, as the node sees it.</summary>
    public static Direction EntryFace(Vector2 nodeUp, Direction beam) => InverseDirection(GetRelativeDirection(GetApproximateDirection(nodeUp), beam));

    public static int DirectionToIndex(Direction d) => d switch { Direction.Left => 0, Direction.Right => 1, Direction.Up => 2, _ => 3 };

    public static Vector2 GetCoord(Direction d) => d switch
    {
        Direction.Right => Vector2.right,
        Direction.Up => Vector2.up,
        Direction.Down => Vector2.down,
        Direction.Left => Vector2.left,
        _ => Vector2.zero,
    };
}
