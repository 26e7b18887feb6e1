using System.IO;
using System.Linq;
using DriftPark;
using Packer.Kit;
using vusk;

namespace Games.Tests;

/// <summary>Cars that drift into their spaces, sent by a finger in the whole client.</summary>
public class DriftParkTests : ClientTest
{
    static DriftParkEnter game => DriftParkEnter.Instance;
    static DriftParkControllerCar controller => DriftParkControllerCar.Ins;
    static bool isOver => DriftParkGameManager.Ins.IsGameEnd;

    void Open(int level)
    {
        scripts.Run("require('hub').play('driftpark', " + level + ")");
        Until("the cars", () => game.State() == GAME_STATE.PLAYING && game.levelId == level);
        host.Step(40);
    }

    void Send(InputEvent.Kind kind, Vector2 at)
    {
        Input.Inject(new InputEvent(kind, at));
        host.Step();
    }

    /// <summary>Bends the way this far to the side and lets go.</summary>
    void Launch(float aim)
    {
        var finger = new Vector2(540, 260);
        Send(InputEvent.Kind.Press, finger);
        Vector3 middle = controller.TheCamera.ScreenPointToRay(finger).direction;
        // As wide as the ground shows it under the finger.
        float depth = controller.TheCamera.transform.position.y / -middle.y;
        Vector3 there = controller.TheCamera.transform.position + middle * depth + Vector3.right * aim;
        Send(InputEvent.Kind.Move, controller.TheCamera.WorldToScreenPoint(there));
        host.Step(3);
        Send(InputEvent.Kind.Release, Input.mousePosition);
    }

    /// <summary>Parks the cars as the map says, a little beside. Where something drives, it may come in the way.</summary>
    bool Park(float[] aims, Random random, int patience)
    {
        foreach (float aim in aims)
        {
            for (int i = 0; i < 300 && controller.EccState != EControllerCarState.Prepare; i++) host.Step();
            host.Step(10 + random.Next(patience));
            Launch(aim + (random.NextSingle() - 0.5f) * 0.3f);
            for (int i = 0; i < 400 && controller.EccState == EControllerCarState.Change && !isOver; i++) host.Step();
            if (isOver) break;
        }
        return DriftParkGameManager.Ins.GetCarsCount == 0;
    }

    [Fact]
    public void Explore()
    {
        string[][] maps = File.ReadAllText("/work/wt-drift/content/riveradazo/driftpark/levels.map").Split("\n\n").Select(l => l.Trim('\n').Split('\n')).ToArray();
        var log = new System.Text.StringBuilder();
        string[] range = (Environment.GetEnvironmentVariable("DRIFT") ?? "1-64").Split('-');
        for (int level = int.Parse(range[0]); level <= int.Parse(range[1]); level++)
        {
            int won = 0;
            string left = "";
            Open(level);
            for (int i = 0; i < 8; i++)
            {
                if (Park(DriftParkLevels.Aims(maps[level - 1]), new Random(i), 90)) won++;
                left += " " + DriftParkGameManager.Ins.GetCarsCount + string.Concat(DriftParkGameManager.Ins.Cars.Where(c => c.IsCollision).Select(c => "x" + c.transform.position.x.ToString("0") + "/" + c.transform.position.z.ToString("0")));
                host.Step(5);
                scripts.Run("Native.Ostrel.Script.MiniGames.Reset(require('games').current)");
                Until("again", () => game.State() == GAME_STATE.PLAYING);
                host.Step(40);
            }
            log.Append(level + ": " + won + " of 8, left" + left + "\n");
            File.WriteAllText("/work/issues/pics-drift/explore" + range[0] + ".txt", log.ToString());
            scripts.Run("require('hub').back()");
        }
    }
}
