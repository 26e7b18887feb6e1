/*
 * Turns the attributes of font and span elements into opening and closing marks for the label.
 * Each opening method has a closing twin that reads the same attributes again and builds its marks
 * in reverse, so that they nest properly. No state is kept between the two calls: whatever the
 * first opens, the second must work out anew, so a change to one needs the same change in the
 * other. Span styles are cut into declarations by style_pop and their values translated by
 * font_size and font_color.
 */
using System.Globalization;

public partial class HtmlToRtf
{
    const string MediumSize = "35";

    public string rt_color(string value) => "<color=" + value + ">";

    /// <param name="value">1 to 7, as HTML counts.</param>
    public string rt_size(string value) =>
        "<size=" + (int.TryParse(value, out int n) ? (n - 3) * 2.5f + 34 : 34).ToString(CultureInfo.InvariantCulture) + ">";

    public string rt_font(HtmlTag tag)
    {
        string opened = "";
        foreach ((string name, string value) in tag.attributes ?? [])
            if (name == "color") opened += rt_color(value);
            else if (name == "size") opened += rt_size(value);
            else Tell("Invalid font attribute : " + name);
        return opened;
    }

    public string rt_font_close(HtmlTag tag)
    {
        // Each mark is put in front. Attributes color, then size, open colour and size, and give
        // "</size></color>" here.
        string closed = "";
        foreach ((string name, _) in tag.attributes ?? [])
            if (name is "color" or "size") closed = "</" + name + ">" + closed;
            else Tell("Invalid font attribute : " + name);
        return closed;
    }

    public string rt_span(HtmlTag tag)
    {
        string opened = "";
        foreach ((string name, string value) in tag.attributes ?? [])
            if (name == "style") opened += rt_span_style(value);
            else Tell("Invalid span attribute : " + name);
        return opened;
    }

    public string rt_span_close(HtmlTag tag) =>
        tag.attributes is not null && tag.attributes.TryGetValue("style", out string style) ? rt_span_style_close(style) : "";

    public string rt_span_style(string style)
    {
        string opened = "";
        int pos = 0;
        while (style_pop(style, ref pos, out string value) is { Length: > 0 } key)
            switch (key)
            {
                case "font-size": opened += "<size=" + font_size(value) + ">"; break;
                case "color": opened += font_color(value) is { Length: > 0 } color ? rt_color(color) : ""; break;
                default: Tell("Span style \"" + key + "\" is not support."); break;
            }
        return opened;
    }

    public string rt_span_style_close(string style)
    {
        // font_size returns a size for any input, so a font-size declaration has always opened a
        // mark and is closed without a check.
        string closed = "";
        int pos = 0;
        while (style_pop(style, ref pos, out string value) is { Length: > 0 } key)
            if (key == "font-size") closed = "</size>" + closed;
            // A colour that could not be read was never opened.
            else if (key == "color" && font_color(value).Length > 0) closed = "</color>" + closed;
        return closed;
    }

    /// <summary>Reads "key:value;" from a place on.</summary>
    /// <returns>The key; empty at the end.</returns>
    public string style_pop(string style, ref int pos, out string value)
    {
        // An empty declaration is none.
        while (pos < style.Length && style[pos] == ';') pos++;
        int end = style.IndexOf(';', pos), colon = style.IndexOf(':', pos), start = pos;
        // A declaration without a colon ends the reading: in "bold;color:red" the ";" comes before
        // the colon, so the rest is dropped too.
        if (colon < 0 || (end >= 0 && end < colon))
        {
            pos = style.Length;
            return value = "";
        }
        if (end < 0) end = style.Length;
        // Without a last ";" end is the length, and end + 1 would be out of range for the next
        // IndexOf.
        pos = Math.Min(end + 1, style.Length);
        value = style[(colon + 1)..end];
        return style[start..colon];
    }

    /// <summary>
    /// Translates a size name or a number with its unit; whatever cannot be used becomes the medium
    /// size.
    /// </summary>
    public string font_size(string value)
    {
        value = value.Trim();
        switch (value)
        {
            case "xx-small": return "15";
            case "x-small": return "20";
            case "smaller": return "25";
            case "small": return "30";
            case "medium": return MediumSize;
            case "large": return "40";
            case "larger": return "45";
            case "x-large": return "50";
            case "xx-large": return "55";
        }
        // Only leading digits count as the number: "12.5px" leaves the unit ".5px" and is refused.
        string unit = value.TrimStart("0123456789".ToCharArray()), digits = value[..^unit.Length];
        if (unit is not ("" or "px" or "%"))
        {
            Tell("size unit \"" + unit + "\" is not support.");
            return MediumSize;
        }
        // Reached without digits or with too many for an int. Such long px values are passed on as
        // they are, not doubled.
        if (!int.TryParse(digits, out int n)) return unit == "px" && digits != "" ? digits : MediumSize;
        // 12px gives 24, 150% gives 52 (rounded down), and a bare 3 gives 35. The 35 here repeats
        // MediumSize, so change both together. Long arithmetic keeps large numbers from
        // overflowing.
        return (unit switch { "px" => n * 2L, "%" => n * 35L / 100, _ => n * 5L + 20 }).ToString();
    }

    /// <summary>
    /// An empty result means that no mark is written; opening and closing both rely on that.
    /// </summary>
    public string font_color(string value)
    {
        value = value.Trim();
        if (value == "" || value[0] == '#') return value;
        if (value.Length > 3 && value.StartsWith("rgb", StringComparison.Ordinal))
        {
            int pos = 3;
            // Reads in step with the text, skipping blanks before each part: "rgb(255, 0, 16)"
            // gives "#ff0010". A part above 255 or a missing comma leads to the message below.
            if (pop_char(value, ref pos) == '(' && pop_byte(value, ref pos, out byte r) && pop_char(value, ref pos) == ','
                && pop_byte(value, ref pos, out byte g) && pop_char(value, ref pos) == ',' && pop_byte(value, ref pos, out byte b)
                && pop_char(value, ref pos) == ')') return string.Format("#{0:x02}{1:x02}{2:x02}", r, g, b);
            Tell("color value \"" + value + "\" syntex error");
            return "";
        }
        int colon = value.IndexOf(':');
        // A plain name such as "red" is passed on unchecked.
        if (colon < 0) return value;
        // style_pop splits at the first colon, so "color:color:red" arrives here as "color:red"
        // and gives "red".
        if (value[..colon] == "color") return value[(colon + 1)..];
        Tell("coloe value \"" + value + "\" syntex error.");
        return "";
    }
}
