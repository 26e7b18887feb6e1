using System.Text;

namespace Engine;

/// <summary>A text with a caret and a selection: what typing and keys do to it. It knows nothing of how it is shown.</summary>
public sealed class EditedText
{
    public enum Kind
    {
        Any,
        /// <summary>Digits, with a minus in front.</summary>
        Whole,
        /// <summary>The same with one point.</summary>
        Decimal,
    }

    public string text { get; private set; } = "";

    /// <summary>Characters before the caret.</summary>
    public int caret { get; private set; }

    /// <summary>The other end of the selection; the same as the caret when nothing is selected.</summary>
    public int anchor { get; private set; }

    public Kind kind { get; set; }

    /// <summary>The most characters it takes; 0 for any number.</summary>
    public int limit { get; set; }
    public bool multiLine { get; set; }

    public int start => Math.Min(caret, anchor);
    public int end => Math.Max(caret, anchor);
    public string selected => text[start..end];

    /// <summary>Takes over a text as far as the rules allow, with the caret at its end.</summary>
    public void Set(string wanted)
    {
        text = "";
        caret = anchor = 0;
        Insert(wanted ?? "");
    }

    /// <summary>Puts characters in place of the selection; those that are not allowed are left out.</summary>
    public void Insert(string typed)
    {
        text = text.Remove(start, end - start);
        caret = anchor = start;
        var kept = new StringBuilder();
        foreach (Rune rune in typed.EnumerateRunes())
        {
            if (limit > 0 && text.Length + kept.Length + rune.Utf16SequenceLength > limit) break;
            if (Allowed(rune, kept)) kept.Append(rune.ToString());
        }
        text = text.Insert(caret, kept.ToString());
        caret = anchor = caret + kept.Length;
    }

    bool Allowed(Rune rune, StringBuilder before)
    {
        char c = rune.IsBmp ? (char)rune.Value : '\0';
        if (kind == Kind.Any) return c == '\n' ? multiLine : !Rune.IsControl(rune);
        // Nothing may stand in front of the minus.
        if (caret == 0 && before.Length == 0 && text.StartsWith('-')) return false;
        if (c is >= '0' and <= '9') return true;
        if (c == '-') return caret == 0 && before.Length == 0;
        return kind == Kind.Decimal && c == '.' && !text.Contains('.') && !before.ToString().Contains('.');
    }

    /// <summary>Takes out the selection, or the character before or after the caret.</summary>
    public void Erase(bool forward, bool word = false)
    {
        if (start == end) Move(Next(forward, word), true);
        text = text.Remove(start, end - start);
        caret = anchor = start;
    }

    /// <summary>Moves the caret by a character or a word; without <paramref name="select"/>, a selection ends at its edge.</summary>
    public void Step(bool forward, bool select, bool word = false) =>
        Move(!select && start != end ? (forward ? end : start) : Next(forward, word), select);

    /// <summary>Puts the caret somewhere; with <paramref name="select"/> the text in between is selected.</summary>
    public void Move(int to, bool select)
    {
        caret = Math.Clamp(to, 0, text.Length);
        // Never between the two halves of a character.
        if (caret < text.Length && caret > 0 && char.IsLowSurrogate(text[caret]) && char.IsHighSurrogate(text[caret - 1])) caret--;
        if (!select) anchor = caret;
    }

    public void SelectAll()
    {
        anchor = 0;
        caret = text.Length;
    }

    int Next(bool forward, bool word)
    {
        int at = caret, way = forward ? 1 : -1;
        char Beside() => text[forward ? at : at - 1];
        bool More() => forward ? at < text.Length : at > 0;
        if (!More()) return at;
        if (!word)
        {
            at += way;
            return at > 0 && at < text.Length && char.IsLowSurrogate(text[at]) ? at + way : at;
        }
        while (More() && char.IsWhiteSpace(Beside())) at += way;
        while (More() && !char.IsWhiteSpace(Beside())) at += way;
        return at;
    }
}
