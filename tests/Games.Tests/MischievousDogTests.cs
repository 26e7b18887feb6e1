/*
 * Plays levels of the slingshot game by a simulated hand that presses, drags and lifts at screen
 * points worked out from world positions. A test opens a level with Open, which returns once a
 * bird can be taken, throws it with Shoot, mostly towards a point from Pull, and then waits frame
 * by frame with Until for what must follow. The helpers read the one Level.Instance, so a level
 * has to be open before they are called. Shoot holds assertions of its own, so a bird that cannot
 * be taken or dragged fails there and not later in the flight.
 */
using MischievousDog;
using RiveraDazo.Kits;
using Level = MischievousDog.MischievousDogBehaviour;

namespace Games.Tests;

/// <summary>Birds shot at the dogs by a slingshot.</summary>
public class MischievousDogTests : ClientTest
{
    Level level => Level.Instance;

    void Open(int number)
    {
        Open("mischievousdog", number);
        // The condition is asked from the first frame on, when there may be no bird yet, so null
        // is ruled out before CanMove is read.
        Until("a bird that may be taken", () => level.currentBird != null && level.currentBird.CanMove, 900);
        host.Step(30);
    }

    /// <summary>
    /// The answer holds only for where the camera stands at this moment: once it has moved, the
    /// point must be worked out anew.
    /// </summary>
    static Vector2 OnScreen(Vector3 at) => Level.Instance.m_camera.WorldToScreenPoint(at);

    /// <summary>
    /// Takes the current bird, drags it to a world point and lets go, and returns that same bird
    /// once it flies, whatever the level makes current afterwards.
    /// </summary>
    Bird Shoot(Vector3 from)
    {
        Bird bird = level.currentBird;
        // The camera moves back first.
        hand.Press(OnScreen(bird.transform.position), after: 35);
        Assert.True(bird.IsClick);
        // Worked out only after the 35 frames of the press, since the camera has moved meanwhile.
        hand.Move(OnScreen(from), after: 2);
        // A point that the bird cannot be pulled to fails here, before the shot.
        Assert.InRange((bird.transform.position - from).magnitude, 0, 0.05f);
        hand.Lift(OnScreen(from));
        Until("the flight", () => bird.isFly, 20);
        return bird;
    }

    /// <summary>By a hand that misses a little.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(14)]
    [InlineData(22)]
    public void The_pull_that_the_ghost_shows_wins(int number)
    {
        Open(number);
        // The miss is 0.02 to the right and 0.02 down, some 0.028 units from the point shown.
        Shoot(level.tipPos[0] + new Vector3(0.02f, -0.02f, 0));
        Until("the win", () => MischievousDogEnter.Instance.State() == vusk.GAME_STATE.FINISH, 900);
        // One shot must do: one reached out of a goal of one, in one move.
        Assert.Equal((1, 1, 1), (MischievousDogEnter.Instance.reached, MischievousDogEnter.Instance.goal, MischievousDogEnter.Instance.moves));
    }

