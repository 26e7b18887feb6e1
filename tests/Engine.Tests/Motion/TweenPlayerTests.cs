/*
 * Checks tweens set up as components and the events of a BoneFigure. Each test configures
 * components, steps the host about sixty frames to the second, and compares values or the log. The
 * log belongs to the instance, so each test starts with an empty one.
 */
using Engine.Testing;

namespace Engine.Tests;

public class TweenPlayerTests : InterfaceTest
{
    readonly List<string> log = new();

    [Fact]
    public void Copies_of_a_template_play_their_own_tween_and_call_its_listeners()
    {
        Image picture = Add<Image>("picture", canvas);
        // Inactive, so that the template's own tweens do not start before it is copied.
        picture.gameObject.SetActive(false);
        var slide = picture.gameObject.AddComponent<TweenPlayer>();
        (slide.to, slide.seconds, slide.relative, slide.ease) = (new Vector3(100, 0, 0), 1, true, Ease.Linear);
        // Runs from the given alpha of 0 to the one the picture has, and waits for a call to Play.
        var fade = picture.gameObject.AddComponent<TweenPlayer>();
        (fade.kind, fade.value, fade.from, fade.playOnStart) = (TweenKind.Alpha, 0, true, false);

        var copy = (Rectangle)Copy(picture.gameObject, canvas.transform).transform;
        // Moved after copying and before waking: the relative goal must count from here, 50 + 100
        // = 150, not from the template's place.
        copy.anchoredPosition = new Vector2(50, 0);
        copy.gameObject.SetActive(true);
        TweenPlayer[] players = copy.GetComponents<TweenPlayer>();
        players[0].onEnd.AddListener(() => log.Add("there"));
        // One frame to start and thirty to get halfway, 50 + 50.
        host.Step(31);
        Assert.Equal(100, copy.anchoredPosition.x, 1f);
        host.Step(40);
        Assert.Equal((150f, 1f), (copy.anchoredPosition.x, copy.GetComponent<Image>().color.a));
        Assert.Equal(["there"], log);

        players[0].Play();
        // Playing again first puts the picture back to its start; from 150 it would have gone on
        // to 250.
        Assert.Equal(50, copy.anchoredPosition.x);
        host.Step(10);
        players[0].Pause();
        float held = copy.anchoredPosition.x;
        host.Step(10);
        Assert.Equal(held, copy.anchoredPosition.x);
        players[1].Play();
        Assert.Equal(0, copy.GetComponent<Image>().color.a);
        host.Step(70);
        Assert.Equal(1, copy.GetComponent<Image>().color.a);
        players[0].Play();
        DestroyNow(copy.gameObject);
        // Destroyed in mid-tween: the listener is not called, so the log keeps its single entry.
        host.Step(70);
        Assert.Single(log);
    }

    [Fact]
    public void What_leans_to_one_side_swings_to_the_other_without_turning_over()
    {
        Image picture = Add<Image>("picture", canvas);
        picture.transform.localEulerAngles = new Vector3(0, 0, -10);
        var swing = picture.gameObject.AddComponent<TweenPlayer>();
        (swing.kind, swing.to, swing.seconds, swing.ease) = (TweenKind.Rotation, new Vector3(0, 0, 10), 1, Ease.Linear);
        host.Step(31);
        // Halfway from -10 to 10 is upright. If -10 were taken as 350, the middle would lie at
        // 180, upside down.
        Assert.Equal(0, Maths.DeltaAngle(0, picture.transform.localEulerAngles.z), 1f);
    }

    [Fact]
    public void A_bone_figure_tells_how_its_clips_go()
    {
        var figure = new GameObject("figure").AddComponent<BoneFigure>();
        new GameObject("head", typeof(SpriteRenderer)).transform.SetParent(figure.transform, false);
        var hop = new Clip { name = "hop", length = 0.5f };
        hop.AddEvent(new ClipEvent { time = 0.5f, method = "land" });
        figure.player.AddClip(hop);
        figure.player.AddClip(new Clip { name = "rest", length = 1, loop = true });
        figure.began += clip => log.Add("began " + clip);
        figure.interrupted += clip => log.Add("interrupted " + clip);
        figure.completed += clip => log.Add("completed " + clip);
        figure.ended += clip => log.Add("ended " + clip);
        figure.keyed += e => log.Add(e.method);
        figure.Play("rest");
        host.Step(10);
        // Two passes of half a second, which 70 frames cover.
        figure.Play("hop", 2);
        host.Step(70);
        // An interrupted clip reports "interrupted" and then "ended", without "completed". A
        // finished one reports "completed" after each pass and "ended" once.
        Assert.Equal("began rest, interrupted rest, ended rest, began hop, land, completed hop, land, completed hop, ended hop", string.Join(", ", log));

        figure.flipX = true;
        figure.color = Color.red;
        // Flipping shows as a negative x scale, and the colour reaches the renderer on the child.
        Assert.Equal((-1f, Color.red), (figure.transform.localScale.x, figure.GetComponentInChildren<SpriteRenderer>().color));
    }
}
