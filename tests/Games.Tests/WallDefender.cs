using vuskPimzoDTZEnter;

namespace Games.Tests;

/// <summary>Defends the wall as a player of some practice does: a move every few tenths of a second, and its finger misses a little.</summary>
sealed class WallDefender(Hand hand, HeadlessHost host, int seed = 1)
{
    /// <summary>Pixels of the screen.</summary>
    static readonly Vector2 bottle = new(130, 130), bomb = new(350, 130), boost = new(960, 130);

    readonly Random random = new(seed);

    /// <summary>What it may use.</summary>
    public bool hires = true, throws = true, aims = true, boosts = true;

    Vector2 Missed(Vector2 at, float by = 14) => at + new Vector2((float)random.NextDouble() * 2 - 1, (float)random.NextDouble() * 2 - 1) * by;

    static Vector2 Pixel(Vector3 at) => Camera.main.WorldToScreenPoint(at);

    public void Move()
    {
        MenuManager menu = MenuManager.Instance;
        if (menu == null || !GameManager.isPlaying)
        {
            host.Step(10);
            return;
        }
        List<Enemy> enemies = [.. LevelEnemyManager.Instance.fighting.Where(e => e.transform.position.y < 11.5f).OrderBy(e => e.transform.position.y)];
        FuelBarController fuel = FuelBarController.Instance;
        if (menu.isGuideIng) hand.Tap(Missed(menu.guildPos), after: 14);
        else if (Tutorial.Instance.tutContainer.activeSelf) Throw(2);
        else if (hires && Place().Exists(out AddAndUpgradePlayer place)) hand.Tap(Missed(Pixel(place.transform.position), 30), after: 16);
        else if (throws && fuel.canUseFlameBottle && Row(enemies) is { } row) Throw(row);
        else if (throws && fuel.canUseGrenade && Crowd(enemies) is { } crowd) hand.Drag(Missed(bomb, 40), Missed(Pixel(crowd), 40), frames: 18, after: 8);
        else if (boosts && BoostItemUI.Instance.currentEffect == WEAPON_EFFECT.NORMAL && enemies.Count > 3 && enemies.Exists(e => e.currentHealth > 200) && GlobalValue.ItemPoison > 0) Boost();
        else if (aims && !CrossbowShootPointBtn.Instance.isWorking && enemies.Count > 0 && enemies[0].transform.position.y > 0) hand.Tap(Missed(Pixel(enemies[0].transform.position + Vector3.down * 0.6f)), after: 20);
        else host.Step(12);
    }

    /// <param name="height">Metres above the field's middle.</param>
    public void Throw(float height) => hand.Drag(Missed(bottle, 40), Missed(new Vector2(540, Pixel(new Vector3(0, height, 0)).y)), frames: 18, after: 8);

    /// <summary>The same moves each time, whoever comes: both weapons as soon as they are ready, a better archer in each place, a touch on the field.</summary>
    /// <param name="fire">Metres above the field's middle, as the other one.</param>
    public void Round(float fire, float blast)
    {
        int end = Clock.frameCount + 612;
        hand.Drag(bottle, Pixel(new Vector3(0, fire, 0)), frames: 12, after: 10);
        hand.Drag(bomb, Pixel(new Vector3(0, blast, 0)), frames: 12, after: 10);
        foreach (AddAndUpgradePlayer place in FindObjects<AddAndUpgradePlayer>()) hand.Tap(Pixel(place.transform.position), after: 20);
        hand.Tap(Pixel(new Vector3(0, 5, 0)));
        host.Step(end - Clock.frameCount);
    }

    void Boost()
    {
        hand.Tap(Missed(boost, 30), after: 24);
        hand.Tap(Missed(new Vector2(660, 164), 30), after: 12);
    }

    /// <summary>Where the next archer is cheapest.</summary>
    static AddAndUpgradePlayer Place() => FindObjects<AddAndUpgradePlayer>()
        .Where(p => p.currentPlayer + 1 < p.Players.Length && GlobalValue.SavedCoins >= p.prices[p.currentPlayer + 1]).MinBy(p => p.prices[p.currentPlayer + 1]);

    /// <summary>The height at which most of them will be when the fire burns.</summary>
    static float? Row(List<Enemy> enemies)
    {
        Enemy best = enemies.Where(e => e.transform.position.y is > -3.5f and < 9).MaxBy(e => Near(e).Count());
        return best == null || Near(best).Count() < 3 && best.transform.position.y > -2 ? null : best.transform.position.y - 0.8f;

        IEnumerable<Enemy> Near(Enemy one) => enemies.Where(e => MathF.Abs(e.transform.position.y - one.transform.position.y) < 1.4f);
    }

    static Vector3? Crowd(List<Enemy> enemies)
    {
        Enemy best = enemies.Where(e => e.transform.position.y > -4.5f).MaxBy(Worth);
        return best == null || Worth(best) < 110 ? null : best.transform.position + Vector3.down * 0.3f;

        int Worth(Enemy one) => enemies.Where(e => Vector2.Distance(e.transform.position, one.transform.position) < 2.2f).Sum(e => Math.Min(130, e.currentHealth));
    }
}
