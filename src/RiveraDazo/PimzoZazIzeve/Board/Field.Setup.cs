/*
 * Builds a playable board from a Level. LoadLevel sizes the flat arrays, lays the squares, moves
 * the board onto fieldPivot and fits the mask. Then it fills the cells in layers: GenItems puts in
 * random blocks, PreCreateItems replaces them with the level's own, and CorrectMatches recolours
 * random ones in groups that are too large. The order matters, because items are placed by the
 * squares' final pivotY and a cover needs an item under it. CreateItem also serves the blocks that
 * fall in during play.
 */
using System.Collections;
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>How a level becomes a board.</summary>
public partial class Field
{
    /// <summary>Blocks may stand out a little over the board.</summary>
    const float Rim = 0.2f;

    public void LoadLevel(Level level)
    {
        PrepareTargets(level);
        this.level = level;
        size = level.size;
        blockColumn = new GameObject[size.x];
        speedColumns = new float[size.x];
        // Squares, items and covers share the index y * size.x + x; on a board 9 wide, column 4 of
        // row 2 is slot 22.
        squares = new Square[size.x * size.y];
        items = new Item[squares.Length];
        overlapItems = new OverlapItem[squares.Length];
        for (int y = 0; y < size.y; y++)
            for (int x = 0; x < size.x; x++) CreateSquare(x, y);
        Vector2 center = GetCenter();
        Vector3 pivot = fieldPivot.position;
        transform.position += new Vector3(pivot.x - center.x, pivot.y - center.y, pivot.z);
        // Each square keeps its height in world space, so the move above has made pivotY stale.
        foreach (Square square in squares) square.AdjustOffset();
        // Asking again also renews worldRect, which the mask's scale below and the start height of
        // falling blocks depend on.
        window.position = GetCenter();
        Vector2 shown = window.GetComponent<SpriteMask>().sprite.size;
        window.localScale = new Vector3((worldRect.width + Rim) / shown.x, (worldRect.height + Rim) / shown.y, 1);

        GenItems(false);
        PreCreateItems();
        CorrectMatches();
        CreateArrows();

        // The tasks of Watch and the self-play read the arrays, so they start only when the board
        // is filled.
        manager.GameState = GameState.Prepare;
        CheckMatches(2);
        Watch();
        AI = manager.DebugSettings.AI;
    }

    void CreateSquare(int x, int y)
    {
        var square = Copy(squarePrefab, transform).GetComponent<Square>();
        square.name = "Square_" + x + "_" + y;
        square.transform.localPosition = SetSquarePosition(x, y, square.size);
        square.pos = new Vector2Int(x, y);
        // GetWorldRect needs this, so it must be known before LoadLevel asks for the centre.
        sqSize = square.size;
        int index = y * size.x + x;
        squares[index] = square;
        square.type = level.Blocks[index].type;
        // Needs pos and the local position set above; the first GetCenter measures the board by
        // the result.
        square.AdjustOffset();
    }

    public Item CreateItem(string prefabName, int index, Vector2Int pos) => CreateItem(prefabName, index, pos, false, 0);

    /// <summary>Takes an item from the pool and puts it into a cell, if that takes any.</summary>
    /// <param name="name">Of the template.</param>
    /// <param name="index">Of the slot.</param>
    /// <param name="pos">Its cell.</param>
    /// <param name="fall">It comes from above the board.</param>
    /// <param name="verticalIndex">How many come before it in this column.</param>
    public Item CreateItem(string name, int index, Vector2Int pos, bool fall, int verticalIndex)
    {
        Square square = squares[index];
        // A cell of type None gives null, as does a missing template, so callers must check the
        // result.
        if (!square.CanMoveIn()) return null;
        GameObject pooled = GetPooledObject(name);
        if (pooled == null)
        {
            Log.Error(name + " not found in pool");
            return null;
        }
        var item = pooled.GetComponent<Item>();
        // Claims each cell the item covers and sends what stood there back to the pool. This comes
        // before the place is computed, because a large item is centred over the slots that
        // already hold it.
        FillItemsArray(item, pos.x, pos.y, item.size, true);
        (item.index, item.pos) = (index, pos);
        Vector3 place = Square.GetWorldPosition(square, item);
        item.transform.position = place;
        // Upper rows get the higher number: row 0 passes 20, row 8 passes 12.
        item.SetLayer(20 - pos.y, item.sortingGroup.sortingLayerName);
        if (!fall) return item;
        // Blocks of one column queue up above the board, one cell height apart. With yMax 5 and a
        // cell height of 1.63 they start at 5.4, 7.03 and so on.
        item.transform.position = new Vector3(place.x, worldRect.yMax * 1.08f + sqSize.y * verticalIndex, 0);
        item.MoveTo();
        return item;
    }

