/*
 * Plays the dog search by touch, as a player would, and checks that finding the right dog each
 * time wins without losing a heart. The test looks for a DogCorrect every 20 frames; Tap drags the
 * view until the dog is in reach, and Touch then presses and releases on it. Frames must pass
 * between these inputs, so that the game sees each one.
 */
using System.Reflection;
using ThePuppyDeteclive;
using vusk;
using Entry = ThePuppyDeteclive.ThePuppyDetecliveEnter;

namespace Games.Tests;

public class PuppyTests : ClientTest
{
    static GAME_STATE state => Entry.Instance.State();
    static Camera view => CamerasManager.Instance.MianCamera();

    void Open(int level)
    {
        scripts.Run("require('hub').play('thepuppydeteclive', " + level + ")");
        Until("the park", () => state == GAME_STATE.PLAYING);
    }

    void Touch(Vector2 point)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, point));
        host.Step(3);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, point));
        host.Step(2);
    }

    /// <summary>Taps a dog, never quite in its middle; one far away is pulled into sight first.</summary>
    void Tap(Component dog, Random random)
    {
        // Pulls until the dog is at least one unit inside the limit, but four times at most, so
        // that one that cannot be reached does not hang the test.
        for (int pulls = 0; MathF.Abs(dog.transform.position.x) > CamerasManager.Instance.GetWorldWidth() - 1 && pulls < 4; pulls++)
        {
            // The finger goes against the dog's side: for a dog on the right it moves 400 pixels
            // to the left, in eight steps of 50.
            float way = dog.transform.position.x > 0 ? -400 : 400;
            var from = new Vector2(540, 700);
            Input.Inject(new InputEvent(InputEvent.Kind.Press, from));
            host.Step();
            for (int i = 1; i <= 8; i++)
            {
                Input.Inject(new InputEvent(InputEvent.Kind.Move, from + new Vector2(way * i / 8, 0)));
                host.Step();
            }
            Input.Inject(new InputEvent(InputEvent.Kind.Release, from + new Vector2(way, 0)));
            host.Step(2);
        }
        // Up to half a unit beside the middle on each axis, worked out after the pulls, when the
        // dog may stand elsewhere on the screen.
        Touch(view.WorldToScreenPoint(dog.transform.position + new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, 0)));
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(8), InlineData(15), InlineData(19), InlineData(20)]
    public void Who_finds_the_right_dog_each_time_wins(int level)
    {
        Open(level);
        var random = new Random(level);
        // 3600 less 20 a round gives at most 180 looks; the frames spent on tapping are not
        // counted.
        for (int frames = 60 * 60; frames > 0 && state == GAME_STATE.PLAYING; frames -= 20)
        {
            host.Step(20);
            // Between two searches there may be no right dog, and the round then only waits.
            if (FindObjects<DogCorrect>().FirstOrDefault().Exists(out DogCorrect dog)) Tap(dog, random);
        }
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal(GameCurrentState.HaveWon, GamePlayParams.GameCurrentState);
        // Full hearts show that no tap was taken for a wrong one.
        Assert.Equal(GamePlayParams.MAXHEART, GamePlayParams.Heart.Value);
    }
}