    /// <summary>
    /// The point to drag to for a shot at this angle, on the far side of the sling. Pull(30, 2)
    /// lies 1.73 to the left of the sling and 1 below it, so the bird goes up to the right; a
    /// negative angle pulls upwards.
    /// </summary>
    static Vector3 Pull(float degrees, float length)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return Level.Instance.stick.connectPos.position - new Vector3(cos, sin, 0) * length;
    }

    /// <summary>One angle for each dog, and a second try for whoever is still there.</summary>
    [Theory]
    [InlineData(17, 30, -2, 30)]
    [InlineData(20, 2, -2)]
    [InlineData(26, -8, 10, 30)]
    [InlineData(27, 60, 4)]
    public void A_level_with_several_dogs_forgives_a_miss(int number, params int[] angles)
    {
        Open(number);
        // A copy in the order of the start, since level.dogs shrinks while angles[i] goes on
        // belonging to the i-th dog.
        Dog[] dogs = [.. level.dogs];
        for (int shot = 0; level.dogs.Count > 0; shot++)
        {
            // After the last dog no other bird need come, so an empty list ends the wait too.
            Until("the next bird", () => level.dogs.Count == 0 || (level.currentBird.CanMove && level.m_camera.transform.position.x < 0.02f), 1500);
            host.Step(20);
            // The last dog may go during the 20 frames above, and then no shot is due.
            if (level.dogs.Count == 0) break;
            Assert.True(level.bulletCount > 0, "dogs left: " + level.dogs.Count);
            // The first dog still there picks the angle, and the shots go by turns 1.5 degrees
            // above and below it. On level 20 the first goes at 3.5 degrees; if that dog stays,
            // the second goes at 0.5, otherwise at -3.5 for the other dog.
            Shoot(Pull(angles[Array.FindIndex(dogs, level.dogs.Contains)] + (shot % 2 == 0 ? 1.5f : -1.5f), level.currentBird.MaxDist));
        }
        Until("the win", () => MischievousDogEnter.Instance.State() == vusk.GAME_STATE.FINISH, 900);
    }

    [Fact]
    public void A_bird_flies_as_fast_as_it_was_pulled_far()
    {
        float Speed(float length)
        {
            Open(1);
            // Read as soon as the flight is seen, and before Leave closes the level.
            float speed = Shoot(Pull(20, length)).rg.velocity.magnitude;
            Leave();
            host.Step(2);
            return speed;
        }
        float whole = Speed(2.3f), half = Speed(1.15f);
        // The pulls are as 2 to 1, so the speeds must be too, give or take 0.3.
        Assert.InRange(whole / half, 1.7f, 2.3f);
    }

    [Fact]
    public void A_tap_beside_the_bird_and_a_window_that_is_left_throw_nothing()
    {
        Open(1);
        Bird bird = level.currentBird;
        Vector3 beside = bird.transform.position + new Vector3(-0.6f, 0.2f, 0);
        hand.Press(OnScreen(beside), after: 5);
        hand.Lift(after: 30);
        hand.Press(OnScreen(bird.transform.position), after: 35);
        hand.Move(OnScreen(Pull(20, 2)), after: 2);
        // The finger is never lifted here: losing the window has to end the pull by itself.
        Input.Inject(new InputEvent(InputEvent.Kind.FocusLost));
        host.Step(60);
        // Rounding to 0 lets the bird rest up to half a unit from the sling.
        Assert.Equal((false, true, 0f), (bird.isFly, bird.CanMove, MathF.Round(Vector3.Distance(bird.transform.position, level.stick.connectPos.position))));
        Shoot(Pull(20, 2));
    }

    /// <summary>The loss comes seconds later.</summary>
    [Fact]
    public void After_the_last_miss_the_way_out_pulses_at_once()
    {
        Open(1);
        // Makes the coming miss the last one.
        level.bulletCount = 1;
        Shoot(Pull(85, 0.8f));
        Transform again = FindObject<AgainButton>().transform;
        Until("the reminder", () => again.localScale.x > 1.1f, 240);
        // The button must swell while the game still counts as being played, ahead of the loss.
        Assert.Equal(vusk.GAME_STATE.PLAYING, MischievousDogEnter.Instance.State());
        Until("the loss", () => MischievousDogEnter.Instance.State() == vusk.GAME_STATE.FINISH, 900);
    }

    [Fact]
    public void The_first_bomb_lies_there_until_it_is_tapped_and_the_next_bird_comes_then()
    {
        Open(33);
        // It drops behind the slingshot.
        Bird bomb = Shoot(level.stick.connectPos.position + new Vector3(0.55f, 0, 0));
        // A bomb that goes off by itself ends the wait as well, and the next assertion then fails.
        Until("the hint to tap", () => level.isUsingClickTip || bomb == null, 900);
        Assert.True(bomb != null && level.currentBird == bomb);
        // Anywhere.
        hand.Press(OnScreen(Vector3.zero), after: 2);
        Assert.True(bomb == null && !level.isUsingClickTip && level.currentBird.CanMove);
        Assert.Equal(4, level.bulletCount);
    }

    /// <summary>The camera follows the slider, and comes back once it is let go.</summary>
    [Fact]
    public void The_slider_looks_along_a_wide_level()
    {
        Open(5);
        Vector2 handle = MainPanel.Instance.uiCam.WorldToScreenPoint(MainPanel.Instance.slider.handle.position);
        hand.Press(handle, after: 2);
        // Far more than the slider is long, so the camera must stop at its limit.
        hand.Move(handle + Vector2.right * 2000, after: 2);
        Assert.Equal(level.camLimitX, level.m_camera.transform.position.x, 0.01f);
        hand.Lift(handle + Vector2.right * 2000, after: 10);
        // It stays for as long as somebody looks.
        Vector2 end = MainPanel.Instance.uiCam.WorldToScreenPoint(MainPanel.Instance.slider.handle.position);
        hand.Press(end, after: 2);
        // Held for 120 frames nearly in place: the way back must not begin under the finger.
        hand.Move(end + Vector2.left * 10, after: 120);
        Assert.InRange(level.m_camera.transform.position.x, level.camLimitX * 0.9f, level.camLimitX);
        hand.Lift(end);
        Until("the slingshot", () => level.m_camera.transform.position.x < 0.01f, 150);
    }
}
