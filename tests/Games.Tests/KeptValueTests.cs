/*
 * Puts a damaged value into the preferences, opens the game that keeps it and checks that play
 * begins all the same. The value must be there before Open, or the game would start without
 * meeting it.
 */
using vusk;

namespace Games.Tests;

/// <summary>One damaged letter in what a game keeps must not lock it for good.</summary>
public class KeptValueTests : ClientTest
{
    [Theory]
    [InlineData("daroravuve", "xmmwvcmsujsndrSettingData", "{\"x")]
    [InlineData("runandshoot", "Key_RunAndShooting_CurTaskData", "3:5%3,0;")]
    [InlineData("runandshoot", "Key_Skin_GunMode_Status", "x:1,%;2,1;")]
    [InlineData("runandshoot", "Key_CurDamageLevel", "%")]
    [InlineData("stackladder", "StackLadderEnterNUMBER_KEY3_Coin", "14x")]
    public void A_game_begins_on_a_damaged_one(string game, string key, string value)
    {
        Preferences.SetText(key, value);
        Open(game);
        host.Step(60);
        Assert.Equal(GAME_STATE.PLAYING, state);
        Leave();
    }
}
