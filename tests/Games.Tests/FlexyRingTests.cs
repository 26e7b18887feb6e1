/*
 * Plays "flexyring" boards with a finger that touches pins and drags stuck ends. Tapping a pin
 * lets go of that end of its ring; if another ring is in the way the end gets stuck, may lock the
 * ring it presses on, and has to be dragged back with Pull. Open loads a board, Tap and Pull make
 * the moves and wait for the band to settle, and the tests then read the rings and the game's
 * state.
 */
using FlexyRing;
using RiveraDazo.Kits;
using vusk;

namespace Games.Tests;

public class FlexyRingTests : ClientTest
{
    const E_HeadOrEnd Head = E_HeadOrEnd.Head, Tail = E_HeadOrEnd.End;

    static FlexyRingEnter game => FlexyRingEnter.Instance;

    /// <summary>
    /// The numbers count from the lowest ring. Each call searches anew and passes over inactive
    /// objects, so tests in which rings leave keep the first array to hold their numbers steady.
    /// </summary>
    static Ring[] rings => RingBehaviourLogic.Instance.GetComponentsInChildren<Ring>();

    void Open(int level)
    {
        Open("flexyring", level);
        host.Step(10);
    }

    static Vector2 OnScreen(Vector3 at) => Camera.main.WorldToScreenPoint(at);

    /// <summary>Touches a pin a little beside its middle, and waits until the band is at rest.</summary>
    void Tap(Ring ring, E_HeadOrEnd side)
    {
        Tap(OnScreen((side == Head ? ring.pedestalHead : ring.pedestalEnd).headPillar.position + new Vector3(0.06f, 0.2f, -0.05f)), after: 61);
    }

    /// <summary>Pulls a stuck end outwards, for so many frames at most.</summary>
    void Pull(Ring ring, E_HeadOrEnd side, int frames = 100)
    {
        DragBox box = ring.Box(side).GetComponent<DragBox>();
        Vector3 from = box.transform.position, way = -ring.Inwards(side);
        hand.Press(OnScreen(from), after: 1);
        // Moves 0.06 units further out each frame and stops as soon as the end is no longer
        // draggable, which is when it has snapped home. Five frames reach 0.1 + 5 * 0.06 = 0.4
        // units.
        for (int i = 1; i <= frames && box.isDrag; i++) hand.Move(OnScreen(from + way * (0.1f + i * 0.06f)), after: 1);
        hand.Lift(OnScreen(from), after: 41);
    }

    /// <summary>Moves are rings, counted from the lowest, with the end that is let go. One that is stuck there is pulled back: it has made room.</summary>
    [Theory]
    [InlineData(5, "1h 2h 1h 3h 4h 1h")]
    [InlineData(8, "1h 3h 1h 2h 4h 1h 5h")]
    [InlineData(12, "6h 5h 4h 3h 2h 1h")]
    [InlineData(19, "1h 4h 1h 2h 3h 1h 5h 6h 7h")]
    [InlineData(24, "1t 2t 5h 2t 7h 4h 2h 6h 1t 8h 3h 1h")]
    public void A_hand_that_misses_a_little_clears_the_board(int level, string moves)
    {
        Open(level);
        // Kept for the whole game, so "4h" still means the fourth ring after others have gone.
        Ring[] all = rings;
        foreach (string move in moves.Split(' '))
        {
            (Ring ring, E_HeadOrEnd side) = (all[int.Parse(move[..^1]) - 1], move[^1] == 'h' ? Head : Tail);
            // The same move has two meanings: in "1h 2h 1h" the first lets the end go and gets
            // stuck, and the later one pulls it back.
            if (ring.Box(side).GetComponent<DragBox>().isDrag) Pull(ring, side);
            else Tap(ring, side);
        }
        Assert.Equal((GAME_STATE.FINISH, 0), (game.State(), RingBehaviourLogic.RingNumber));
    }

    [Fact]
    public void A_ring_is_locked_until_all_ends_that_press_on_it_are_back()
    {
        Open(2);
        Ring low = rings[0], far = rings[1], top = rings[2];
        float rest = low.HeadPos.x;
        Color color = top.oldColor;
        Color Shown() => top.GetComponent<SkinnedMeshRenderer>().material.color;

        // Twice, as hasty fingers do.
        for (int i = 0; i < 2; i++) Tap(OnScreen(low.pedestalHead.headPillar.position));
        host.Step(60);
        float stuck = low.HeadPos.x;
        // The end has moved only a little before it was stopped; the second tap must not push it
        // further.
        Assert.InRange(stuck, 0.1f, 0.2f);
        Tap(far, Tail);
        Tap(top, Head);
        // Both low and far press on top now, so it is locked, shown in another colour, and does
        // not leave when tapped.
        Assert.True(top.isLocked && !top.isLeaving && Shown() != color);

        // Let go too early, it snaps back.
        Pull(low, Head, 5);
        // A pull that is too short brings the end back to where it was stuck, not home.
        Assert.Equal(stuck, low.HeadPos.x, 0.001f);
        Tap(OnScreen(low.dragBoxHead.position));
        Assert.False(low.isStartSpring);
        Pull(low, Head);
        Assert.Equal(rest, low.HeadPos.x);
        // One of the two ends is back, but far still presses on it.
        Assert.True(top.isLocked);
        Pull(far, Tail);
        Assert.True(!top.isLocked && Shown() == color);
        Tap(top, Head);
        Assert.True(top.isLeaving);
    }

