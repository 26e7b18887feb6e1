/*
 * Checks components that move, scale, turn or hide things over time, by stepping the host a number
 * of frames and looking at the state in between and at the end. Most of the cases are
 * interruptions: a movement that is reversed, replaced or switched off half way must still leave a
 * definite place and call the right listener. Callbacks write to the shared list heard, so a count
 * or a Single also proves that an abandoned callback stayed silent. Components that read their
 * settings on start-up get them before they are activated or first stepped.
 */
using Engine.Testing;
using Gallery;
using Ostrel.Script;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class MotionTests : ScreenTest
{
    readonly List<string> heard = new();

    [Fact]
    public void Selecting_moves_and_scales()
    {
        var image = Add<ImageSelectAnimation>("image", canvas, 50);
        (image.m_PosOffset, image.m_ScaleFactor) = (new Vector3(0, 40, 0), new Vector3(2, 2, 1));
        host.Step();
        // The image was added at 50, yet it stands at zero after a step: the component sets the
        // place itself, and the offset counts from zero.
        Assert.Equal(Vector3.zero, image.transform.localPosition);
        image.Select();
        host.Step(3);
        Assert.InRange(image.transform.localPosition.y, 10, 30);
        image.UnSelect();
        // UnSelect in the middle of a movement first jumps to the end of the selection, offset 40
        // and scale 2, and goes back from there.
        Assert.Equal((40f, 2f), (image.transform.localPosition.y, image.transform.localScale.x));
        host.Step(10);
        Assert.Equal((Vector3.zero, Vector3.one), (image.transform.localPosition, image.transform.localScale));

        image.Select();
        host.Step(3);
        float height = image.transform.localPosition.y;
        image.gameObject.SetActive(false);
        host.Step(10);
        // While the object is inactive the movement stands still where it was.
        Assert.Equal(height, image.transform.localPosition.y);
        image.UnSelectImmediately();
        // Selecting an inactive image must neither fail nor move it.
        image.Select();
        Assert.Equal(0, image.transform.localPosition.y);
        image.gameObject.SetActive(true);
        image.Select();
        // Switching off and on again right after Select must not leave the image stuck: it still
        // has to arrive at 40.
        image.gameObject.SetActive(false);
        image.gameObject.SetActive(true);
        host.Step(10);
        Assert.Equal(40, image.transform.localPosition.y);
        image.UnSelectImmediately();
        // With no duration the image is in place within the call, without a step.
        image.m_FadeDuration = 0;
        image.Select();
        Assert.Equal(40, image.transform.localPosition.y);
    }

    /// <summary>
    /// After Stop the book makes minLoop more turns and closes on the one after: with 2 the page
    /// beneath is still shown after two turns and hidden by the third, with 0 it is hidden by the
    /// first.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_book_stops_after_its_last_turns(int minLoop)
    {
        var book = new GameObject("book");
        book.SetActive(false);
        var flip = book.AddComponent<FlipBookController>();
        (flip.mesh, flip.di_mesh) = (new GameObject("page").AddComponent<SkinnedMeshRenderer>(), new GameObject("under").AddComponent<MeshRenderer>());
        (flip.page_material, flip.minLoop) = ([new Material("Lit"), new Material("Lit"), new Material("Lit")], minLoop);
        book.SetActive(true);
        flip.OnFlipLast();
        // One turn moves both pages on by one material: the turning page has number 1 and the one
        // beneath it number 2.
        Assert.Equal((flip.page_material[1], flip.page_material[2]), (flip.mesh.sharedMaterial, flip.di_mesh.sharedMaterial));
        flip.Stop(() => heard.Add("end"));
        for (int i = 0; i < minLoop; i++) flip.OnFlipLast();
        Assert.True(flip.di_mesh.gameObject.activeSelf);
        flip.OnFlipLast();
        // The listener isn't called within the last turn but in one of the steps after it.
        Assert.Equal((false, 0), (flip.di_mesh.gameObject.activeSelf, heard.Count));
        host.Step(3);
        Assert.Equal("end", heard.Single());
    }

    [Fact]
    public void The_book_of_the_gallery_closes()
    {
        BookAndSparks demo = Demo.Open<BookAndSparks>();
        host.StepSeconds(2);
        Assert.False(demo.isClosed);
        host.StepSeconds(3);
        Assert.True(demo.isClosed);
    }

    [Fact]
    public void Effects_fit_the_screen_and_come_to_their_target()
    {
        var panel = new GameObject("panel").transform;
        var effect = new GameObject("effect").AddComponent<ParticleSystem>();
        effect.transform.SetParent(panel);
        effect.transform.localScale = new Vector3(2, 2, 2);
        effect.inWorld = true;
        var order = panel.gameObject.AddComponent<ParticalOrder>();
        effect.sortingOrder = 5;
        order.SetUseIncrement(true);
        // Two orders are set in a row to show that an increment counts from the effect's own 5:
        // the result is 5 + 20 = 25, not 35.
        order.SetOrder(10);
        order.SetOrder(20);
        Assert.Equal(25, effect.sortingOrder);

        Screen.SetResolution(1080, 2400);
        panel.gameObject.AddComponent<UIParticleScale>();
        var pull = effect.gameObject.AddComponent<ParticleAttractor.particleAttractorLinear>();
        (pull.speed, pull.target) = (60, new GameObject("target").transform);
        pull.target.position = new Vector3(5, 6, 7);
        host.Step(60);
        // The screen is narrower than 1080 by 1920, and the scale shrinks by the same ratio: 2 *
        // 1920 / 2400 = 1.6. After 60 steps this also shows that the factor is applied once, not
        // in each frame.
        Assert.Equal(1.6f, effect.transform.localScale.x, 0.001f);
        var found = new Particle[100];
        Assert.InRange(effect.GetParticles(found), 5, 20);
        Assert.InRange(Vector3.Distance(found[0].position, pull.target.position), 0, 0.2f);
    }

    [Fact]
    public void Movers_reach_their_place_while_the_game_stands_still()
    {
        // With a time scale of 0 scaled time stands still, so the movers must count real frame
        // time.
        Clock.timeScale = 0;
        var move = new GameObject("ball").AddComponent<SimpleMove>();
        move.heightCurve = new Curve(new(0, 0), new(0.25f, 3), new(0.5f, 0));
        move.MoveTo(new Vector3(9, 9, 9), 0.5f, () => heard.Add("first"));
        host.Step();
        // The second move replaces the first after one step, and the callback of the first must
        // never be heard.
        move.MoveTo(new Vector3(2, 1, 4), 0.5f, () => heard.Add("second"));
        host.Step(15);
        // The curve adds its greatest height, 3, at 0.25 seconds, half way. It is back at 0 at the
        // end, so the last place is the exact target.
        Assert.True(move.transform.position.y > 2.5f);
        host.Step(17);
        Assert.Equal((new Vector3(2, 1, 4), "second"), (move.transform.position, heard.Single()));
        move.MoveTo(Vector3.one, 0, null);
        Assert.Equal(Vector3.one, move.transform.position);
        // The callback of a finished move begins another one, which the next call replaces. Had it
        // lived on, 70 steps would have carried the ball to Vector3.up and added "replaced" to the
        // list.
        move.MoveTo(Vector3.zero, 0, () => move.MoveTo(Vector3.up, 1, () => heard.Add("replaced")));
        move.MoveTo(Vector3.one, 0, null);
        host.Step(70);
        Assert.Equal((Vector3.one, 1), (move.transform.position, heard.Count));
    }

    [Fact]
    public void Containers_show_pages_and_tell_of_more_children_than_their_limit()
    {
        var frame = new GameObject("frame").transform;
        var pages = new GameObject("pages").AddComponent<ChildrenManager>();
        (pages.parentTrans, pages.autoHide, pages.PageItemCount) = (frame, true, 2);
        var checker = pages.gameObject.AddComponent<ChildCountChecker>();
        checker.m_OnHasExtraChild.AddListener(more => heard.Add(more.ToString()));
        GameObject[] children = [.. "abcde".Select(name => new GameObject(name.ToString()))];
        pages.Add(children[0]);
        Assert.True(frame.gameObject.activeSelf, "nothing has hidden it");
        pages.Hide();
        Assert.False(frame.gameObject.activeSelf);
        host.Step();
        foreach (GameObject child in children[1..]) pages.Add(child);
        Assert.True(frame.gameObject.activeSelf);
        host.Step(2);
        pages.ShowPage(2);
        // Pages count from 1 and hold two children in the order they were added, so page 2 shows
        // the third and the fourth.
        Assert.Equal("c d", string.Join(" ", children.Where(c => c.activeSelf).Select(c => c.name)));
        host.Step();
        pages.ShowPage(3);
        host.Step(2);
        // Several steps have run with the same number of children, so the listener is told of
        // changes and not in each frame. The single child at the start tells nothing.
        Assert.Equal(["True", "False"], heard);
    }

    /// <summary>
    /// The top edge of "high" is free units below the top of the panel. A gap of 30 is too small,
    /// so both listed objects move down by 50; a gap of 90 is enough and nothing moves. Without the
    /// stored setting a small gap is left as it is.
    /// </summary>
    [Theory]
    [InlineData(1, 30, 50)]
    [InlineData(1, 90, 0)]
    [InlineData(0, 30, 0)]
    public void A_panel_makes_room_for_a_notch_when_it_was_asked_for(int asked, float free, float moved)
    {
        Preferences.SetInt(Device.model + "fix_notch_ui.isNotch", asked);
        var panel = Add<Rectangle>("panel", canvas, 0, 0, 800, 1000);
        Rectangle low = Add<Rectangle>("low", panel), high = Add<Rectangle>("high", panel, 0, 500 - free - 20, 100, 40);
        panel.gameObject.AddComponent<SafeAreaRef>().OffsetObjList = [low.gameObject, high.gameObject];
        host.Step();
        Assert.Equal((480 - free - moved, -moved), (high.anchoredPosition.y, low.anchoredPosition.y));
    }
}
