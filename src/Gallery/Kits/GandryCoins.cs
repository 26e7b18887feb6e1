/*
 * Plays the coin game on a pool and delayed calls that depend on one level object. Opening makes
 * the level, puts a coin copy into it as the pool's pattern, and drops the first coin. Winning
 * raises the game-over flag, and closing destroys the level at once, before the next opening makes
 * another.
 */
using RiveraDazo.Kits.Gandry;

namespace Gallery;

/// <summary>The coin game on the small toolkit: managers that live and go with the level, pools by name, delayed calls.</summary>
public sealed class GandryCoins : CoinGame
{
    sealed class Level : IGandryCopy
    {
        public static GameObject level { get; set; }
        public static bool isGameOver { get; set; }
    }

    sealed class Pool : GandryObjectPool<string>;
    sealed class Pools : ObjectPoolManager<Pools, Pool, string, Level>;

    sealed class Coin : Component
    {
        public GandryCoins game;

        public override void Update()
        {
            if (game.Fall(transform)) Pools.Instance.DeSpawn("coin", gameObject);
        }
    }

    protected override void Open()
    {
        (Level.level, Level.isGameOver) = (new GameObject("level"), false);
        GameObject coin = Copy(template, Level.level.transform);
        coin.AddComponent<Coin>().game = this;
        Pools.Instance.AddOnePool("coin", coin);
        DropNext();
    }

    void DropNext()
    {
        Drop(Pools.Instance.Spawn("coin"));
        // Each drop books the next one, so one call from Open keeps the chain going; the flag set
        // in Win ends it.
        Delays<DelayEventHandler<Level>, Level>.NewDelay(Pools.Instance, DropSeconds, DropNext, dontTriggerAfterGameOver: true);
    }

    protected override void Win() => Level.isGameOver = true;

    protected override void Close() => DestroyNow(Level.level);
}
