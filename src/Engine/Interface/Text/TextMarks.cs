/*
 * Turns a source text into pieces that carry the size, colour and style in force where they stand.
 * Read walks through the text, offers each possible mark to Obey, and makes a piece from whatever
 * Obey refuses. The stacks and counters hold the marks still open; Read resets them first, so one
 * instance serves many texts, one after another. Characters get no width here, only kept places
 * do.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Splits a text into characters and obeys its marks. What it does not know as a mark is text.</summary>
sealed class TextMarks
{
    readonly Stack<float> sizes = new();
    readonly Stack<Color> colors = new();
    int bold, italic;

    public void Read(string text, in TextSettings settings, List<TextPiece> into)
    {
        into.Clear();
        sizes.Clear();
        colors.Clear();
        bold = italic = 0;
        for (int i = 0; i < text.Length;)
        {
            // Obey comes last because it changes the open marks. Without a closing ">" the search
            // gives -1, and the "<" becomes a character.
            if (settings.marks && text[i] == '<' && text.IndexOf('>', i) is var end and > 0 && Obey(text.AsSpan(i + 1, end - i - 1), i, settings, into))
            {
                i = end + 1;
                continue;
            }
            // A surrogate pair becomes one piece and moves on by two; half a pair gives the
            // replacement character and moves on by one.
            Rune.DecodeFromUtf16(text.AsSpan(i), out Rune rune, out int used);
            // Dropped so that "\r\n" ends just one line.
            if (rune.Value != '\r') into.Add(Piece(i, rune.Value, settings));
            i += used;
        }
    }

    TextPiece Piece(int index, int character, in TextSettings settings)
    {
        // A mark with alpha 0.5 in a text with alpha 0.5 gives 0.25.
        Color color = settings.color;
        // A mark says the colour; the text as a whole can still fade.
        if (colors.TryPeek(out Color marked)) color = new Color(marked.r, marked.g, marked.b, marked.a * color.a);
        return new TextPiece
        {
            index = index, character = character, color = color, size = Size(settings),
            style = settings.style | (bold > 0 ? FontStyle.Bold : 0) | (italic > 0 ? FontStyle.Italic : 0),
        };
    }

    float Size(in TextSettings settings) => sizes.TryPeek(out float size) ? size : settings.size;

    bool Obey(ReadOnlySpan<char> mark, int index, in TextSettings settings, List<TextPiece> into)
    {
        switch (mark)
        {
            case "b": bold++; return true;
            case "i": italic++; return true;
            // A closing mark with nothing open returns false and so shows as text.
            case "/b": return bold > 0 && bold-- > 0;
            case "/i": return italic > 0 && italic-- > 0;
            case "/size": return sizes.TryPop(out _);
            case "/color": return colors.TryPop(out _);
        }
        if (mark.StartsWith("size=") && Number(mark[5..], out float size) && size > 0)
        {
            sizes.Push(size);
            return true;
        }
        if (mark.StartsWith("color=") && Color.TryParse(mark[6..].Trim('"').ToString(), out Color color))
        {
            colors.Push(color);
            return true;
        }
        return mark.StartsWith("quad ") && KeepPlace(mark, index, settings, into);
    }

    /// <summary>"quad name=coin size=20 width=1.5/": a place 30 wide and 20 high.</summary>
    bool KeepPlace(ReadOnlySpan<char> mark, int index, in TextSettings settings, List<TextPiece> into)
    {
        // A missing or unreadable size falls back to that of the surrounding text, and a missing
        // width to 1, a square.
        if (!Value(mark, " size=", out float size)) size = Size(settings);
        if (!Value(mark, " width=", out float width)) width = 1;
        TextPiece place = Piece(index, 0, settings);
        place.isPlace = true;
        place.size = size;
        place.width = size * width;
        into.Add(place);
        return true;
    }

    static bool Value(ReadOnlySpan<char> mark, string name, out float value)
    {
        value = 0;
        int at = mark.IndexOf(name);
        if (at < 0) return false;
        ReadOnlySpan<char> rest = mark[(at + name.Length)..];
        int end = rest.IndexOfAny(' ', '/');
        return Number(end < 0 ? rest : rest[..end], out value);
    }

    /// <summary>
    /// Accepts digits and a decimal point, but no sign or blank, whatever the system's language.
    /// </summary>
    static bool Number(ReadOnlySpan<char> text, out float value) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out value);
}
