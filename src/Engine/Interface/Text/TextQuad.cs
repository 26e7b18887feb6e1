namespace Engine;

/// <summary>One visible character, or the place that a text keeps free for a picture.</summary>
public struct TextQuad
{
    /// <summary>Where its character stands in the source text; for a kept place, the "&lt;" of its mark.</summary>
    public int index;

    /// <summary>The line it stands on, and how many characters stand before it there, blanks too.</summary>
    public int line, column;

    public Rect place, uv;
    public Color32 color;

    /// <summary>How far the upper and lower corners lean to the right.</summary>
    public float upperLean, lowerLean;

    /// <summary>Fills its corners: top left, top right, bottom right, bottom left.</summary>
    public readonly void Corners(Span<MeshVertex> into)
    {
        into[0] = new MeshVertex(new Vector3(place.xMin + upperLean, place.yMax), color, new Vector4(uv.xMin, uv.yMax, 0, 0));
        into[1] = new MeshVertex(new Vector3(place.xMax + upperLean, place.yMax), color, new Vector4(uv.xMax, uv.yMax, 0, 0));
        into[2] = new MeshVertex(new Vector3(place.xMax + lowerLean, place.yMin), color, new Vector4(uv.xMax, uv.yMin, 0, 0));
        into[3] = new MeshVertex(new Vector3(place.xMin + lowerLean, place.yMin), color, new Vector4(uv.xMin, uv.yMin, 0, 0));
    }
}
