/*
 * Groups the measured pieces into lines and appends them to the list that Measure has emptied.
 * BreakLines needs the widths that FindWidths sets; it remembers the last permitted break and
 * hands each finished range to EndLine. Every line starts where the one before ended, so no piece
 * is lost or doubled.
 */
namespace Engine;

public sealed partial class TextLayout
{
    const int NoBreakBlank = 0xa0;

    // Nobody expects these at the start or at the end of a line.
    const string NeverFirst = "，。、；：？！）》」』】〉〕”’…·,.;:?!)]}%", NeverLast = "（《「『【〈〔“‘([{";

    void BreakLines()
    {
        int first = 0, breakAt = 0;
        float width = 0;
        for (int i = 0; i < pieces.Count; i++)
        {
            TextPiece piece = pieces[i];
            if (piece.endsLine)
            {
                EndLine(first, i, i + 1);
                first = breakAt = i + 1;
                width = 0;
                continue;
            }
            if (i > first && MayBreakBefore(i)) breakAt = i;
            // With an area 50 wide and pieces of 10, "abc defg" overflows at "e": the line ends
            // after the blank, counts 30, and "d" is carried over with width 10. The loop checks
            // again because what is carried over may still leave no room.
            while (settings.wrap && i > first && !piece.isBlank && width + piece.width > settings.area.width + Tolerance)
            {
                // A word that is wider than the line breaks anywhere.
                int end = breakAt > first ? breakAt : i;
                EndLine(first, WithoutBlanks(first, end), end);
                first = breakAt = end;
                width = 0;
                for (int k = first; k < i; k++) width += pieces[k].width;
            }
            width += piece.width;
        }
        // Runs for an empty text or after a final line break too, so there is at least one line.
        EndLine(first, pieces.Count, pieces.Count);
    }

    bool MayBreakBefore(int i)
    {
        TextPiece before = pieces[i - 1], here = pieces[i];
        if (here.isBlank || before.character == NoBreakBlank || here.character == NoBreakBlank) return false;
        if (before.isBlank) return true;
        return (before.isWide || here.isWide) && !Is(here, NeverFirst) && !Is(before, NeverLast);
    }

    /// <summary>
    /// Beyond 0xffff the cast to char would cut the number and could match a wrong sign.
    /// </summary>
    static bool Is(in TextPiece piece, string any) => !piece.isPlace && piece.character < 0x10000 && any.Contains((char)piece.character);

    int WithoutBlanks(int first, int end)
    {
        while (end > first && pieces[end - 1].isBlank) end--;
        return end;
    }

    /// <param name="counted">Pieces from here on, blanks at the end, do not count for the width.</param>
    void EndLine(int first, int counted, int end)
    {
        float width = 0, size = 0;
        for (int i = first; i < end; i++)
        {
            if (i < counted) width += pieces[i].width;
            size = MathF.Max(size, pieces[i].size);
        }
        if (first == end) size = settings.size;
        lines.Add(new TextLine(first, end, width, size * LineHeight * settings.lineSpacing, size));
    }
}
