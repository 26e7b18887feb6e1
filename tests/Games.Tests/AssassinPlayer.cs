using System.IO;
using System.Numerics;
using DovoriDozezoriEnter;
using Packer;
using Vector3 = Engine.Vector3;
using static DovoriDozezoriEnter.Enums;

namespace Games.Tests;

/// <summary>Plays the swipe assassin as a careful person does: looks who looks where, thinks one way to the end, dashes, and looks again.</summary>
/// <param name="dash">A swipe: left, right, up or down, by the game's numbers.</param>
/// <param name="wait">Lets frames pass.</param>
sealed class AssassinPlayer(int level, Action<int> dash, Action<int> wait)
{
    const float Near = -4;

    /// <summary>Seconds.</summary>
    const float Patience = 4;
    float lastMove = Clock.time;

    /// <summary>The board without those who move on it.</summary>
    readonly string[] ground = Boards()[level - 1].Select(row => string.Concat(row.Select(c => "#o%&xLRUD.".Contains(c) ? c : '.'))).ToArray();

    public static string[][] Boards() =>
        File.ReadAllText(ProjectContent.Folder + "/riveradazo/dovoridozezori/levels.map").Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(b => b.Trim('\n').Split('\n')).ToArray();

    static (int x, int y) Cell(Vector3 at) => ((int)MathF.Round(at.x) + 3, 10 - (int)MathF.Round(at.z - Near));

    Board Now()
    {
        char[][] rows = ground.Select(row => row.ToCharArray()).ToArray();
        void Put(Vector3 at, char what)
        {
            (int x, int y) = Cell(at);
            if (x is >= 0 and < 7 && y is >= 0 and < 11 && rows[y][x] == '.') rows[y][x] = what;
        }
        foreach (ItemObs trap in FindObjects<ItemObs>())
            if (trap.itemObsType == ItemObsType.ItemObs0) Put(trap.moveObj.transform.position, 'x');
            else if (trap.itemObsType == ItemObsType.ItemObs1 && !(trap.diciDownStopBool && trap.diciTime < trap.downStopTime - 30)) Put(trap.transform.position, 'x');
        foreach (OtherItem thing in FindObjects<OtherItem>()) Put(thing.transform.position, 'C');
        var enemies = from enemy in FindObjects<AIEnemy>()
                      where enemy.aiAnim != null && !enemy.dieBool && !enemy.hitAndFlyBool
                      let at = enemy.transform.position
                      select (at.x + 3, 10 - (at.z - Near), Look(enemy), true);
        return new Board(rows.Select(row => new string(row)).ToArray(), enemies.ToArray());
    }

    /// <summary>By the fan that it shows.</summary>
    static int Look(AIEnemy enemy)
    {
        Vector3 way = enemy.myEnemyVision.target.forward;
        return Array.IndexOf(Facing.Ways, Facing.Ways.MaxBy(w => Vector3.Dot(w, way)));
    }

    public void Move()
    {
        PlayerControl hero = PlayerControl.instance;
        if (hero == null || !hero.gameStart || hero.moveBoolIng || hero.gameOver || Clock.timeScale < 1)
        {
            wait(2);
            return;
        }
        (int x, int y) = Cell(hero.moveObj.transform.position);
        Board board = Now();
        bool isThreatened = board.SeenAt(x, y, 1.2f) > 0 || FindObjects<AiBullet>().Any(b => Vector3.Distance(Landing(b), hero.moveObj.transform.position) < 1.5f);
        int? way = First(board.Solve(x, y)) ?? (isThreatened ? Aside(board, x, y) : null);
        // In need, and when waiting does not help, it may cost a heart.
        int spare = (int)MathF.Ceiling(hero.bloodVolume) - 1;
        if (way is null && (isThreatened || Clock.time - lastMove > Patience)) way = First(board.Solve(x, y, hearts: spare)) ?? Aside(board, x, y, spare);
        if (way is { } found)
        {
            lastMove = Clock.time;
            dash(found);
        }
        else wait(6);
    }

    static int? First(List<int> ways) => ways is { Count: > 0 } ? ways[0] : null;

    /// <summary>Without a way to the end: to where nobody looks, best if somebody falls.</summary>
    static int? Aside(Board board, int x, int y, int hearts = 0) =>
        (from way in Enumerable.Range(0, 4)
         let end = board.Dash(x, y, (1 << board.targets.Length) - 1, way, 0.2f)
         let felled = board.targets.Length - BitOperations.PopCount((uint)end.left)
         where end.moves && !end.dies && end.seen <= hearts
         orderby end.seen, felled descending, board.SeenAt(end.x, end.y, 1.2f)
         select (int?)way).FirstOrDefault();

    static Vector3 Landing(AiBullet bullet) => bullet.parabola == null ? bullet.mesh == null ? bullet.endV3 : bullet.mesh.position : bullet.parabola.target;
}
