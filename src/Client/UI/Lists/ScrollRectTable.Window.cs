public partial class ScrollRectTable
{
    /// <summary>Moves the window to where the content was dragged.</summary>
    void FollowContent()
    {
        Vector2 at = moveContainer.anchoredPosition;
        Vector3 b = beginPosition;
        currPosition = at;
        dtmove = direction == Direction.Down ? new Vector3(b.x - at.x, b.y - at.y, b.z) : new Vector3(at.x + b.x, at.y + b.y, b.z);
        if (columns == 0)
        {
            headIndex = direction == Direction.Right ? Steps(at.y - b.y, tileStep.y) : Steps(b.x - at.x, tileStep.x);
            Scroll(headIndex, false);
        }
        else
        {
            headIndex = columns * (direction == Direction.Right ? Steps(dtmove.x, tileStep.x) : Steps(dtmove.y, tileStep.y));
            // Above 0 the content is pulled past its start.
            if (headIndex != lastHeadIndex && headIndex <= 0) Scroll(-headIndex, false);
        }
        lastHeadIndex = headIndex;
    }

    static int Steps(float way, float step) => step > 0 ? (int)(way / step) : 0;

    /// <summary>Lets the window begin at another record.</summary>
    /// <param name="force">Fills also the tiles that stay.</param>
    public void Scroll(int newHead, bool force)
    {
        newHead = Math.Clamp(newHead, 0, recordCount);
        if (newHead == currFirstIndex && !force) return;
        for (int i = newHead; i < newHead + pageSize; i++) PreRefresh(i, newHead, currFirstIndex, force);
        currFirstIndex = newHead;
    }

    /// <summary>Gives a record of the new window a tile, if it had none.</summary>
    public void PreRefresh(int i, int newHeadIndex, int currIndex, bool force)
    {
        SetPageSize();
        if (repositionTileList.Count < pageSize && tileItem != null) AddTile();
        if (i >= currIndex && i < currIndex + pageSize && !force) return;
        // Mirrored: the records that left at one end give their tiles to those that come in at the other.
        int old = newHeadIndex == currIndex ? i : newHeadIndex + currIndex + pageSize - 1 - i;
        ScrollRectItem tile = GetItemAndSetPreRender(old, i);
        if (tile != null) PreRender(tile, i);
    }

    void AddTile()
    {
        ScrollRectItem tile = Copy(tileItem.gameObject).GetComponent<ScrollRectItem>();
        repositionTileList.Add(tile);
        repositionTileIndexList.Add(-1);
        tile.transform.SetParent(transform, false);
    }

    /// <summary>Queues the tile of one record, or a free one, to be filled for another.</summary>
    /// <returns>Null when no tile is free.</returns>
    public ScrollRectItem GetItemAndSetPreRender(int oldIndex, int newIndex)
    {
        int place = repositionTileIndexList.IndexOf(oldIndex);
        if (place < 0) place = repositionTileIndexList.IndexOf(-1);
        if (place < 0) return null;
        repositionTileIndexList[place] = newIndex;
        ScrollRectItem tile = repositionTileList[place];
        preRenderList.Enqueue(tile);
        preRepositionIntList.Enqueue(newIndex);
        return tile;
    }

    /// <summary>Fills the tiles of these records anew. Nothing happens before the table's first frame.</summary>
    /// <param name="begin">Below 0 scrolls back to the start.</param>
    /// <param name="end">-1 means all that show.</param>
    public void Refresh(int begin, int end)
    {
        if (!mStarted) return;
        if (begin < 0)
        {
            if (moveContainer != null) moveContainer.anchoredPosition = beginPosition;
            currFirstIndex = 0;
            ClearPreRenderList();
            // Tiles of records further down are free now, or the first ones would get none.
            for (int i = 0; i < repositionTileIndexList.Count; i++)
                if (repositionTileIndexList[i] >= pageSize) repositionTileIndexList[i] = -1;
            Scroll(0, true);
        }
        else
        {
            begin = Math.Clamp(begin, currFirstIndex, currFirstIndex + pageSize);
            // Also those of records that were removed since: they hide.
            if (end == -1) end = currFirstIndex + pageSize - 1;
            DoRefresh(begin, end);
        }
        CheckShowEmpty();
    }

    /// <summary>Fills the tile anew for the record that it shows.</summary>
    public void Refresh(ScrollRectItem item)
    {
        int index = GetIndex(item);
        if (index >= 0) PreRefresh(index, currFirstIndex, currFirstIndex, true);
    }

    /// <param name="end">Is refreshed too.</param>
    public void DoRefresh(int begin, int end)
    {
        for (int i = Math.Max(begin, currFirstIndex); i <= end; i++) PreRefresh(i, currFirstIndex, currFirstIndex, true);
    }

    public void CheckShowEmpty()
    {
        if (emptyItem != null) emptyItem.SetActive(recordCount < 1);
    }

    /// <summary>Moves the content at once; the tiles follow in the next frame.</summary>
    public void ScrollTo(int index)
    {
        Vector3 b = beginPosition;
        int line = columns == 0 ? index : index / columns;
        Vector2 way = tileStep * line;
        moveContainer.localPosition = (columns, direction) switch
        {
            (0, Direction.Right) => new Vector3(b.x, b.y + way.y, b.z),
            (0, _) or (_, Direction.Right) => new Vector3(b.x - way.x, b.y, b.z),
            (_, Direction.Down) => new Vector3(b.x, MathF.Abs(padding.y + way.y + b.y), b.z),
            // Kept: one line further than a list downwards.
            _ => new Vector3(b.x, b.y - way.y - tileStep.y, b.z),
        };
        if (onScrollToComplete is { runtime.disposed: false }) Guard.Run(() => onScrollToComplete.Run(), this);
    }
}
