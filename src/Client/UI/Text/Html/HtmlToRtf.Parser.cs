/*
 * Reads a text in one forward pass into a tree of items, by recursive descent. parse resets the
 * state and calls pop_item until that gives null; pop_item takes tokens from next_token, leaves
 * the inside of a tag to pop_tag and next_tag_token, and calls itself for the children of an
 * element. Position, current character and token text are fields, so an instance can do one parse
 * at a time. After an error the levels return null one after another, and the items read so far
 * are dropped.
 */
using System.Text;

public partial class HtmlToRtf
{
    /// <summary>
    /// Kinds of token. Marks such as '&lt;' or '=' are returned as their own character codes, which
    /// start at 47 here, so these small numbers cannot collide with them.
    /// </summary>
    const int End = 0, Identifier = 1, Quoted = 2, Entity = 4, Text = 5, Error = -1;

    /// <summary>Elements inside one another. Far more would end the process.</summary>
    const int MostLevels = 200;

    readonly string mFilePath = "input";
    string mContent = "";
    /// <summary>
    /// mPos is the index of the next unread character; the line and column count from 1 and serve
    /// the messages.
    /// </summary>
    int mLineNo, mLinePos, mPos;
    string mLexText;

    /// <summary>The character read last; 0 at the end.</summary>
    char mCurrent;
    /// <summary>
    /// Tells the two meanings of a null from pop_item apart: the end of the text, or an error.
    /// </summary>
    bool failed;
    int level;

    /// <returns>Null when the text cannot be read.</returns>
    public HtmlBody parse(string html)
    {
        mContent = html ?? "";
        mLexText = "";
        mLineNo = mLinePos = 1;
        mPos = level = 0;
        failed = false;
        var body = new HtmlBody();
        while (pop_item() is { } item) body.content.Add(item);
        return failed ? null : body;
    }

    /// <returns>Null at the end and after an error.</returns>
    public HtmlItem pop_item()
    {
        switch (next_token())
        {
            case Entity: return new HtmlSymbol { symbol = mLexText };
            case Text: return new HtmlContent { content = mLexText };
            case '<': break;
            default: return null;
        }
        HtmlTag tag = pop_tag();
        // A closed tag has no content to read: "<br/>" is complete here, while "<br>" goes on to
        // collect children until its end tag.
        if (tag is null || tag.closed) return tag;
        // The 200th open element still passes, the 201st fails. Error paths leave the count
        // raised, which is harmless as parse sets it to 0.
        if (++level > MostLevels)
        {
            error("tags stand too deep in one another.");
            return null;
        }
        while (true)
        {
            HtmlItem item = pop_item();
            if (item is null)
            {
                // The text ended inside this element. If a deeper level has failed, its message
                // stands and no second one is told.
                if (!failed) error("error syntex tag " + tag.ident + " not closed.");
                return null;
            }
            // Only the same name ends the element. In "<b>x</i></b>" the "</i>" is kept as a child
            // of b.
            if (item is HtmlTag { closed: true } last && last.ident == tag.ident) break;
            (tag.content ??= new()).Add(item);
        }
        level--;
        return tag;
    }

    /// <summary>Reads a tag after its "&lt;".</summary>
    public HtmlTag pop_tag()
    {
        var tag = new HtmlTag();
        while (true)
            switch (next_tag_token())
            {
                case '>': return tag;
                case '/': tag.closed = true; break;
                case Identifier when tag.ident is null: tag.ident = mLexText; break;
                case Identifier:
                    // Saved first, because reading the quoted value overwrites mLexText.
                    string name = mLexText;
                    // The && operators also set the order of reading: "=", then the value. An
                    // unquoted value or a repeated name (TryAdd gives false) fails the whole text.
                    if (next_tag_token() == '=' && next_tag_token() == Quoted && (tag.attributes ??= new()).TryAdd(name, mLexText)) break;
                    return Wrong();
                default: return Wrong();
            }

        HtmlTag Wrong()
        {
            if (!failed) error("syntex error.");
            return null;
        }
    }

