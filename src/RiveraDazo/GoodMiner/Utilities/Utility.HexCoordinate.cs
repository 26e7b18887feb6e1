namespace Quenmoor;

public static partial class Utility
{
    /// <summary>
    /// Cells with six neighbours. Logic coordinates run along two of the three axes; array coordinates are the places in a table
    /// whose rows are shifted against each other.
    /// </summary>
    public static class HexCoordinate
    {
        /// <summary>Once around, from the first neighbour on.</summary>
        static readonly Vector2Int[] way = [new(-1, 1), new(-1, 0), new(0, -1), new(1, -1), new(1, 0), new(0, 1)];
        static readonly Vector2Int[] neighbours = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1), new(1, -1), new(-1, 1)];

        public static Vector2Int LogicToArray(int x, int y) => new(x + y / 2, y);
        public static Vector2Int LogicToArray(Vector2Int pos) => LogicToArray(pos.x, pos.y);
        public static Vector2Int ArrayToLogic(int x, int y) => new(x - y / 2, y);
        public static Vector2Int ArrayToLogic(Vector2Int pos) => ArrayToLogic(pos.x, pos.y);

        public static List<Vector2Int> GetLogicAround(int x, int y) => GetLogicAround(new Vector2Int(x, y));
        public static List<Vector2Int> GetLogicAround(Vector2Int pos) => neighbours.Select(side => pos + side).ToList();

        public static List<Vector2Int> GetLogicAround(int x, int y, int k) => GetLogicAround(new Vector2Int(x, y), k);

        /// <summary>All cells at the distance <paramref name="k"/>; null when that is below 0.</summary>
        public static List<Vector2Int> GetLogicAround(Vector2Int pos, int k)
        {
            if (k < 0) return null;
            if (k == 0) return [pos];
            var ring = new List<Vector2Int>();
            Vector2Int cell = pos + new Vector2Int(k, 0);
            foreach (Vector2Int side in way)
                for (int i = 0; i < k; i++) ring.Add(cell += side);
            return ring;
        }

        public static List<Vector2Int> GetArrayAround(int x, int y) => GetArrayAround(new Vector2Int(x, y));
        public static List<Vector2Int> GetArrayAround(Vector2Int arrayPos) => GetLogicAround(ArrayToLogic(arrayPos)).ConvertAll(LogicToArray);
        public static List<Vector2Int> GetArrayAround(int x, int y, int k) => GetArrayAround(new Vector2Int(x, y), k);
        public static List<Vector2Int> GetArrayAround(Vector2Int arrayPos, int k) => GetLogicAround(ArrayToLogic(arrayPos), k)?.ConvertAll(LogicToArray);

        /// <summary>Only the cells that a table of this size has.</summary>
        public static List<Vector2Int> GetArrayAroundReal(Vector2Int arrayPos, Vector2Int size) => Within(GetArrayAround(arrayPos), size);
        public static List<Vector2Int> GetArrayAroundReal(int x, int y, Vector2Int size) => GetArrayAroundReal(new Vector2Int(x, y), size);
        public static List<Vector2Int> GetArrayAroundReal(Vector2Int arrayPos, int k, Vector2Int size) => Within(GetArrayAround(arrayPos, k), size);
        public static List<Vector2Int> GetArrayAroundReal(int x, int y, int k, Vector2Int size) => GetArrayAroundReal(new Vector2Int(x, y), k, size);

        static List<Vector2Int> Within(List<Vector2Int> cells, Vector2Int size) =>
            cells?.FindAll(cell => cell.x >= 0 && cell.x < size.x && cell.y >= 0 && cell.y < size.y);
    }
}
