namespace Engine;

public sealed partial class TextLayout
{
    /// <summary>The edge before a character of the source text, as high as its line; for carets and selections.</summary>
    public Rect CaretAt(int index)
    {
        int piece = pieces.FindIndex(p => p.index >= index);
        if (piece < 0) piece = pieces.Count;
        int line = lines.FindIndex(l => piece < l.end);
        if (line < 0) line = lines.Count - 1;
        if (line >= corners.Count) line = corners.Count - 1;
        if (line < 0) return new Rect(settings.area.position, Vector2.zero);
        Vector2 corner = corners[line];
        float x = corner.x, height = lines[line].height;
        for (int i = lines[line].first; i < Math.Min(piece, lines[line].end); i++) x += pieces[i].width;
        return new Rect(x, corner.y - height, 0, height);
    }

    /// <summary>The place in the source text that is nearest to a point.</summary>
    public int IndexAt(Vector2 point)
    {
        if (corners.Count == 0) return 0;
        int line = 0;
        while (line + 1 < corners.Count && point.y < corners[line + 1].y) line++;
        float x = corners[line].x;
        int end = lines[line].end;
        for (int i = lines[line].first; i < end; i++)
        {
            if (pieces[i].endsLine || point.x < x + pieces[i].width / 2) return pieces[i].index;
            x += pieces[i].width;
        }
        // Behind a blank that ended the line stands the start of the next one, so the caret goes before it.
        return end == pieces.Count ? length : pieces[Math.Max(lines[line].first, end - 1)].index;
    }
}
