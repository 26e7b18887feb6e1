using System.IO;
using DovoriDozezoriEnter;
using Packer;
using static DovoriDozezoriEnter.Enums;

namespace Games.Tests;

/// <summary>Plays the swipe assassin as a careful person does: looks who looks where, thinks one way to the end, dashes, and looks again.</summary>
/// <param name="dash">A swipe: left, right, up or down, by the game's numbers.</param>
/// <param name="wait">Lets frames pass.</param>
sealed class AssassinPlayer(int level, Action<int> dash, Action<int> wait)
{
    const float Near = -4;

    /// <summary>The board without those who move on it.</summary>
    readonly string[] ground = Boards()[(level - 1) % 48].Select(row => string.Concat(row.Select(c => "#o%&xLRUD.".Contains(c) ? c : '.'))).ToArray();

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
        foreach (AIEnemy enemy in FindObjects<AIEnemy>())
            if (!enemy.dieBool && enemy.GetComponent<OtherItem>() == null) Put(enemy.transform.position, Look(enemy));
        return new Board(rows.Select(row => new string(row)).ToArray());
    }

    /// <summary>By the fan that it shows.</summary>
    static char Look(AIEnemy enemy)
    {
        Vector3 way = enemy.GetComponentInChildren<MyEnemyVision>(true).target.forward;
        return Math.Abs(way.x) > Math.Abs(way.z) ? way.x < 0 ? '<' : '>' : way.z > 0 ? '^' : 'v';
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
        if (Now().Solve(x, y) is { Count: > 0 } ways) dash(ways[0]);
        else wait(6);
    }
}
