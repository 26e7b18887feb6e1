using System.Collections;
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>Between two taps: groups are found, blocks fall, new ones come, and somebody notices when no move is left.</summary>
public partial class Field
{
    public const string AnimatedTarget = "AnimatedTarget";

    /// <summary>Something is on its way to a goal.</summary>
    public static bool isCollecting => GameObject.FindWithTag(AnimatedTarget) != null;
    public bool isFalling => items.Any(item => item != null && item.falling);

    /// <summary>Plays by itself, for developers.</summary>
    public bool AI
    {
        get => ai;
        set
        {
            ai = value;
            StopTask(aiCoroutine);
            aiCoroutine = value ? StartTask(PlayByItself(0.5f)) : null;
        }
    }

    void Watch()
    {
        StartTask(RareUpdate());
        StartTask(CheckNoMatch());
    }

    public void CheckMatches(int matchAmount)
    {
        manager.matches.Clear();
        foreach (Item item in items)
            if (item != null && item.matchable && !item.falling && item.CheckMatches() >= matchAmount) manager.AddMatches();
    }

    /// <summary>Left, right, above, below. An empty cell's cover stands for its item.</summary>
    public Item[] GetItemsCross(Item item)
    {
        Vector2Int[] places = GetCrossVectors(item.pos);
        var found = new Item[places.Length];
        for (int i = 0; i < found.Length; i++)
        {
            found[i] = GetItem(places[i]);
            if (found[i] == null && GetSquare(places[i]).Exists(out Square square) && square.overlapItem != null && square.overlapItem.gameObject.activeSelf) found[i] = square.overlapItem;
        }
        return found;
    }

    /// <summary>The same as cells; (-1000, 0) is beyond the edge.</summary>
    public Vector2Int[] GetCrossVectors(Vector2Int pos)
    {
        var places = new Vector2Int[around.Length];
        for (int i = 0; i < places.Length; i++) places[i] = IsInsideField(pos + around[i]) ? pos + around[i] : new Vector2Int(-1000, 0);
        return places;
    }

    IEnumerator RareUpdate()
    {
        while (true)
        {
            yield return Wait.Seconds(0.1f);
            while (manager.bonusAppearAnimate) yield return null;
            FallAndGenerateItems();
        }
    }

    public void FallAndGenerateItems()
    {
        // A full board draws no numbers: the same taps give the same game, whenever they come.
        if (!items.Where((item, i) => item == null && squares[i].CanMoveIn()).Any()) return;
        PrepareFallItems();
        GenItems(true);
    }

    bool IsBlocked(int x) => blockColumn[x] != null && blockColumn[x].activeInHierarchy;

    public void PrepareFallItems()
    {
        for (int x = 0; x < size.x; x++) speedColumns[x] = Chance.Range(manager.speed, manager.speed + 5);
        for (int x = 0; x < size.x; x++)
        {
            if (IsBlocked(x)) continue;
            for (int y = size.y - 1; y >= 0; y--)
            {
                Item item = GetItem(x, y);
                if (item == null || item.pos != new Vector2Int(x, y) || item.fixedPosition || item.IsOverlapFixed()) continue;
                if (item.falling) break;
                item.CheckBelow(x, y);
            }
        }
    }

    /// <summary>New blocks for all empty cells that can be reached from above.</summary>
    public List<Item> GenItems(bool fall)
    {
        var made = new List<Item>();
        for (int x = 0; x < size.x; x++)
        {
            if (IsBlocked(x)) continue;
            int verticalIndex = 0;
            for (int y = GetBottomEmptySquare(x); y >= 0; y--)
            {
                int index = y * size.x + x;
                if (items[index] != null) continue;
                Item item = CreateItem("Item", index, new Vector2Int(x, y), fall, verticalIndex);
                if (item == null) continue;
                // What lands on a resting block does not make its group larger; the others take any colour.
                if (manager.GameState == GameState.Playing && GetItem(x, y + 1) is var below && below != null && !below.falling)
                    item.Color = ColorGenerator.GenColor(manager.maxColors, GetExceptColors(item), false);
                made.Add(item);
                verticalIndex++;
            }
        }
        return made;
    }

    /// <summary>The lowest row that new blocks of a column can reach.</summary>
    public int GetBottomEmptySquare(int x)
    {
        for (int y = 0; y < size.y; y++)
        {
            int index = y * size.x + x;
            if (items[index] != null && !items[index].canFallThrough) return y - 1;
            if (overlapItems[index] != null && !overlapItems[index].canFallThrough) return y;
        }
        return size.y - 1;
    }

    public bool IsBottom(Vector2Int pos, Vector2Int size) => GetSquare(pos + size - Vector2Int.one).Exists(out Square corner) && corner.bottom;

    IEnumerator CheckNoMatch()
    {
        bool Stuck() => manager.matches.Count == 0 && manager.GameState == GameState.Playing && !items.Any(item => item != null && item.bonus != null);
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            if (!Stuck()) continue;
            for (int count = 0; count < 5; count++)
            {
                yield return Wait.Seconds(0.5f);
                while (isFalling) yield return null;
                while (isCollecting) yield return null;
                if (!Stuck()) break;
            }
            manager.CheckNoMatches();
        }
    }

    IEnumerator PlayByItself(float period)
    {
        while (true)
        {
            yield return Wait.Seconds(period);
            if (manager.GameState is GameState.Prefailed or GameState.PreWin) manager.RestartLevel();
            Item[] bonuses = items.Where(item => item != null && item.bonus != null).ToArray();
            if (bonuses.Length > 0) bonuses.NextRandom().ActivateItem();
            else if (manager.matches.Count > 0 && manager.GameState == GameState.Playing)
            {
                Item[] touchable = manager.matches.OrderByDescending(match => match.items.Length).Take(2).NextRandom().items.Where(item => item != null && item.touchable).ToArray();
                if (touchable.Length > 0) touchable.NextRandom().ActivateItem();
            }
        }
    }

    /// <summary>Some slots or blocks at random, each once.</summary>
    /// <param name="count">As many, if there are.</param>
    /// <param name="simpleItem">Plain blocks only; otherwise any slot, empty ones too.</param>
    /// <param name="notNear">If possible none shares a row or a column with another.</param>
    public List<Item> GetRandomItems(int count, bool simpleItem, bool notNear)
    {
        List<Item> pool = (simpleItem ? items.Where(item => item != null && item.gameObject.CompareTag("Item")) : items).ToList();
        int wanted = Math.Clamp(count, 0, items.Length);
        var chosen = new List<Item>();
        for (int attempt = 1; chosen.Count < wanted && pool.Count > 0 && attempt <= 1000; attempt++)
        {
            Item pick = pool[Chance.Range(0, pool.Count)];
            bool near = notNear && attempt <= 100 && pick != null && chosen.Exists(other => other != null && (other.pos.x == pick.pos.x || other.pos.y == pick.pos.y));
            if (!near && !chosen.Contains(pick)) chosen.Add(pick);
        }
        return chosen;
    }
}
