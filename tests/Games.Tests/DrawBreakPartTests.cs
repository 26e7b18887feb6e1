/*
 * Tests four parts by themselves on objects made on the spot: the cutting of a stroke into pieces,
 * the delays of a page, the named events of buttons and switches, and the change of a figure
 * between standing and limp. No level is opened; time passes only through host.Step.
 */
using DrawBreak;
using Engine.Testing;

namespace Games.Tests;

/// <summary>Parts of the scribble race that need no race.</summary>
public class DrawBreakPartTests : ScreenTest
{
    /// <summary>Places along the way and heights in turn, and the lengths of the pieces.</summary>
    [Theory]
    [InlineData("0 0", "")]
    [InlineData("0 0 0.6 0 1.2 0", "0.6 0.6")]
    [InlineData("0 0 0.1 0 0.2 0 0.4 0", "0.4")]
    [InlineData("0 0 0.2 0 0.2 0.2", "0.2 0.2")]
    public void A_stroke_is_cut_at_corners_and_where_it_is_long(string points, string lengths)
    {
        float[] at = [.. points.Split(' ').Select(float.Parse)];
        // The first number of each pair becomes z and the second y, so "0 0 0.2 0 0.2 0.2" goes
        // 0.2 along the way and then 0.2 up: a corner, hence two pieces.
        var stroke = at.Chunk(2).Select(p => new Vector3(0, p[1], p[0])).ToArray();
        Assert.Equal(lengths, string.Join(" ", StrokePieces.Of(stroke).Select(piece => FormattableString.Invariant($"{piece.length:0.#}"))));
    }

    [Fact]
    public void Pages_come_and_go_after_their_delays()
    {
        var page = Add<UIPage>("page", canvas);
        (page.delayIn, page.delayOut, page.disactiveWhenOut) = (0.5f, 0.5f, true);
        var told = new List<string>();
        page.onIn.AddListener(() => told.Add("in"));
        page.onOut.AddListener(() => told.Add("out"));
        page.State = true;
        // Fewer steps than the half second of delayIn, so onIn has not been raised yet.
        host.Step(20);
        // Called back before it has come.
        page.State = false;
        host.Step(40);
        // Taking State back cancels the pending onIn; onOut comes after its own delay.
        Assert.Equal(["out"], told);
        // The page is still active when onOut is raised and is switched off only some time later.
        Assert.True(page.gameObject.activeSelf);
        host.Step(60);
        Assert.False(page.gameObject.activeSelf);
    }

    [Fact]
    public void Buttons_and_switches_raise_their_named_events()
    {
        var told = new List<string>();
        foreach (string name in new[] { "play", "mute" }) EventManager.StartListening(name, () => told.Add(name + " " + EventManager.GetBool(name)));
        Add<Image>("play", canvas, y: 200).gameObject.AddComponent<UIButton>().eventName = "play";
        var mute = Add<Image>("mute", canvas).gameObject.AddComponent<UIButtonSwitch>();
        mute.eventName = "mute";
        mute.On.AddListener(() => told.Add("on"));
        host.Step();
        Click(0, 200);
        Press(0, 0);
        Release(0, 0);
        // The flag of a plain button stays false. The switch raises On once and before its named
        // event, which one press and release raise twice.
        Assert.Equal(["play False", "on", "mute True", "mute True"], told);
        // The listeners are kept by the static EventManager and would hear the events of later
        // tests.
        EventManager.StopAll();
        EventManager.DisposeAll();
    }

    [Fact]
    public void A_limp_figure_loses_its_hat_and_gets_up_again()
    {
        var figure = new GameObject("figure").AddComponent<FXRagdoll>();
        var limb = new GameObject("limb", typeof(BoxCollider), typeof(Body));
        limb.transform.SetParent(figure.transform);
        figure.rigRoot = figure.transform;
        figure.FindParts();
        // Has no parent and comes after FindParts, so the figure knows it only through
        // detachableObjects.
        var hat = new GameObject("hat", typeof(Body));
        hat.GetComponent<Body>().isKinematic = true;
        figure.detachableObjects.Add(hat);

        figure.EnableRagdoll = true;
        Assert.False(limb.GetComponent<Body>().isKinematic || limb.GetComponent<Collider>().isTrigger || hat.activeSelf);
        // The hat itself is now inactive, so the one loose body whose name starts with "hat" is a
        // copy that falls in its place.
        Assert.Single(FindObjects<Body>(), body => body.name.StartsWith("hat") && !body.isKinematic);

        figure.EnableRagdoll = false;
        Assert.True(limb.GetComponent<Body>().isKinematic && limb.GetComponent<Collider>().isTrigger && hat.activeSelf);
        figure.RemoveAll();
        Assert.Null(limb.GetComponent<Collider>());
    }
}
