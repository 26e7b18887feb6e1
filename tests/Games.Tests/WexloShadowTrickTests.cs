/*
 * Turns shadow-casting things with a finger and checks when the game takes them as solved. Turn
 * steers as a player would, by reading the angles after each frame, while IsSolved sets the angles
 * directly and gives one tiny touch to have them judged. Both return isEnd of the thing in the
 * open level, so a level must have been opened and not yet left.
 */
using vusk;
using WexloShadowTrick;

namespace Games.Tests;

/// <summary>Things in the lamplight, turned by a finger in the whole client.</summary>
public class WexloShadowTrickTests : ClientTest
{
    const int LastLevel = 24;

    static WexloShadowTrickEnter game => WexloShadowTrickEnter.Instance;
    static PropController thing => game.levelEnter.levelNode.GetComponent<PropController>();
    /// <summary>
    /// Angles run from 0 to 360, so a little below zero reads as 358 or the like.
    /// </summary>
    static Vector3 angles => thing.blackNode.localEulerAngles;
    static bool isOver => game.State() == GAME_STATE.FINISH;

    void Open(int level, int frames = 45)
    {
        Open("wexloshadowtrick", level);
        host.Step(frames);
    }

    void Tap(Component button) => Tap(GameManager.Instance.uiCamera.WorldToScreenPoint(button.transform.position));

    /// <summary>Sideways first, then up or down, as long as it is not solved: up to 20 pixels a frame, never straight.</summary>
    bool Turn(Random random)
    {
        var finger = new Vector2(600, 700);
        hand.Press(finger, after: 1);
        for (int frames = 0; frames < 400 && !thing.isEnd; frames++)
        {
            // Folds the angle to -180 to 180 and steers for 2.5 degrees instead of 0, at 3 pixels
            // a degree. 5 gives 7.5 pixels; 350 counts as -10, gives -37.5 and is cut to -20.
            float Pixels(float angle) => Math.Clamp(((angle + 180) % 360 - 180 - 2.5f) * 3, -20, 20);
            // More than 4 pixels means over 1.3 degrees from the aim sideways; only when that is
            // done does the finger go up or down.
            Vector2 way = Math.Abs(Pixels(angles.y)) > 4 ? new(Pixels(angles.y), random.Next(-3, 4)) : new(random.Next(-3, 4), -Pixels(angles.x));
            hand.Move(finger += way, after: 1);
        }
        hand.Lift(finger, after: 1);
        return thing.isEnd;
    }

    [Fact]
    public void A_shaky_hand_wins_every_level()
    {
        var random = new Random(1);
        for (int level = 1; level <= LastLevel; level++)
        {
            Open(level);
            if (level == 2)
            {
                // Level 2 cannot be solved by turning alone; it must be flipped first, and the
                // flip needs its frames before the next touch.
                Assert.False(Turn(random));
                Tap(UIManager.Instance.flipBtn);
                host.Step(65);
            }
            // Guards against a level that is solved before it is touched.
            Assert.False(thing.isEnd);
            Assert.True(Turn(random), "level " + level + " is left at " + angles);
            host.Step(330);
            Assert.True(isOver);
            Assert.Equal("0°", thing.angleText.text);
            // Turn stops a few degrees off, so the game itself must have brought the thing exactly
            // home.
            Assert.True(Rotation.Angle(thing.blackNode.rotation, Rotation.identity) < 0.1f);
            Leave();
        }
    }

    /// <summary>Touches the thing once, turned like this.</summary>
    bool IsSolved(Vector3 degrees, float touchX = 600)
    {
        // Both nodes get the same angles, and a move of one pixel makes the game judge them while
        // hardly changing them.
        thing.whiteNode.localEulerAngles = thing.blackNode.localEulerAngles = degrees;
        hand.Press(new Vector2(touchX, 700), after: 1);
        hand.Move(new Vector2(touchX, 701), after: 1);
        hand.Lift(new Vector2(touchX, 701), after: 1);
        return thing.isEnd;
    }

    [Fact]
    public void The_answer_is_met_from_above_and_not_by_rolling()
    {
        Open(4);
        // 358 is 2 degrees below zero and is refused, though 3 above is accepted further down.
        Assert.False(IsSolved(new Vector3(358, 2, 40)));
        Assert.False(IsSolved(new Vector3(3, 5.5f, 40)));
        // The same angles win with the touch at 600. At 200 the finger rolls the thing instead,
        // here from 40 to 40.4.
        Assert.False(IsSolved(new Vector3(3, 2, 40), touchX: 200));
        Assert.Equal(40.4f, angles.z, 0.1f);
        // 0.2 degrees are left and it is not solved, so the text rounds up to 1 rather than claim
        // 0.
        thing.blackNode.localEulerAngles = new Vector3(0.2f, 0, 40);
        host.Step();
        Assert.Equal("1°", thing.angleText.text);
        Assert.True(IsSolved(new Vector3(3, 2, 40)));
        Assert.Equal("0°", thing.angleText.text);
    }

    [Fact]
    public void No_guide_stays_for_what_is_done()
    {
        Open(2, frames: 1);
        LevelEnter room = game.levelEnter;
        Tap(UIManager.Instance.flipBtn);
        host.Step(90);
        Assert.Equal((false, true), (room.hand2.gameObject.activeSelf, room.hand.gameObject.activeSelf));
        // The advice would come while the win is celebrated.
        host.Step(230);
        Assert.True(IsSolved(new Vector3(1, 1, 0)));
        host.Step(70);
        Assert.Equal((false, false), (isOver, room.tipText2.gameObject.activeSelf));
    }

    [Theory]
    [InlineData(16, 15)]
    [InlineData(17, 30)]
    public void The_answer_can_be_seen_after_a_while_until_it_is_found(int level, int seconds)
    {
        Open(level);
        UIManager screen = UIManager.Instance;
        // Open has already run 45 frames, so for 15 seconds this makes 795 + 45 = 840 frames, or
        // 14 seconds: one is left.
        host.Step((seconds - 1) * 60 - 45);
        Tap(screen.tipButton);
        Assert.False(screen.tip.gameObject.activeSelf);
        Assert.Equal("1s", screen.timeText.text);
        host.Step(65);
        Tap(screen.tipButton);
        Assert.True(screen.tip.gameObject.activeSelf);
        Assert.Equal(screen.sprites[level - 1], screen.childImg.sprite);
        Tap(screen.tip);
        Assert.False(screen.tip.gameObject.activeSelf);
        Assert.True(IsSolved(new Vector3(1, 1, 0)));
        Tap(screen.tipButton);
        Assert.False(screen.tip.gameObject.activeSelf);
    }

    [Fact]
    public void Each_room_has_two_levels_and_the_host_gets_its_music_back()
    {
        Open(5);
        LevelEnter room = game.levelEnter;
        // Two levels share a room, so level 5 is in the third, index 2.
        Assert.Equal([2], Enumerable.Range(0, room.backGrounds.Length).Where(i => room.backGrounds[i].activeSelf));
        Assert.Equal(room.shadowTextures[2], room.mat.GetTexture("_MainTex"));
        Assert.Equal(0, Ostrel.Script.MusicController.AS.volume);

        game.Reset();
        Assert.Equal(GAME_STATE.PLAYING, game.State());
        // A destroyed object equals null, which shows that the old room is gone and another stands
        // in its place.
        Assert.True(room == null && game.levelEnter != null);
        game.Close();
        Assert.Equal(1, Ostrel.Script.MusicController.AS.volume);
    }
}
