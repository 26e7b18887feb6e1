using Engine.Testing;

namespace Engine.Tests;

public sealed class TextLayoutTests : EngineTest
{
    readonly TextLayout layout = new();

    /// <summary>
    /// A width of 0 means no wrapping; any positive width turns it on.
    /// </summary>
    static TextSettings At(float width = 0, Alignment alignment = Alignment.UpperLeft) =>
        new(Font.standard, 20) { area = new Rect(0, 0, width, 1000), wrap = width > 0, marks = true, alignment = alignment };

    /// <summary>The lines as texts, read from the quads by their height.</summary>
    string Lines(string text, float width)
    {
        layout.Lay(text, At(width));
        var lines = new System.Text.StringBuilder();
        float before = float.NaN;
        foreach (TextQuad quad in layout.quads)
        {
            float line = layout.CaretAt(quad.index).y;
            // A new caret height means a new line. Blanks have no quads and so vanish from the
            // result: "aaaa bb cc" in two lines reads "aaaabb|cc".
            if (lines.Length > 0 && line != before) lines.Append('|');
            lines.Append(text[quad.index]);
            before = line;
        }
        return lines.ToString();
    }

    /// <summary>
    /// The numbers are places in the source with its marks counted. In the fourth case the two
    /// opening marks take 11 and 15 units, so 你 stands at 26. A quad mark shows as one quad at its
    /// opening bracket.
    /// </summary>
    [Theory]
    [InlineData("a b", "0 2")]
    [InlineData("a\n\tb\u00a0c\u3000d", "0 3 5 7")]
    [InlineData("<b>a</b><i>b</i>", "3 11")]
    [InlineData("<size=31.5><color=#ff0000>你</color></size>好", "26 42")]
    [InlineData("1<2 <x>", "0 1 2 4 5 6")]                              // no marks
    [InlineData("</b>a", "0 1 2 3 4")]                                   // closes nothing
    [InlineData("a<quad name=coin size=20 width=1.5/>b", "0 1 36")]
    [InlineData("😀a", "0 2")]                                            // two units, one character
    public void OneQuadForWhatShowsWithItsPlaceInTheSource(string text, string indices)
    {
        layout.Lay(text, At());
        Assert.Equal(indices, string.Join(' ', layout.quads.Select(q => q.index)));
    }

    /// <summary>
    /// At 60 wide three Chinese characters fill a line. In the last case the comma would open the
    /// second line, so 世 moves down with it. The no-break space in the second case keeps bb and cc
    /// together.
    /// </summary>
    [Theory]
    [InlineData("aaaa bb cc", 80, "aaaabb|cc")]
    [InlineData("aaaa bb\u00a0cc", 80, "aaaa|bbcc")]
    [InlineData("aaaaaa", 30, "aa|aa|aa")]                                // a word that fits no line
    [InlineData("你好世界你好", 60, "你好世|界你好")]
    [InlineData("你好世，界", 60, "你好|世，界")]                       // no comma at the start of a line
    public void LinesBreakAtBlanksAndBetweenChineseCharacters(string text, float width, string lines) =>
        Assert.Equal(lines, Lines(text, width));

    [Fact]
    public void MeasuresFollowTheFontSize()
    {
        layout.Measure("", At());
        // Even an empty text is one line high.
        Assert.Equal(24, layout.size.y, 3);
        layout.Measure("你好\n\t\u3000<quad name=x size=10 width=3/>", At());
        Font font = Font.standard;
        // The second line is the widest: a tab of four blanks, a full blank of 20 and a quad of 10
        // times 3.
        Assert.Equal(font.Advance(' ', 20) * 4 + 20 + 30, layout.size.x, 3);
        Assert.Equal(48, layout.size.y, 3);
        Assert.Equal(font.Advance(' ', 20), font.Advance(0xa0, 20));
        Assert.Equal(20, font.Advance('好', 20), 3);
        // Exact at any size: no rounding to pixels.
        Assert.Equal(font.Advance('w', 100) / 10, font.Advance('w', 10), 4);
    }

