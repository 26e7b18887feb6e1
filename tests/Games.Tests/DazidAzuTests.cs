/*
 * Plays the race in which a slider sets the runner's size, to show that a slightly late hand wins
 * and that a fixed size, blind swinging or dawdling does not. SizeSlider turns frames into
 * touches, which Play or the local Run hand to the game. Other tests open a level and drive its
 * managers directly to check the guide, the speed and the sound. The rival test can also record:
 * an emptied rival file is filled from a won run, and the test then fails on purpose until the
 * content is packed again.
 */
using System.IO;
using System.Text.Json;
using DazidAzu;
using Packer;
using Xunit;

namespace Games.Tests;

public class DazidAzuTests : ClientTest
{
    const string Name = "dazidazu";

    /// <summary>
    /// The lane that is not driven by the computer. Without one, Find yields null and this throws,
    /// so a level has to be open.
    /// </summary>
    static PlayerController Runner() => Array.Find(FindObjects<DazidAzuMgr>(), lane => !lane.IsAi).Player;

    [Theory, MemberData(nameof(Levels), 20)]
    public void A_hand_that_is_a_little_late_wins(int level)
    {
        var player = new SizeSlider();
        bool? won = Play(Name, level, player.Touch, level == 1 ? "dazidazu-win" : null);
        Assert.True(won, $"{won}: {GameEnter.Instance.reason} after {GameEnter.Instance.seconds} s, at {Runner().transform.position}");
    }

    /// <summary>Before water and a fan.</summary>
    [Theory, InlineData(2), InlineData(3)]
    public void A_guide_holds_the_slider_until_a_touch_or_a_new_race(int level)
    {
        Open(Name, level);
        var player = new SizeSlider();
        int frame = 0;
        // Plays on until the condition holds. It is checked before the touch, so the finger stays
        // where it was when the state is reached. The frame number runs on from one call to the
        // next.
        void Run(string what, Func<bool> until) => Until(what, () =>
        {
            if (until()) return true;
            hand.Touch(player.Touch(++frame));
            return false;
        }, frames: 600);
        LevelMgr race = LevelMgr.Instance;
        var slider = FindObject<Joystick>();
        Run("the guide", () => race.GetGameState() == GameState.Pause);
        Assert.Equal((false, false), (slider.JoystickSlider.interactable, Runner().GetIsWater()));
        // The finger has stayed where it was all the time.
        Until("the race goes on", () => race.GetGameState() == GameState.Running, frames: 200);
        Assert.True(slider.JoystickSlider.interactable);

        GameEnter.Instance.Reset();
        Run("the guide once more", () => race.GetGameState() == GameState.Pause);
        hand.Touch(null);
        host.Step(300);
        // With the finger lifted, the guide does not end by itself: 300 frames later it still
        // waits and shows the finger.
        Assert.Equal((GameState.Default, true), (race.GetGameState(), slider.ImgFinger.gameObject.activeSelf));
        // Touches the slider exactly at its present value, so nothing moves and the touch alone
        // has to count.
        hand.Touch(SizeSlider.At(slider.JoystickSlider.value));
        Until("the race after a touch that moves nothing", () => race.GetGameState() == GameState.Running, frames: 3);

        GameEnter.Instance.Reset();
        Run("the guide again", () => race.GetGameState() == GameState.Pause);
        GameEnter.Instance.Reset();
        // A reset in the middle of the guide must undo it: the slider works again and the tip is
        // gone. The 300 frames after it show that no leftover of the guide starts the race.
        Assert.Equal((GameState.Default, true, false), (race.GetGameState(), slider.JoystickSlider.interactable, slider.Tips1.gameObject.activeSelf));
        host.Step(300);
        Assert.Equal(GameState.Default, race.GetGameState());
        Run("the race", () => race.GetGameState() == GameState.Running);
    }

    /// <summary>
    /// The speed falls evenly with the size, 20 - 18 * size, so one half gives 11.
    /// </summary>
    [Theory, InlineData(0, 20), InlineData(0.5f, 11), InlineData(1, 2)]
    public void The_small_are_fast_and_stand_on_the_ground(float size, float speed)
    {
        Open(Name, 9);
        LevelMgr.Instance.StartGame();
        DazidAzuMgr lane = FindObject<DazidAzuMgr>();
        lane.JoystickValueSmoothChange(size);
        lane.JoystickValueChange(size);
        host.Step(10);
        PlayerController runner = lane.GetPlayer();
        float from = runner.transform.position.z;
        host.Step(30);
        // 30 frames are half a second, and the runner heads towards smaller z, hence the start
        // less the present position.
        Assert.Equal(speed / 2, from - runner.transform.position.z, 0.1f);
        // The scale goes from 0.1 at size 0 to 5 at size 1.
        Assert.Equal(0.1f + 4.9f * size, runner.transform.localScale.x, 0.01f);
        Assert.InRange(runner.Velocity.y, -0.2f, 0);
        Assert.InRange(runner.PlayerBody.transform.position.y - LevelMgr.Instance.ObjScene.transform.position.y, -0.02f, 0.05f);
    }

