/*
 * Feeds HTML to the shared HtmlToRtf instance and compares both the marks it returns and the first
 * line it writes to the console. Broken syntax gives an empty text and a position, while an
 * unknown tag, style or symbol is only reported and left out.
 */
using System.IO;

namespace Client.Tests.Lists;

public class HtmlToRtfTests
{
    /// <summary>
    /// Sizes in numbers: a font size of 2 gives 31.5 and 5 gives 39, so one step is 2.5 and size 3
    /// would be 34. That is also the size for an unreadable value, and 50% of it is 17. Pixels are
    /// doubled, 12px to 24. A colour part of 300 is out of range, so the colour is dropped and the
    /// size kept.
    /// </summary>
    [Theory]
    [InlineData("""<font color="#ff0000" size="5">Hi</font>""", "<color=#ff0000><size=39>Hi</size></color>")]
    [InlineData("""<font size="big">x</font><font size="2">y</font>""", "<size=34>x</size><size=31.5>y</size>")]
    [InlineData("""<span style=";color:red">x</span>""", "<color=red>x</color>")]
    [InlineData("""<span style="font-size:12px;color:rgb(255, 0, 0)">x</span>""", "<size=24><color=#ff0000>x</color></size>")]
    [InlineData("""<span style="color:red; font-size:x-large">x</span>""", "<color=red>x</color>", "Span style \" font-size\" is not support.")]
    [InlineData("""<span style="font-size:50%;color:rgb(1,2,300)">x</span>""", "<size=17>x</size>", "color value \"rgb(1,2,300)\" syntex error")]
    [InlineData("<p>one</p><p>two</p><p></p>", "\none\ntwo")]
    [InlineData("a b<br/>c", "ab\nc")]
    [InlineData("<b>a</b> b", "<b>a</b> b")]
    [InlineData("&lt;x&gt;&nbsp;&copy;", "<x> ", "invalid symbol :copy")]
    [InlineData("<u>text</u><del>old</del>new", "new", "Invalid html tag : u")]
    [InlineData("a<!-- aside -->b<", "", "input (1,18) error: syntex error.")]
    [InlineData("a<!-- aside -->bÿ", "abÿ")]
    [InlineData("<b>bold", "", "input (1,8) error: error syntex tag b not closed.")]
    [InlineData("one\n<font size=3>x</font>", "", "input (2,13) error: syntex error.")]
    public void HtmlBecomesMarks(string html, string expected, string told = "")
    {
        TextWriter before = Console.Out;
        var lines = new StringWriter { NewLine = "\n" };
        Console.SetOut(lines);
        string found;
        // Console output belongs to the whole process, so it is put back even when the conversion
        // throws.
        try { found = HtmlToRtf.Instance.to_richtext(html); }
        finally { Console.SetOut(before); }
        // Splitting an empty text gives one empty string, so a silent conversion matches the
        // default of told.
        Assert.Equal((expected, told), (found, lines.ToString().Split('\n')[0]));
    }

    [Fact]
    public void DeepNestingIsRefused()
    {
        string Nested(int levels) => string.Concat(Enumerable.Repeat("<b>", levels)) + "x" + string.Concat(Enumerable.Repeat("</b>", levels));
        Assert.Equal(Nested(150), HtmlToRtf.Instance.to_richtext(Nested(150)));
        // Nesting this deep must end in an empty result, because a stack overflow cannot be caught
        // in .NET and would end the test run. The call after it shows that the shared instance
        // still works.
        Assert.Equal("", HtmlToRtf.Instance.to_richtext(Nested(100_000)));
        Assert.Equal("x", HtmlToRtf.Instance.to_richtext("x"));
    }
}
