namespace vuskdazudevuvcn;

/// <summary>Finds the way of something that takes up several cells. It moves in four directions.</summary>
public static class AStarPathfinder
{
    static readonly Vector2Int[] ways = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];

    /// <returns>The cells after the start, or null when there is no way.</returns>
    public static List<Vector2Int> FindPath(GridSystem gridSystem, Vector2Int startPos, Vector2Int targetPos, int objectWidth, int objectHeight)
    {
        if (!CheckAreaWalkable(gridSystem, startPos, objectWidth, objectHeight) || !CheckAreaWalkable(gridSystem, targetPos, objectWidth, objectHeight)) return null;
        PathNode start = gridSystem.grid[startPos.x, startPos.y], target = gridSystem.grid[targetPos.x, targetPos.y];
        var open = new List<PathNode> { start };
        var closed = new HashSet<PathNode>();
        while (open.Count > 0)
        {
            PathNode current = GetLowestFCostNode(open);
            if (current == target) return RetracePath(start, target);
            open.Remove(current);
            closed.Add(current);
            foreach (PathNode next in GetNeighbors(gridSystem, current, objectWidth, objectHeight))
            {
                if (!next.isWalkable || closed.Contains(next)) continue;
                int cost = current.gCost + GetDistance(current, next);
                bool isOpen = open.Contains(next);
                if (isOpen && cost >= next.gCost) continue;
                (next.gCost, next.hCost, next.parent) = (cost, GetDistance(next, target), current);
                if (!isOpen) open.Add(next);
            }
        }
        return null;
    }

    /// <param name="basePos">The lowest corner.</param>
    public static bool CheckAreaWalkable(GridSystem gridSystem, Vector2Int basePos, int width, int height)
    {
        for (int x = basePos.x; x < basePos.x + width; x++)
            for (int y = basePos.y; y < basePos.y + height; y++)
                if (x < 0 || y < 0 || x >= gridSystem.gridWidth || y >= gridSystem.gridHeight || !gridSystem.grid[x, y].isWalkable) return false;
        return true;
    }

    public static List<PathNode> GetNeighbors(GridSystem gridSystem, PathNode currentNode, int objectWidth, int objectHeight) =>
        ways.Select(way => new Vector2Int(currentNode.x + way.x, currentNode.y + way.y))
            .Where(cell => CheckAreaWalkable(gridSystem, cell, objectWidth, objectHeight))
            .Select(cell => gridSystem.grid[cell.x, cell.y]).ToList();

    /// <summary>Of equal ones the one that has waited longest.</summary>
    public static PathNode GetLowestFCostNode(List<PathNode> nodes) => nodes.MinBy(node => node.FCost);

    public static int GetDistance(PathNode a, PathNode b) => Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y);

    public static List<Vector2Int> RetracePath(PathNode startNode, PathNode endNode)
    {
        var path = new List<Vector2Int>();
        for (PathNode node = endNode; node != startNode; node = node.parent) path.Add(new Vector2Int(node.x, node.y));
        path.Reverse();
        return path;
    }
}