    public int next_token()
    {
        while (pop_char())
            switch (mCurrent)
            {
                case '&': return pop_symbol() ? Entity : Error;
                // mPos is already past the "<", so in "<!--" it points at "!" and the dashes are
                // one and two further on.
                case '<' when mPos + 2 < mContent.Length && mContent[mPos + 1] == '-' && mContent[mPos + 2] == '-':
                    if (!pop_comment()) return Error;
                    break;
                case '<': return '<';
                default:
                    pop_content();
                    return Text;
            }
        return End;
    }

    public int next_tag_token()
    {
        while (pop_char())
        {
            if (char.IsControl(mCurrent) || char.IsSeparator(mCurrent))
            {
                if (mCurrent == '\n') NextLine();
                continue;
            }
            if (mCurrent is '/' or '=' or '>') return mCurrent;
            if (mCurrent == '"') return pop_string() ? Quoted : Error;
            // This leaves the loop for the error below, which a text that ends inside a tag
            // reaches too.
            if (!char.IsLetter(mCurrent) && mCurrent != '_') break;
            tag_ident();
            return Identifier;
        }
        error("syntex error.");
        return Error;
    }

    public void tag_ident()
    {
        // The caller has already consumed the first letter, so the name begins one back.
        int start = mPos - 1;
        while (pop_char())
            if (!char.IsLetterOrDigit(mCurrent) && mCurrent != '_')
            {
                unpop();
                break;
            }
        mLexText = mContent[start..mPos];
    }

    /// <summary>Reads a text up to the next mark. Only its first character may be a blank or a line's end.</summary>
    public void pop_content()
    {
        var text = new StringBuilder().Append(mCurrent);
        while (pop_char())
        {
            if (mCurrent is '<' or '&')
            {
                unpop();
                break;
            }
            if (mCurrent == '\n') NextLine();
            else if (mCurrent is not ('\r' or ' ' or '\t')) text.Append(mCurrent);
        }
        mLexText = text.ToString();
    }

    public bool pop_symbol() => ReadTo(";", "syntex error.");
    public bool pop_string() => ReadTo("\"", "syntex error, string not close.");

    /// <summary>Skips a comment after its "&lt;".</summary>
    public bool pop_comment()
    {
        // Steps over "!-" only; the search for the end starts at the second dash.
        mPos += 2;
        mLinePos += 2;
        return ReadTo("-->", "comment syntex error.");
    }

    /// <summary>
    /// Takes what stands before the end mark as token text and moves behind the mark. In
    /// "&amp;amp;" mPos is 1 and found is 4, so the text is "amp" and mPos becomes 5.
    /// </summary>
    bool ReadTo(string end, string otherwise)
    {
        int found = mContent.IndexOf(end, mPos, StringComparison.Ordinal);
        if (found < 0)
        {
            error(otherwise);
            return false;
        }
        mLexText = mContent[mPos..found];
        mLinePos += found + end.Length - mPos;
        mPos = found + end.Length;
        return true;
    }

    /// <returns>False at the end of the text.</returns>
    public bool pop_char()
    {
        bool more = mPos < mContent.Length;
        mCurrent = more ? mContent[mPos++] : '\0';
        if (more) mLinePos++;
        return more;
    }

    /// <summary>The next character of a value that is no blank; 0 at its end.</summary>
    public char pop_char(string text, ref int pos)
    {
        SkipBlanks(text, ref pos);
        return pos < text.Length ? text[pos++] : '\0';
    }

    /// <summary>
    /// Fails without a digit and above 255; pos then stands behind the digits all the same.
    /// </summary>
    public bool pop_byte(string text, ref int pos, out byte value)
    {
        SkipBlanks(text, ref pos);
        int start = pos;
        while (pos < text.Length && char.IsAsciiDigit(text[pos])) pos++;
        return byte.TryParse(text.AsSpan(start, pos - start), out value);
    }

    static void SkipBlanks(string text, ref int pos)
    {
        while (pos < text.Length && (text[pos] == ' ' || char.IsControl(text[pos]))) pos++;
    }

    /// <summary>
    /// Valid only after a pop_char that gave true, and before NextLine, whose count it does not
    /// take back.
    /// </summary>
    public void unpop()
    {
        mPos--;
        mLinePos--;
    }

    void NextLine()
    {
        mLineNo++;
        mLinePos = 1;
    }

    public void error(string message)
    {
        Tell(string.Format("{0} ({1},{2}) error: {3}", mFilePath, mLineNo, mLinePos, message));
        failed = true;
    }
}
