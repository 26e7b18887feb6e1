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

    static bool OnTarget(Player hero) =>
        Physics.Raycast(hero.linePos.position, hero.linePos.right, out RayHit hit, 5) && hit.collider.tag == "Enemy" && hit.collider.GetComponent<EnemyItem>() is var enemy && enemy.isShow && enemy.enemyType != Enums.EnemyType.Hostage;
}
