/*
 * Checks how labels lay out links, inline pictures, ellipses and letter spacing, by clicking on
 * them and by reading the mesh they draw. Write puts a label of known size in the middle of the
 * canvas and steps the host until it is laid out. Expected places are then plain arithmetic:
 * columns of 40 units starting at -200 and lines of 48 starting at 144.
 */
using System.Diagnostics;
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Lists;

/// <summary>Chinese characters are as wide as the font size, so everyone knows where they stand.</summary>
public class TextTests : ScreenTest
{
    /// <summary>In the middle of the screen, ten characters wide and six lines high.</summary>
    T Write<T>(string text) where T : Label
    {
        var label = Add<T>("Text", canvas, 0, 0, 400, 288);
        label.gameObject.AddComponent<SpritePools>().m_SpriteList.Add(new Sprite(new Picture(4, 4), new Rect(0, 0, 4, 4), Vector2.zero) { name = "coin" });
        label.fontSize = 40;
        label.text = text;
        host.Step(2);
        return label;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LinksAnswerAndPicturesStandWhereTheTextHasThem(bool older)
    {
        const string text = "<quad name=none size=40 width=1/><quad name=coin size=40 width=1/><a href=one>三 四</a><a href=two>五六七八九十百千</a>万";
        LinkText label = older ? Write<LinkImageText>(text) : Write<LinkImageTextEx>(text);
        string clicked = "";
        label.onHrefClick.AddListener(target => clicked += target + " ");
        // Aims at the middle of a column and line. The first click hits the coin and the last the
        // empty place after 万, so neither tells a link; 3.5 allows for the narrow space before 四.
        // The second link wraps, so it has to answer on both lines.
        foreach ((int line, float column) in new[] { (0, 1), (0, 2), (0, 3.5f), (0, 5), (1, 0), (1, 4) }) Click(column * 40 - 180, 120 - 48 * line);
        Assert.Equal("one one two two ", clicked);

        Image coin = label.GetComponentsInChildren<Image>().Last();
        // The coin stands in the second column, whose middle is -200 + 60 = -140. The picture
        // before it names no sprite of the pool but still takes up its column.
        Assert.InRange((coin.transform.localPosition - new Vector3(-140, 120, 0)).magnitude, 0, 8);
        label.text = "no picture";
        host.Step(2);
        Assert.DoesNotContain(label.GetComponentsInChildren<Image>(), image => image.enabled);
    }

    [Fact]
    public void OpenTagsOfAStrangerDoNotHoldTheGame()
    {
        // 126,000 characters with 12,000 tags that never close. A search that ran on to the end
        // from each opening would take time growing with the square of their number.
        string text = string.Concat(Enumerable.Repeat("<a href=x>", 6_000)) + string.Concat(Enumerable.Repeat("<quad name=", 6_000));
        var label = Add<LinkImageTextEx>("Text", canvas);
        var watch = Stopwatch.StartNew();
        Assert.Equal(text, label.GetOutputText(text));
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 2);
    }

    [Theory]
    [InlineData("一二三四五", 5, 1)]
    [InlineData("一二三四五六七八九十百千", 9, 1)]
    [InlineData("一二三四五六七八九十百千", 9, 2)]
    public void ATextThatIsTooLongEndsInDots(string text, int kept, float scale)
    {
        canvas.scaleFactor = scale;
        var label = Write<UIText>("");
        (label.wrap, label.ellipsis, label.text) = (false, true, text);
        host.Step();
        int dots = kept < text.Length ? 3 : 0;
        // A character draws four vertices. Eleven characters need 440 of the 400 units, so nine
        // stay and three dots share the tenth column, from 160 to 200.
        Assert.Equal(4 * (kept + dots), label.drawnMesh.vertexCount);
        if (dots == 0) return;
        Assert.InRange(label.drawnMesh.vertices[^1].x, 160, 200);
        // At the foot of the line.
        Assert.InRange(label.drawnMesh.vertices[^1].y, 100, 115);
    }

    [Theory]
    [InlineData(Alignment.UpperLeft, 0, 4, 6, 0)]
    [InlineData(Alignment.UpperCenter, -3, 1, 3, 0)]
    [InlineData(Alignment.UpperRight, -6, -2, 0, 0)]
    public void SpacingKeepsTheSideOfTheText(Alignment alignment, float first, float second, float third, float below)
    {
        var label = Write<Label>("一 <b>二</b>三\n四");
        label.alignment = alignment;
        host.Step();
        float[] before = [.. label.drawnMesh.vertices.Select(v => v.x)];
        label.gameObject.AddComponent<TextSpacing>().Spacing = 2;
        host.Step();
        // The space draws nothing but counts as a character, while tags don't count: 二 is two
        // steps of 2 from the start and moves by 4. Centred text gives back half of the line's
        // added 6 units, right-aligned text all of them. A line of one character stays put.
        Assert.Equal([first, second, third, below], Enumerable.Range(0, 4).Select(i => MathF.Round(label.drawnMesh.vertices[4 * i].x - before[4 * i], 2)));
    }
}
