/*
 * Checks text that changes with time: typed out or shown as subtitles by a film's clock, or
 * gliding inside a frame too narrow for it. A test builds its label, attaches the component under
 * test, advances simulated time through the host and reads the label back. MakeFilm keeps the film
 * in a field, so it has to run before a component is given its player.
 */
using Engine.Testing;
using UI;

namespace Client.Tests.Lists;

public class MovingTextTests : ScreenTest
{
    VideoPlayer film;

    Label MakeFilm(string text)
    {
        film = new GameObject("Film").AddComponent<VideoPlayer>();
        film.length = 20;
        var label = Add<Label>("Text", canvas);
        label.text = text;
        return label;
    }

    /// <summary>Adds a component whose fields are there before it wakes, as a template would.</summary>
    static T Wake<T>(Action<T> fill) where T : Component
    {
        var holder = new GameObject(typeof(T).Name);
        // Added to an active object, the component would wake at once, before fill had run. The
        // holder stays inactive until the fields are set.
        holder.SetActive(false);
        T made = holder.AddComponent<T>();
        fill(made);
        holder.SetActive(true);
        return made;
    }

    [Fact]
    public void ATextIsWrittenByTheFilmsClock()
    {
        Label label = MakeFilm("0123456789");
        // Typing starts at second 1 and takes 2 seconds for the whole text, so at 2.1 seconds
        // about half of the ten characters stand. At 5.5 seconds the fade, which starts at 5 and
        // lasts 1, is half done.
        Wake<TypeWriter>(t => (t.text, t.player, t.textSpeed, t.playTime, t.fadeTime, t.fadeLength) = (label, film, 2, 1, 5, 1));
        host.StepSeconds(0.9f);
        Assert.Equal("", label.text);
        host.StepSeconds(1.2f);
        Assert.InRange(label.text.Length, 4, 6);
        film.Pause();
        string written = label.text;
        host.StepSeconds(3);
        Assert.Equal(written, label.text);
        film.Play();
        host.StepSeconds(3.4f);
        Assert.Equal("0123456789", label.text);
        Assert.InRange(label.color.a, 0.4f, 0.6f);
        host.StepSeconds(1);
        Assert.False(label.enabled);
    }

    [Fact]
    public void AFilmThatBeginsAnewWritesTheWholeText()
    {
        Label label = MakeFilm("0123456789");
        Wake<TypeWriter>(t => (t.text, t.player, t.textSpeed, t.fadeTime) = (label, film, 2, 15));
        host.StepSeconds(1);
        film.Stop();
        film.Play();
        host.StepSeconds(1);
        Assert.InRange(label.text.Length, 4, 6);
        host.StepSeconds(2);
        Assert.Equal("0123456789", label.text);
    }

    [Theory]
    [InlineData(100)]
    [InlineData(0)]
    public void SubtitlesComeAndGo(int fade)
    {
        Label label = MakeFilm("");
        var lines = new SubtitleData();
        lines.data.Add(new() { start = 0, end = 1000, text = "one" });
        lines.data.Add(new() { start = 1000, end = 3000, text = "two" });
        lines.data.Add(new() { start = 2000, end = 4000, text = "three" });
        // Times are in milliseconds and the offset delays them: "one" shows from 0.5 to 1.5
        // seconds, "two" until 3.5 and "three" until 4.5. The samples fall at 0.75, 1.25 and so on
        // to 4.25. While two lines overlap, the earlier one stays.
        Wake<SubtitlePlayer>(s => (s.text, s.player, s.subtitle, s.offset, s.fade) = (label, film, lines, 500, fade));
        host.StepSeconds(0.25f);
        string seen = "";
        for (int i = 0; i < 8; i++)
        {
            for (int frame = 0; frame < 30; frame++)
            {
                host.Step();
                // With a fade of 0, a division by the fade length would show here as an alpha out
                // of range.
                Assert.InRange(label.color.a, 0, 1);
            }
            seen += label.text + (label.color.a > 0.9f ? "" : "?") + " ";
        }
        Assert.Equal("one one two two two two three three ", seen);
        host.StepSeconds(0.5f);
        Assert.Equal("", label.text);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void AWideTextGlidesToAndFro(float pivot)
    {
        Rectangle frame = Add<Rectangle>("Frame", canvas, 0, 0, 300);
        Label label = Add<Label>("Text", frame, 0, 0, 330);
        label.rectangle.pivot = new Vector2(pivot, 0.5f);
        var flow = label.gameObject.AddComponent<FlowText>();
        // How far the text's left edge lies from the frame's, whatever the pivot: 0 is flush left,
        // and 300 - 330 = -30 is flush right.
        float Left() => label.transform.localPosition.x + label.rectangle.rect.xMin + 150;
        host.StepSeconds(0.9f);
        Assert.InRange(Left(), -5, 0);
        host.StepSeconds(1);
        Assert.InRange(Left(), -31, -29);
        host.StepSeconds(1.4f);
        Assert.InRange(Left(), -25, -5);

        label.rectangle.SetSize(0, 100);
        flow.text = "short";
        host.StepSeconds(2);
        Assert.Equal(0, label.rectangle.anchoredPosition.x);

        // Measured only after it was set.
        label.gameObject.AddComponent<SizeFitter>().width = SizeFitter.Fit.Preferred;
        label.fontSize = 40;
        // Ten characters of size 40 need 400 units and overflow the 300 of the frame; a single one
        // fits and must lie still.
        flow.text = "一二三四五六七八九十";
        host.StepSeconds(2);
        Assert.NotEqual(0, label.rectangle.anchoredPosition.x);
        flow.text = "一";
        host.StepSeconds(2);
        Assert.Equal(0, label.rectangle.anchoredPosition.x);
    }
}