    [Fact]
    public void Who_loses_in_the_water_splashes_no_more()
    {
        Open(Name, 2);
        LevelMgr.Instance.StartGame();
        AudiosMgr.Instance.PlayAudio(AudioType.Water, 1);
        LevelMgr.Instance.Failed(isMe: true);
        host.Step();
        Assert.False(AudiosMgr.Instance.Audios[(int)AudioType.Water].isPlaying);
    }

    /// <summary>Time is up, or the sea has him.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(7), InlineData(12), InlineData(14), InlineData(20)]
    public void Neither_one_size_nor_swinging_to_and_fro_wins(int level)
    {
        // The slider is first touched at 0.4, which is none of these sizes, so each run really
        // moves it. Here a run that is still undecided after 50 seconds passes too; the swinging
        // below has to lose.
        foreach (float size in new[] { 0, 0.25f, 0.5f, 0.65f, 1 })
            Assert.NotEqual(true, Play(Name, level, frame => frame < 10 ? null : SizeSlider.At(frame < 16 ? 0.4f : size), seconds: 50));
        // One swing from small to large and back takes the given number of frames: with 240 the
        // size is 0 at frame 0, 1 at frame 120 and 0 again at 240.
        foreach (int frames in new[] { 60, 90, 150, 240 })
            Assert.False(Play(Name, level, frame => frame < 10 ? null : SizeSlider.At(0.5f - 0.5f * MathF.Cos(frame * MathF.Tau / frames)), level == 1 && frames == 240 ? "dazidazu-loss" : null, seconds: 50), $"every {frames} frames");
    }

    /// <summary>
    /// Rivals run as a hand made of code once ran. Where the course has changed, write {"Times":[],"SliderValues":[]} into the
    /// rival's file: the next test records him anew.
    /// </summary>
    /// <param name="free">How large he strolls.</param>
    /// <param name="giant">Frames that he shows off at first: a start for the player.</param>
    [Theory, InlineData(4, 0.44f, 140), InlineData(8, 0.28f, 180), InlineData(12, 0.28f, 180), InlineData(16, 0.28f, 160), InlineData(20, 0.28f, 160)]
    public void Whoever_dawdles_loses_to_the_rival(int level, float free, int giant)
    {
        string file = Path.Combine(ProjectContent.Folder, "riveradazo", Name, "rivals", level + ".json");
        if (JsonSerializer.Deserialize<AiData>(File.ReadAllText(file)).Times.Count == 0)
        {
            File.WriteAllText(file, JsonSerializer.Serialize(Record(level, free, giant)));
            // The game reads the packed content, which does not hold the new recording yet, so
            // going on would test against the old rival.
            Assert.Fail("Level " + level + " has a new rival: pack the content and try again");
        }
        // Shows off for 420 frames, far longer than the 140 to 180 of the recorded rivals.
        var player = new SizeSlider(giant: 420);
        Assert.False(Play(Name, level, player.Touch));
        // He must lose to the rival, not to the clock or the water.
        Assert.Equal(GameEnter.Instance.beaten, GameEnter.Instance.reason);
    }

    AiData Record(int level, float free, int giant)
    {
        var data = new AiData();
        var player = new SizeSlider(late: 14, free, giant);
        DateTime start = default;
        // Only a won run may become a rival.
        Assert.True(Play(Name, level, frame =>
        {
            if (LevelMgr.Instance.GetGameState() == GameState.Running)
            {
                // The clock starts in the first running frame, so the recorded times begin at 0
                // whatever the loading took.
                if (start == default) start = Clock.utcNow;
                // Turns the scale 0.1 + 4.9 * size back into the size: 2.55 gives 0.5.
                float size = MathF.Round((Runner().transform.localScale.x - 0.1f) / 4.9f, 3);
                // Keeps the first size and then only changes of more than 0.008 against the last
                // one kept: after 0.5, 0.505 is skipped and 0.509 is written. Slow changes add up
                // and are not lost. Times are milliseconds.
                if (data.Times.Count == 0 || MathF.Abs(data.SliderValues[^1] - size) > 0.008f) data.AddStep(Math.Round((Clock.utcNow - start).TotalMilliseconds), size);
            }
            return player.Touch(frame);
        }));
        return data;
    }
}
