using System.Globalization;
using System.IO;
using CastleRaid;
using Packer;
using vusk;

namespace Games.Tests;

public class CastleRaidTests : ClientTest
{
    static readonly string[] maps = File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/castleraid/levels.map")).ReplaceLineEndings("\n").Split("\n\n");

    public static TheoryData<int> levels => [.. Enumerable.Range(1, maps.Length)];

    static GrassGameController controller => DrawThenArmyMain.instance.gameController;
    static GAME_STATE state => CastleRaidEnter.Instance.State();

    void Open(int level)
    {
        scripts.Run("require('hub').play('castleraid', " + level + ")");
        Until("level " + level, () => state == GAME_STATE.PLAYING, frameSeconds: 0);
        host.Step(10);
    }

    void Touch(InputEvent.Kind kind, Vector2 place)
    {
        Input.Inject(new InputEvent(kind, controller.MainCamera.WorldToScreenPoint(place)));
        host.Step();
    }

    /// <summary>A finger that goes from corner to corner, never faster than a hand, and waits until it is in sight.</summary>
    void Dig(IReadOnlyList<Vector2> corners)
    {
        const float speed = 14;
        Vector2 at = corners[0];
        Touch(InputEvent.Kind.Press, at);
        int frames = 0;
        foreach (Vector2 corner in corners)
            while (at != corner && frames++ < 1500)
            {
                if (controller.MainCamera.WorldToScreenPoint(at).y < Screen.height * 0.85f) at = Vector2.MoveTowards(at, corner, speed);
                Touch(InputEvent.Kind.Move, at);
            }
        Input.Inject(new InputEvent(InputEvent.Kind.Release, Vector2.zero));
        host.Step();
    }

    [Theory]
    [MemberData(nameof(levels))]
    public void A_hand_that_misses_a_little_wins_every_level(int level)
    {
        Open(level);
        var chance = new Random(level);
        foreach (string line in maps[level - 1].Split('\n').Where(l => l.StartsWith("dig ", StringComparison.Ordinal)))
        {
            float[] numbers = [.. line[4..].Split(' ').Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
            Dig([.. Enumerable.Range(0, numbers.Length / 2).Select(i => new Vector2(numbers[2 * i] + chance.Next(-15, 16), numbers[2 * i + 1] + chance.Next(-15, 16)))]);
        }
        for (int i = 0; i < 40 && state == GAME_STATE.PLAYING; i++) host.StepSeconds(1);
        Assert.True(controller.IsGameOver && controller.foesLeft == 0, $"level {level}: {controller.GetAllSodier().Count} soldiers and {controller.foesLeft} of {controller.foes} foes are left");
    }
}
