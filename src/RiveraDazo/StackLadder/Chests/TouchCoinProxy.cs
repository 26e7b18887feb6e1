/*
 * Flies one pooled coin in two stretches and pays its gain on landing. Init prepares the picture,
 * then Spawn sets the course and starts Delay, which springs the coin out to flyPos. The end of
 * that calls Collect, which sends it on to targetPos, where it returns to the pool.
 */
using System.Collections;

namespace StackLadderEnter;

/// <summary>A coin that flies to the counter.</summary>
public class TouchCoinProxy : Component
{
    const float SpringTime = 0.3f;

    public Image imgCoin;

    /// <summary>Seconds before it sets out.</summary>
    public float spawnTime;
    public Vector3 spawnPos, flyPos, targetPos;
    public Tween tweener;
    public bool canCollect;

    /// <summary>Units a second.</summary>
    public float speed = 5;
    public BigNumber gain = new(0);

    public void Init(string iconStr)
    {
        imgCoin = Util.GetChildControl<Image>(gameObject, "et/icon");
        ToolMgr.Instance.SetSprite(imgCoin, iconStr, "UI", false);
        canCollect = false;
        gameObject.SetActive(true);
    }

    public void Spawn(BigNumber gain, Vector3 spawnPos, Vector3 targetPos, float radius, float spawnTime, float angle, float size)
    {
        // A number of its own, since GainCoinCtrl sets the passed one to zero right after this
        // call.
        this.gain = new BigNumber(gain);
        (this.spawnPos, this.targetPos, this.spawnTime) = (spawnPos, targetPos, spawnTime);
        transform.position = spawnPos;
        transform.localScale = Vector3.one * size;
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // Angle 0 points straight up and larger ones turn to the left: 90 gives (-radius, 0).
        flyPos = spawnPos + new Vector3(-radius * sin, radius * cos, 0);
        StartTask(Delay());
    }

    public IEnumerator Delay()
    {
        yield return Wait.Seconds(spawnTime);
        tweener = transform.TweenPosition(flyPos, SpringTime).OnEnd(() =>
        {
            canCollect = true;
            Collect();
        });
    }

    public void Collect()
    {
        // Open only once the coin has sprung out, and closed again at once, so a second call
        // cannot start another flight.
        if (!canCollect) return;
        canCollect = false;
        tweener?.Stop();
        // The time follows from the distance: 10 units at speed 5 take 2 seconds.
        tweener = transform.TweenPosition(targetPos, Vector3.Distance(transform.position, targetPos) / speed).OnEnd(() =>
        {
            Clear();
            // The game type is read on landing, not at Spawn.
            CurrencyMgr.Instance.AddCoin(BattleCtrl.Instance.curGameType, gain);
        });
    }

    public void Clear()
    {
        // Stopped first, so that no tween moves the coin once it is back in the pool.
        tweener?.Stop();
        tweener = null;
        ObjectPool.Instance.Reclaim(gameObject, false);
    }
}
