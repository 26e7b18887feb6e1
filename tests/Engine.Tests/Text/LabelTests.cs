/*
 * Tests drawn text by building a label under a canvas, letting the host run a frame and reading
 * the finished mesh back. A label's text and effects are set before host.Step, because the mesh is
 * read only once that frame has built it. TextMesh and Font are asked directly, without a frame.
 */
using Engine.Testing;

namespace Engine.Tests;

public sealed class LabelTests : EngineTest
{
    T Make<T>(string text) where T : Label
    {
        var canvas = new GameObject("canvas", typeof(Canvas));
        var label = new GameObject("label", typeof(T)).GetComponent<T>();
        label.transform.SetParent(canvas.transform, false);
        label.rectangle.sizeDelta = new Vector2(300, 100);
        label.text = text;
        return label;
    }

    [Fact]
    public void EffectsLieBehindAndOutlinesShareOneTexture()
    {
        Label label = Make<Label>("ab c");
        label.gameObject.AddComponent<Outline>().color = Color.red;
        host.Step();
        // Three letters show and the blank has no quad. Each letter has 4 vertices and is drawn
        // five times, as four outline copies and then itself, which makes 60.
        Assert.Equal(3 * 4 * 5, label.drawnMesh.vertexCount);
        Assert.Equal(new Color32(255, 0, 0, 255), label.drawnMesh.colors[0]);
        Assert.Equal(new Color32(255, 255, 255, 255), label.drawnMesh.colors[^1]);

        RichLabel rich = Make<RichLabel>("ab");
        rich.outlineWidth = 0.4f;
        rich.cornerColors = true;
        rich.SetCornerColors(Color.red, Color.red, Color.blue, Color.blue);
        host.Step();
        // Here the outline takes one quad per letter, so vertices 0 to 7 are black for "ab", and 8
        // and 11 are the first and last corner of the a itself.
        Assert.Equal([Color.black, Color.black, Color.red, Color.blue],
            new[] { 0, 7, 8, 11 }.Select(i => (Color)rich.drawnMesh.colors[i]));
    }

    [Fact]
    public void ATextInTheWorldIsAsWideAsItsAdvances()
    {
        TextMesh text = new GameObject("text").AddComponent<TextMesh>();
        text.text = "好好好";
        text.fontSize = 50;
        text.characterSize = 0.02f;
        text.anchor = Alignment.MiddleCenter;
        // Three characters, each 50 wide at size 50, times 0.02 make 3.
        Assert.InRange(text.bounds.size.x, 2.7f, 3f);
        Assert.InRange(text.bounds.center.x, -0.1f, 0.1f);
        text.transform.localScale = Vector3.one / 2;
        Assert.Equal(text.localBounds.size.x, 2 * text.bounds.size.x, 0.001f);
    }

    [Fact]
    public void TheStandardFontHasArrowsBesideItsLetters() => Assert.All("Aé开↑↓←→", c => Assert.True(Font.standard.Has(c), c + " is missing"));

    [Fact]
    public void ADamagedFontFileIsRefused() => Assert.Throws<FormatException>(() => new Font([[1, 2, 3]]));
}