    [Fact]
    public void A_pull_may_be_quicker_than_the_band()
    {
        Open(5);
        Ring ring = rings[3];
        DragBox box = ring.dragBoxHead.GetComponent<DragBox>();
        Tap(ring, Head);
        Vector3 from = box.transform.position, home = ring.transform.TransformPoint(ring.headPos);
        Drag(OnScreen(from), OnScreen(home), frames: 4);
        // The finger is already home and lifted, but the band is still behind; it must finish the
        // way by itself.
        Assert.True(box.isDrag);
        host.Step(30);
        Assert.Equal((false, ring.headPos), (box.isDrag, ring.HeadPos));
        Assert.DoesNotContain(rings, one => one.isLocked);
    }

    [Fact]
    public void A_board_with_ends_to_pull_back_is_not_called_lost()
    {
        Open(2);
        // Both ends of both rings are let go, which leaves stuck ends but also moves that free
        // them.
        foreach (Ring ring in rings[..2])
        {
            Tap(ring, Head);
            Tap(ring, Tail);
        }
        Transform again = FindObject<AgainButton>().transform, end = rings[0].dragBoxHead;
        (float button, float stuck) = (again.localScale.x, end.localScale.x);
        // A stuck end swells by more than a tenth to call for a pull, while the button for a new
        // start keeps its size.
        Until("the call of the stuck ends", () => end.localScale.x > stuck * 1.1f, 180);
        Assert.Equal(button, again.localScale.x);
    }

    [Fact]
    public void A_stuck_end_does_not_creep_through_what_stops_it()
    {
        Open(4);
        Ring lower = rings[0], ring = rings[1];
        Tap(ring, Tail);
        float stuck = ring.EndPos.x;
        Tap(lower, Head);
        Assert.True(ring.isLocked);
        Pull(lower, Head);
        Assert.False(ring.isLocked);
        Tap(ring, Tail);
        // The tail was stuck before and is tapped again after the lock is gone; it must stop at
        // the same place, not a little further on.
        Assert.Equal(stuck, ring.EndPos.x, 0.001f);
    }

    [Fact]
    public void A_band_that_wobbles_is_not_in_its_own_way()
    {
        Open(1);
        Ring low = rings[0];
        Tap(low, Head);
        for (int i = 0; i < 12; i++)
        {
            // Set again before each frame, so the band does not come to rest and the look is tried
            // on many shapes of its mesh.
            low.isStartSpring = true;
            host.Step();
            low.MeshCoverUpdate();
            Assert.True(low.Look(Tail, out RayHit hit, out _));
            // The look along the tail must find the next ring and not the band's own collider.
            Assert.Equal(rings[1].gameObject, hit.collider.gameObject);
        }
    }

    [Fact]
    public void A_quick_hand_has_won_with_its_last_touch_and_needs_no_more_hints()
    {
        Open(1);
        Ring[] all = rings;
        Tap(OnScreen(all[1].pedestalHead.headPillar.position));
        hand.Press(OnScreen(all[0].pedestalHead.headPillar.position), after: 1);
        // One frame after the last touch the ring is still leaving, so the state is PLAYING, yet
        // the win is already known.
        Assert.Equal((GAME_STATE.PLAYING, true), (game.State(), game.isWon));
        host.Step(60);
        Assert.Equal((GAME_STATE.FINISH, false), (game.State(), RingBehaviourLogic.Instance.ClickFinger.activeSelf));
    }

    [Fact]
    public void A_stuck_ring_goes_when_the_one_that_held_it_is_gone()
    {
        Open(5);
        Ring red = rings[0], green = rings[1], pink = rings[2], blue = rings[3];
        Tap(pink, Tail);
        Tap(blue, Head);
        Tap(red, Head);
        Pull(pink, Tail);
        Tap(green, Tail);
        // Green is gone, but pink still holds blue.
        Assert.False(blue.isLeaving);
        Tap(pink, Tail);
        // Blue leaves without a touch of its own: its head was let go earlier and only pink was in
        // the way.
        Assert.True(blue.isLeaving);
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Fact]
    public void Each_opening_writes_the_same_record()
    {
        Open(1);
        var kept = new List<string>();
        // The first function stands for saving and notes what it is given; the second answers a
        // load with 5 and 7.
        game.SetupNetAPI((key, value, reply) => { kept.Add(key + value); reply("0"); }, (_, reply) => reply("{\"gold\":5,\"score\":7}"));
        game.Reset();
        // One save only, and with fixed values: the loaded 5 and 7 do not find their way into it.
        Assert.Equal(["25{\"gold\":888,\"score\":999}"], kept);
    }
}