    [Fact]
    public void AlignsCutsAndFindsTheCaret()
    {
        TextSettings settings = At(200, Alignment.LowerRight);
        layout.Lay("你好", settings);
        // Two characters take 40 of the 200, so the right-aligned text starts at 160 and ends at
        // 200.
        Assert.Equal(160, layout.CaretAt(0).x, 2);
        Assert.Equal(0, layout.CaretAt(0).y, 2);
        Assert.Equal(200, layout.CaretAt(2).x, 2);
        // 178 is nearer to the gap at 180 than to the one at 160; a point beyond the end gives the
        // text's length.
        Assert.Equal(1, layout.IndexAt(new Vector2(178, 10)));
        Assert.Equal(2, layout.IndexAt(new Vector2(500, 10)));

        settings.area = new Rect(0, 0, 40, 50);
        settings.cut = true;
        layout.Lay("你好你好你好", settings);
        // Two lines of 24 fit into 50 and hold two characters each; the third line is cut.
        Assert.Equal(4, layout.quads.Count);
    }

    [Fact]
    public void TheGeneratorGivesFourVerticesMore()
    {
        var generator = new TextGenerator();
        generator.Populate("a b", At());
        // Two visible letters make 8 vertices, and four more follow them.
        Assert.Equal(12, generator.vertices.Count);
        // Top left, top right, bottom right, bottom left.
        MeshVertex[] quad = [.. generator.vertices.Take(4)];
        Assert.True(quad[0].position.y > quad[3].position.y && quad[1].position.x > quad[0].position.x && quad[2].position.y == quad[3].position.y);
    }

    [Fact]
    public void AFullTextureStartsAnewAndTextsFollow()
    {
        Font font = Font.standard;
        string named = null;
        Font.textureRebuilt += f => named = f.name;
        Texture first = font.texture;
        var canvas = new GameObject("canvas", typeof(Canvas));
        var label = new GameObject("label", typeof(Label)).GetComponent<Label>();
        label.transform.SetParent(canvas.transform, false);
        label.text = "好";
        host.Step();
        Vector2 before = label.drawnMesh.uv[0];
        // These 120 large characters overflow the texture, so the font begins another and the
        // label's old uv no longer fit.
        font.Prepare(string.Concat(Enumerable.Range(0x4e00, 120).Select(c => (char)c)), 100);
        Assert.Equal(font.name, named);
        Assert.NotEqual(first, font.texture);
        host.Step(2);
        Assert.NotEqual(before, label.drawnMesh.uv[0]);
        int built = Graphic.meshesBuilt;
        host.Step(3);
        // Once the label has followed, its mesh must come to rest and not be rebuilt in each
        // frame.
        Assert.Equal(built, Graphic.meshesBuilt);
    }

    [Fact]
    public void HugeCharactersDoNotFillTheTextureAgainAndAgain()
    {
        var label = new GameObject("label", typeof(Label)).GetComponent<Label>();
        label.transform.SetParent(new GameObject("canvas", typeof(Canvas)).transform, false);
        label.text = string.Concat(Enumerable.Range(0, 95).Select(i => "<size=" + (1000 + i) + ">" + (char)(0x4e00 + i) + "</size>"));
        host.Step(10);
        int generation = Font.standard.generation, built = Graphic.meshesBuilt;
        host.Step(10);
        // After ten frames neither the texture nor the mesh may change any more, or the characters
        // would be pushing each other out endlessly.
        Assert.Equal((generation, built), (Font.standard.generation, Graphic.meshesBuilt));
        Assert.Equal(95, label.layout.quads.Count);
        // The last character has size 1094 and must still be laid out about that wide.
        Assert.InRange(label.layout.quads[94].place.width, 900, 1100);
    }

    /// <summary>The lines of this character stand a twentieth of its size apart.</summary>
    [Fact]
    public void BoldChineseCharactersKeepTheirGaps()
    {
        Font font = Font.standard;
        Rect uv = font.Picture(font.Find('赢', FontStyle.Bold).glyph, 40, 0).uv;
        // Read after Picture, since preparing characters can replace the texture.
        var picture = (AlphaPicture)font.texture;
        int side = picture.width, ink = 0, all = 0;
        for (int y = (int)(uv.yMin * side); y < uv.yMax * side; y++)
            for (int x = (int)(uv.xMin * side); x < uv.xMax * side; x++, all++) ink += picture.raw[y * side + x];
        // Each byte is a coverage from 0 to 255, so this is the mean ink of the rectangle; strokes
        // that ran together would push it above 0.6.
        Assert.InRange(ink / 255f / all, 0.3f, 0.6f);
    }
}
