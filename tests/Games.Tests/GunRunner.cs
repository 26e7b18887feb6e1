using RuduvOdururoEnter;

namespace Games.Tests;

/// <summary>Plays the rail shooter as a person does: sees the line come, and presses a moment after it lies on somebody.</summary>
/// <param name="press">The fire button.</param>
/// <param name="wait">Lets frames pass.</param>
/// <param name="late">Frames between seeing and pressing.</param>
sealed class GunRunner(Action press, Action<int> wait, int late = 6)
{
    /// <summary>Frames in which a bullet flies.</summary>
    const int Flight = 50;

    public void Move()
    {
        Player hero = Player._instance;
        if (hero == null || !hero.gameStart || !hero.isShoot || !OnTarget(hero))
        {
            wait(1);
            return;
        }
        wait(late);
        press();
        wait(Flight);
    }

    internal static bool OnTarget(Player hero) => Meets(hero.linePos.position, hero.linePos.right, 5);

    static bool Meets(Vector3 from, Vector3 way, float reach)
    {
        if (!Physics.Raycast(from, way, out RayHit hit, reach)) return false;
        if (hit.collider.tag == "reflex")
        {
            way = Vector3.Reflect(way, hit.transform.right);
            return Meets(hit.point + way * 0.05f, way, 3);
        }
        if (hit.collider.tag != "Enemy") return hit.collider.tag is "drum" or "lock" or "Jiantou";
        var enemy = hit.collider.GetComponent<EnemyItem>();
        return enemy.isShow && enemy.hp > 0 && enemy.enemyType != Enums.EnemyType.Hostage;
    }
}