    /// <summary>
    /// Expects the random fill to be in place: a cell whose block type is not Item keeps its random
    /// block.
    /// </summary>
    void PreCreateItems()
    {
        for (int x = 0; x < size.x; x++)
        {
            int verticalIndex = 0;
            for (int y = size.y - 1; y >= 0; y--)
            {
                int index = y * size.x + x;
                LevelBlock block = level.Blocks[index];
                // This kind of block has no item of its own, so the cover goes over the random
                // one.
                if (block.type == BlocksTypes.Overlap) CreateOverlapItem(items[index], block.prefab.name);
                if (block.type != BlocksTypes.Item) continue;
                Item item = CreateItem(block.prefab.name, index, new Vector2Int(x, y), false, verticalIndex);
                if (item == null) continue;
                item.Color = block.color;
                item.Rotate(Rotation.Euler(0, 0, block.rotate ? -90 : 0));
                // Keeps the block from being recoloured by CorrectMatches and from being removed
                // by the loop below.
                item.premadeFromEditor = true;
                if (item.layeredBlock != null)
                {
                    item.layeredBlock.SetColor(block.color);
                    // ChangeLayer gets the difference, not the goal: from layer 1 to layer 3 it is
                    // 2.
                    item.layeredBlock.ChangeLayer(block.layer - item.layeredBlock.currentLayer, null);
                }
                if (block.overlapBlockObject != null) CreateOverlapItem(item, block.overlapBlockObject.name);
                verticalIndex++;
            }
        }
        // Waits until all columns are done, because a blocker from the level may stand above
        // random blocks that were made earlier.
        foreach (Item item in items.WhereNotNull().ToArray())
            if (!item.premadeFromEditor && IsBelowFixed(item.pos)) item.PutBackIntoPool(0);
        // An inactive item left in its slot would make the cell look taken, and nothing would fall
        // into it.
        for (int i = 0; i < items.Length; i++)
            if (items[i] != null && !items[i].gameObject.activeSelf) items[i] = null;
    }

    /// <summary>Nothing could have fallen there.</summary>
    bool IsBelowFixed(Vector2Int pos)
    {
        // Looks through the whole column up to row 0, past empty slots. With a fixed block in row
        // 2, rows 3 and below count; row 0 never does.
        for (int y = pos.y - 1; y >= 0; y--)
            if (GetItem(pos.x, y) is var above && above != null && (above.fixedPosition || above.IsOverlapFixed())) return true;
        return false;
    }

    /// <summary>Lays a cover over an item.</summary>
    public void CreateOverlapItem(Item item, string prefabName)
    {
        if (item == null) return;
        GameObject pooled = GetPooledObject(prefabName);
        if (pooled == null)
        {
            Log.Error(prefabName + " not found in pool");
            return;
        }
        var cover = pooled.GetComponent<OverlapItem>();
        // Both places must name the same cover: GetBottomEmptySquare reads the array,
        // GetItemsCross the square.
        overlapItems[item.index] = squares[item.index].overlapItem = cover;
        item.touchable = cover.canBeTouch;
        (cover.index, cover.pos) = (item.index, item.pos);
        // Copied once, so the item must already stand in its place.
        cover.transform.position = item.transform.position;
        cover.sortingGroup.sortingLayerName = item.sortingGroup.sortingLayerName;
        cover.sortingGroup.sortingOrder = item.sortingGroup.sortingOrder + 100;
    }

    void CorrectMatches()
    {
        CheckMatches(2);
        // The entry with bonusNum 0 gives the largest group allowed; without one nothing is
        // recoloured.
        if (manager.bonusMatch.BonusMatches.FirstOrDefault(match => match.bonusNum == 0) is { } plain) StartTask(CorrectMatches(plain.maxMatches));
    }

    /// <summary>No group is a bonus before the first tap.</summary>
    IEnumerator CorrectMatches(int limit)
    {
        // New colours can form new large groups, so groups are found again after each pass until
        // none is over the limit or the camera animation begins.
        while (true)
        {
            CheckMatches(2);
            // A group of exactly the limit may stay: with 4, only groups of 5 or more are
            // recoloured.
            Matches[] large = manager.matches.Where(match => match.items.WhereNotNull().Count() > limit).ToArray();
            if (large.Length == 0 || manager.GameState == GameState.CameraAnimation) yield break;
            yield return Wait.PhysicsStep;
            foreach (Item item in large.SelectMany(match => match.items).WhereNotNull())
                if (!item.premadeFromEditor) item.colorComponent[0].RandomizeColor(GetExceptColors(item));
        }
    }

    /// <summary>Marks where things may leave the board, if anything wants to.</summary>
    void CreateArrows()
    {
        if (!items.WhereNotNull().Any(item => item.destroyOnBottomRow)) return;
        // Squares lie row by row from the top, so the last usable one of a column is its lowest.
        // If row 8 is None, row 7 gets the mark, which Square.Start turns into an arrow.
        for (int x = 0; x < size.x; x++)
            if (squares.LastOrDefault(square => square.pos.x == x && square.CanMoveIn()).Exists(out Square lowest)) lowest.bottom = true;
    }
}
