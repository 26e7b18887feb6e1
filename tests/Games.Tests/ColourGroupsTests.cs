/*
 * Opens a level of the animal board through the hub's script, waits until it takes taps, and taps
 * the first animal of the first group by injected input. Level and board are read through
 * singletons, so Open has to come before anything that uses them.
 */
using vusk;
using ZAZIzeves.Scripts;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;
using GameState = ZAZIzeves.Scripts.GameState;
using Matches = ZAZIzeves.Scripts.Matches;

namespace Games.Tests;

/// <summary>The board of animals in the whole client, tapped by a finger.</summary>
public class ColourGroupsTests : ClientTest
{
    static LevelManager manager => LevelManager.Instance;
    static Field board => Field.Instance;

    void Open(int level)
    {
        scripts.Run("require('hub').play('pimzozazizeve', " + level + ")");
        Until("the level", () => PimzoZazIzeveEnter.PimzoZazIzeveEnter.Instance.State() == GAME_STATE.PLAYING);
        // The game can report PLAYING while its level manager is still missing or in another
        // state, so up to 600 more frames may pass.
        for (int frames = 600; manager == null || manager.GameState is not (GameState.Playing or GameState.Tutorial); frames--)
        {
            Assert.True(frames > 0, "Nobody can tap: " + (manager == null ? "no level" : manager.GameState));
            host.Step();
        }
    }

    void Tap(Item item)
    {
        Vector2 at = Camera.main.WorldToScreenPoint(item.transform.position);
        Input.Inject(new InputEvent(InputEvent.Kind.Press, at));
        host.Step(2);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, at));
        host.Step(2);
    }

    [Fact]
    public void A_group_goes()
    {
        Open(1);
        Matches group = manager.matches[0];
        // Read before the tap, which may take the animal off the board; both values serve only the
        // failure message.
        Vector2 at = Camera.main.WorldToScreenPoint(group.items[0].transform.position);
        var found = Physics2D.At(group.items[0].transform.position);
        Tap(group.items[0]);
        Assert.True(manager.moves.value == 11, at + " " + found + " " + manager.GameState + " " + string.Join("\n", errors));
    }
}
