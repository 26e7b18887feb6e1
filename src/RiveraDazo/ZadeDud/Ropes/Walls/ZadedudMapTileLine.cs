namespace RiveraDazo.ZadeDud;

/// <summary>A straight run of a wall.</summary>
[Serializable]
public class ZadedudMapTileLine
{
    const int Longest = 4;

    public bool isHorinzontal;

    /// <summary>In the order of the search: the first, what lies behind it, then what lies before it.</summary>
    public List<ZadedudMapTile> tiles = new();

    public void Search(ZadedudMapTile tile)
    {
        Vector2 ahead = isHorinzontal ? new(0.5f, 0) : new(0, 0.5f);
        while (tile is not null && tile.type == (isHorinzontal ? "lr" : "du") && !(isHorinzontal ? tile.isHorizontalSearched : tile.isVerticalSearched))
        {
            if (isHorinzontal) tile.isHorizontalSearched = true;
            else tile.isVerticalSearched = true;
            tiles.Add(tile);
            if (tile.Beside(ahead) is { } next) Search(next);
            tile = tile.Beside(-ahead);
        }
    }

    /// <summary>Cuts the run into pieces of one to four cells.</summary>
    /// <param name="chance">A whole number from 0 to below the given one.</param>
    /// <param name="tell">Hears of each piece.</param>
    public IEnumerable<WallPiece> Divide(Func<int, int> chance, Action<string> tell = null)
    {
        for (int number = 1, left = tiles.Count; left > 0; number++)
        {
            int size;
            do size = 1 + chance(Longest);
            while (size > left);
            left -= size;
            List<ZadedudMapTile> piece = tiles.GetRange(left, size);
            tell?.Invoke(string.Format("[ZadedudMapTileLine] {0} : {1}", number, size));
            foreach (ZadedudMapTile tile in piece) tile.isInContinous = true;
            var sum = Vector2.zero;
            foreach (ZadedudMapTile tile in piece) sum += tile.point;
            yield return new WallPiece(sum / size, piece[0].type, 1, size, size == 1 ? 11 : 10);
        }
    }

    public void DivideByMultipleTiles(GameObject template, Transform parent, List<GameObject> created)
    {
        foreach (WallPiece piece in Divide(most => Chance.Range(0, most), line => Log.Info(line))) created.Add(piece.Place(template, parent));
    }
}
