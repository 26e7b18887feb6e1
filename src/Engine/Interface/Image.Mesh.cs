/*
 * Turns an image's type, sprite and rectangle into quads. OnPopulateMesh picks the way: one quad
 * for simple images, Fill for filled ones, Cells for sliced and tiled ones. Cells has Bands cut
 * both axes into stretches, then adds a quad wherever two of them cross. Each band carries its
 * place and its texture range together, so a quad needs nothing more than one band of each axis.
 */
namespace Engine;

public partial class Image
{
    const int MostTiles = 4096;

    /// <summary>A stretch along one axis: places in the rectangle, and in the picture.</summary>
    readonly record struct Band(float from, float to, float uvFrom, float uvTo, bool middle);

    /// <summary>
    /// Shared by all images and refilled by each Cells call, so the contents count only until that
    /// call ends.
    /// </summary>
    static readonly List<Band> across = new(), upwards = new();

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        Rect place = rectangle.rect;
        if (shownSprite == null)
        {
            if (_type == Type.Filled) Fill(mesh, place, new Rect(0, 0, 1, 1));
            else mesh.AddQuad(place, color, new Rect(0, 0, 1, 1));
            return;
        }
        Rect uv = UvOf(shownSprite);
        switch (_type)
        {
            case Type.Sliced:
            case Type.Tiled:
                Cells(mesh, place, uv);
                break;
            case Type.Filled:
                Fill(mesh, Fitted(place), uv);
                break;
            default:
                mesh.AddQuad(Fitted(place), color, uv);
                break;
        }
    }

    /// <summary>The part of its texture that a sprite shows.</summary>
    protected static Rect UvOf(Sprite sprite)
    {
        if (sprite.texture == null) return new Rect(0, 0, 1, 1);
        var size = new Vector2(sprite.texture.width, sprite.texture.height);
        return new Rect(sprite.rect.x / size.x, sprite.rect.y / size.y, sprite.rect.width / size.x, sprite.rect.height / size.y);
    }

    Rect Fitted(Rect place)
    {
        Vector2 size = shownSprite.rect.size;
        if (!_keepAspect || size.x <= 0 || size.y <= 0 || place.height == 0) return place;
        Vector2 kept = size * MathF.Min(place.width / size.x, place.height / size.y);
        // The pivot splits the space left over: a 50 by 50 sprite in a 200 by 100 place is kept at
        // 100 by 100, and a pivot of 0.5 moves it right by 50.
        return new Rect(place.position + (place.size - kept) * rectangle.pivot, kept);
    }

    void Cells(MeshBuffer mesh, Rect place, Rect uv)
    {
        Vector4 border = shownSprite.border;
        Bands(across, place.x, place.width, uv.x, uv.width, shownSprite.rect.width, border.x, border.z);
        Bands(upwards, place.y, place.height, uv.y, uv.height, shownSprite.rect.height, border.y, border.w);
        // Without borders every band is a middle one, so fillCenter being off would otherwise hide
        // the whole picture.
        bool bordered = border.x + border.y + border.z + border.w > 0;
        foreach (Band x in across)
            foreach (Band y in upwards)
                if (_fillCenter || !bordered || !x.middle || !y.middle)
                    mesh.AddQuad(Rect.MinMax(x.from, y.from, x.to, y.to), color, Rect.MinMax(x.uvFrom, y.uvFrom, x.uvTo, y.uvTo));
    }

    void Bands(List<Band> into, float start, float length, float uvStart, float uvLength, float pixels, float low, float high)
    {
        into.Clear();
        if (pixels <= 0) return;
        float scale = 1 / borderPixelsPerUnit, uvPixel = uvLength / pixels;
        // Borders that do not fit shrink together.
        float edges = (low + high) * scale, edgeScale = edges > length && edges > 0 ? scale * MathF.Max(0, length) / edges : scale;
        // With borders of 20 and 20 at scale 1 in a length of 30, edgeScale is 0.75: both edges
        // take 15 and meet, leaving no middle. The texture ranges below are not shrunk, so
        // squeezed borders still show whole.
        float from = start + low * edgeScale, to = start + length - high * edgeScale;
        float uvFrom = uvStart + low * uvPixel, uvTo = uvStart + uvLength - high * uvPixel;
        if (low > 0) into.Add(new Band(start, from, uvStart, uvFrom, false));
        float tile = _type == Type.Tiled ? (pixels - low - high) * scale : to - from;
        if (to > from && tile > 0)
        {
            // Longer tiles keep the count near MostTiles on this axis when the rectangle is huge
            // or the tile tiny.
            tile = MathF.Max(tile, (to - from) / MostTiles);
            // The tolerance stops rounding from adding a sliver after the last tile.
            for (float at = from; at < to - 0.001f; at += tile)
            {
                float end = MathF.Min(at + tile, to);
                // A tile cut short shows only its share of the texture: a middle of 250 with tiles
                // of 100 ends in a band of 50 that gets half the range.
                into.Add(new Band(at, end, uvFrom, uvFrom + (uvTo - uvFrom) * (end - at) / tile, true));
            }
        }
        if (high > 0) into.Add(new Band(to, start + length, uvTo, uvStart + uvLength, false));
    }
}
