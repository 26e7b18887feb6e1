using Ostrel.Base;

public partial class ScrollRectTable
{
    /// <summary>Where tiles wait that show nothing.</summary>
    const float Hidden = -10000;

    /// <summary>Fills as many of the waiting tiles as a frame may.</summary>
    public void RenderItem()
    {
        if (renderPerFrames < 1)
        {
            renderframs += renderPerFrames;
            if (renderframs >= 1)
            {
                renderframs = 0;
                Guard.Run(Render, this);
            }
        }
        else
            for (int done = 0; done < renderPerFrames; done++) Guard.Run(Render, this);
        onItemRenderComplete?.Run();
    }

    /// <summary>Fills one tile.</summary>
    public void Render()
    {
        while (preRenderList.TryDequeue(out ScrollRectItem tile) && preRepositionIntList.TryDequeue(out int index))
        {
            // Scrolled past before its turn came: the tile belongs to another record now.
            if (GetIndex(tile) != index) continue;
            if (index < recordCount) Render(tile, index);
            return;
        }
    }

    void Render(ScrollRectItem tile, int index)
    {
        SetPosition(tile.rectTransform, index);
        object record = _data.Get<object>(index + 1);
        onItemRender?.Run(tile, index + 1, record);
        onItemRenderCS?.Invoke(tile, index + 1, record as ScriptTable);
    }

    /// <summary>Tells that a tile was given to a record, or hides it until it is filled.</summary>
    public void PreRender(ScrollRectItem tile, int index)
    {
        int place = index + 1;
        bool isTold = onPreRender is not null && Guard.Run(() => onPreRender.Run(tile, place, place > recordCount ? null : _data?.Get<object>(place)), this);
        if (!isTold) onLocalPreRender(tile, place);
    }

    public void onLocalPreRender(ScrollRectItem tile, int index)
    {
        Transform place = tile.transform;
        // Or it would glide back into sight.
        if (anim != ANIM_TYPE.none) Tweens.Stop(place, jumpToEnd: true);
        place.localPosition = new Vector3(Hidden, place.localPosition.y, place.localPosition.z);
    }

    public void ClearPreRenderList()
    {
        preRenderList.Clear();
        preRepositionIntList.Clear();
    }

    /// <summary>Takes all tiles from their records.</summary>
    public void Clear()
    {
        for (int i = 0; i < repositionTileList.Count; i++) PreRender(repositionTileList[i], i);
        for (int i = 0; i < repositionTileIndexList.Count; i++) repositionTileIndexList[i] = -1;
    }

    public void ItemsDispose() => OnItemsDispose();

    /// <summary>Destroys all tiles. New ones come when the list moves; <see cref="onItemRender"/> has to be set again.</summary>
    public void OnItemsDispose()
    {
        for (int i = 0; i < repositionTileList.Count; i++) ItemDispose(repositionTileList[i], i);
        repositionTileList.Clear();
        repositionTileIndexList.Clear();
        ClearPreRenderList();
        Release(ref onItemRender);
    }

    public void ItemDispose(ScrollRectItem tile, int position)
    {
        // When the client ends, the scripts may be gone first.
        if (onItemDispose is { runtime.disposed: false }) Guard.Run(() => onItemDispose.Run(tile, position + 1), this);
        if (tile == null) return;
        GameObjectPool.CheckRef(tile.gameObject);
        DestroyNow(tile.gameObject);
    }
}
