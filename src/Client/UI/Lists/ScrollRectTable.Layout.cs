public partial class ScrollRectTable
{
    Vector2 givenSize, sizedTo = new(float.NaN, float.NaN);

    /// <summary>From one tile to the next.</summary>
    Vector2 tileStep => itemRect.size + padding;

    /// <summary>Finds the size of a tile.</summary>
    public void CalcBounds()
    {
        if (tileItem == null || tileItem.transform is not Rectangle tile) return;
        Vector2 size = tile.rect.size;
        if (tileSize.x is > 0 and <= 1)
        {
            size.x = SizeBefore((Rectangle)transform).x * tileSize.x;
            tile.SetSize(0, size.x);
        }
        else if (tileSize.x > 1) size.x = tileSize.x;
        if (tileSize.y > 0) size.y = tileSize.y;

        // A stretched template fills the container across the list.
        Vector2 spread = tile.anchorMax - tile.anchorMin, whole = moveContainer != null ? SizeBefore(moveContainer) : size;
        if (columns == 1 && spread.x >= 0.999f) size = new Vector2(whole.x, size.y > 0 ? size.y : whole.y);
        if (columns == 0 && spread.y >= 0.999f) size = new Vector2(size.x > 0 ? size.x : whole.x, whole.y);
        itemRect = new Rect(Vector2.zero, size);
    }

    /// <summary>What a rectangle measured before it was sized for its tiles. Measured afterwards, tiles that fill it would grow each time.</summary>
    Vector2 SizeBefore(Rectangle place) => place == moveContainer && place.rect.size.Equals(sizedTo) ? givenSize : place.rect.size;

    /// <summary>Sizes the content for so many records.</summary>
    public void SetRangeSymbol(int count)
    {
        if (moveContainer == null) return;
        (int across, int upwards) = GridSize(count);
        Vector2 size = padding + tileStep * new Vector2(across, upwards);
        givenSize = SizeBefore(moveContainer);
        moveContainer.pivot = new Vector2(0, 1);
        moveContainer.SetSize(0, size.x);
        moveContainer.SetSize(1, columns > 0 && direction == Direction.Up ? -size.y : size.y);
        sizedTo = moveContainer.rect.size;
    }

    (int across, int upwards) GridSize(int count)
    {
        if (columns == 0) return direction == Direction.Right ? (1, count) : (count, 1);
        int lines = (count + columns - 1) / columns;
        return direction == Direction.Right ? (lines, columns) : (columns, lines);
    }

    /// <summary>Finds once how many tiles fill the view, with two lines to spare.</summary>
    public void SetPageSize()
    {
        if (!isAutoSetPageSize || isInit) return;
        isInit = true;
        var view = GetComponentInParent<ScrollView>();
        float height = tileItem != null && tileItem.transform is Rectangle tile ? tile.rect.height : 0;
        if (view == null || height <= 0) return;
        int lines = (int)(view.rectangle.rect.height / height);
        pageSize = Math.Abs(columns * lines) + 2 * columns;
    }

    /// <summary>Puts a tile where its record belongs.</summary>
    public void SetPosition(Rectangle tile, int index)
    {
        if (tile.parent != transform) tile.SetParent(transform, false);
        Vector2 at = PlaceOf(index);
        tile.localPosition = new Vector3(at.x, at.y, tile.localPosition.z);
        try { Enter(tile, at); }
        catch (Exception e) { Log.Warning("Tweens work error >>>>>" + e.Message); }
    }

    Vector2 PlaceOf(int index)
    {
        (int x, int y) = columns == 0
            ? direction == Direction.Right ? (0, index) : (index, 0)
            : direction == Direction.Right ? (index / columns, index % columns) : (index % columns, index / columns);
        Vector2 middle = padding + tileStep * new Vector2(x, y) + itemRect.size / 2;
        return new Vector2(middle.x, (columns > 0, direction) switch
        {
            (true, Direction.Up) => middle.y,
            // Kept: the first row of a list to the right begins above the content's edge by its padding.
            (true, Direction.Right) => 2 * padding.y - middle.y,
            _ => -middle.y,
        });
    }

    void Enter(Rectangle tile, Vector2 at)
    {
        const float Seconds = 0.2f;
        switch (anim)
        {
            case ANIM_TYPE.downToUp:
                tile.localPosition += new Vector3(0, -200, 0);
                tile.TweenLocalPositionAxis(1, at.y, Seconds).Ease(Ease.QuartOut);
                break;
            case ANIM_TYPE.rightToLeft:
                tile.localPosition += new Vector3(-100, 0, 0);
                tile.TweenLocalPositionAxis(0, at.x, Seconds).Ease(Ease.QuartOut);
                break;
            case ANIM_TYPE.scale:
                tile.localScale = Vector3.one * 0.8f;
                tile.TweenScale(1, Seconds).Ease(Ease.BackOut);
                break;
        }
    }
}
