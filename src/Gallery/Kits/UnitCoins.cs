/*
 * Plays the coin game with units lent by a shared pool. Open hands the pool its template and
 * starts the repeated drops; each coin falls in its own update and restores itself once it is
 * down. Win cancels the drops, and Close clears the singletons.
 */
using Pellmark.Comp;
using Pellmark.Pool;

namespace Gallery;

/// <summary>The coin game on the unit pool: each coin is a unit that gives itself back.</summary>
public sealed class UnitCoins : CoinGame
{
    sealed class Coin : Pooled_BehaviorUnit
    {
        public UnitCoins game;

        protected override void OnInitFirst() { }
        protected override void OnInitSecond() { }

        protected override void OnUpdate()
        {
            if (game.Fall(transform)) restore();
        }
    }

    /// <summary>
    /// Looked up at each use, because Close clears the singletons between rounds and a kept
    /// reference could go stale.
    /// </summary>
    static Pool_Comp pool => Singletons.Get<Pool_Comp>("Pool_coins");

    protected override void Open()
    {
        pool.getList<Coin>().setTemplate(template);
        CallLater(nameof(DropNext), 0, DropSeconds);
    }

    void DropNext()
    {
        var coin = pool.takeUnit<Coin>();
        coin.game = this;
        coin.gameObject.SetActive(true);
        Drop(coin.gameObject);
    }

    protected override void Win() => CancelCalls(nameof(DropNext));

    protected override void Close() => Singletons.Clear();
}
