/*
 * Taps beside the rock and then on it in level 3 of the running game, and reads the particle count
 * of its chips after each tap.
 */
using CastleRaid;

namespace Games.Tests;

/// <summary>A rock says that it cannot be dug.</summary>
public class CastleRaidRockTests : ClientTest
{
    [Fact]
    public void Chips_fly_where_the_finger_digs_at_a_rock_and_nowhere_else()
    {
        Open("castleraid", 3);
        host.Step(30);
        DrawThenArmyPlant rock = FindObjects<DrawThenArmyPlant>().Single(plant => plant.knock != null);
        Vector2 Seen(Vector3 place) => FindObject<GrassGameController>().GetComponentInChildren<Camera>().WorldToScreenPoint(place);
        // The miss comes first, since chips from a hit could still be in the count.
        Tap(Seen(rock.spriteRender.bounds.center + new Vector3(250, 0, 0)), held: 3);
        Assert.Equal(0, rock.chips.particleCount);
        Tap(Seen(rock.spriteRender.bounds.center), held: 3);
        Assert.NotEqual(0, rock.chips.particleCount);
    }
}
