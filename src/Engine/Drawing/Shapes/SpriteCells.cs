/*
 * Lays a sprite out as a grid of cells, so that its borders keep their size while the middle is
 * stretched or repeated. For cuts each side into pieces on its own, then writes one quad for each
 * pair of a piece across and a piece upwards. It remembers the last sprite, drawing and size, so
 * one instance should serve one user: two taking turns would rebuild at each call.
 */
namespace Engine;

/// <summary>The mesh of one sliced or tiled sprite, made again only when something about it changed.</summary>
sealed class SpriteCells
{
    /// <summary>More tiles than this along one side are stretched: somebody meant another size.</summary>
    const int MostTiles = 200;

    /// <summary>A piece along one side: where it lies, and what it shows of the texture.</summary>
    readonly record struct Piece(float from, float to, float uvFrom, float uvTo);

    readonly LiveMesh written = new();
    readonly List<Piece> across = new(), upwards = new();
    Sprite sprite;
    SpriteDrawing drawing;
    Vector2 size;

    public Mesh For(Sprite sprite, SpriteDrawing drawing, Vector2 size)
    {
        // The sprite is compared by reference, so its border, uv and pivot count as fixed.
        if (ReferenceEquals(sprite, this.sprite) && drawing == this.drawing && size.Equals(this.size)) return written.mesh;
        (this.sprite, this.drawing, this.size) = (sprite, drawing, size);

        Rect uv = sprite.uv;
        float unit = sprite.pixelsPerUnit;
        // The pivot lies at zero: a size of 2 with pivot 0.5 runs from -1 to 1.
        Vector2 start = Vector2.zero - size * sprite.pivot;
        // Cut reads the drawing from its field, which must be set by now. Borders come in pixels
        // and are divided into units.
        Cut(across, start.x, size.x, sprite.border.x / unit, sprite.border.z / unit, sprite.size.x, uv.xMin, uv.xMax);
        Cut(upwards, start.y, size.y, sprite.border.y / unit, sprite.border.w / unit, sprite.size.y, uv.yMin, uv.yMax);

        int count = across.Count * upwards.Count;
        // Four points and two triangles for each cell; a full sliced sprite has 9 cells, so 36 and
        // 18.
        written.Begin(count * 4, count * 2);
        foreach (Piece x in across)
            foreach (Piece y in upwards)
                written.Quad(
                    written.Point(new Vector3(x.from, y.from, 0), x.uvFrom, y.uvFrom, Color.white), written.Point(new Vector3(x.from, y.to, 0), x.uvFrom, y.uvTo, Color.white),
                    written.Point(new Vector3(x.to, y.to, 0), x.uvTo, y.uvTo, Color.white), written.Point(new Vector3(x.to, y.from, 0), x.uvTo, y.uvFrom, Color.white));
        return written.End(Bounds.MinMax(start, start + size));
    }

    void Cut(List<Piece> into, float start, float length, float low, float high, float own, float uvFrom, float uvTo)
    {
        into.Clear();
        float uvUnit = (uvTo - uvFrom) / own, end = start + length;
        // Taken before the borders shrink, so a shrunken border still shows its whole picture,
        // only smaller.
        float uvLow = uvFrom + low * uvUnit, uvHigh = uvTo - high * uvUnit;
        // Borders that do not fit shrink together.
        float shrink = low + high > length ? MathF.Max(0, length) / (low + high) : 1;
        low *= shrink;
        high *= shrink;
        if (low > 0) into.Add(new Piece(start, start + low, uvFrom, uvLow));
        // A tile is as long as the middle of the sprite in its own size.
        float from = start + low, to = end - high, tile = (uvHigh - uvLow) / uvUnit;
        if (drawing == SpriteDrawing.Tiled && tile > 0 && (to - from) / tile <= MostTiles)
            for (; from < to - 1e-5f; from += tile)
            {
                // The last tile is cut, not squeezed: tiles of 2 on a length of 5 give two whole
                // ones and one with share 0.5, which shows half the texture. The tiny margin in
                // the loop keeps rounding from adding a sliver.
                float share = MathF.Min(1, (to - from) / tile);
                into.Add(new Piece(from, from + tile * share, uvLow, uvLow + (uvHigh - uvLow) * share));
            }
        else if (to > from) into.Add(new Piece(from, to, uvLow, uvHigh));
        if (high > 0) into.Add(new Piece(end - high, end, uvHigh, uvTo));
    }
}
