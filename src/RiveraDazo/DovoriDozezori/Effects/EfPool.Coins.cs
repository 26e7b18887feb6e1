/*
 * Spreads coins in a ring and sends them on to a goal, where each adds its part of the sum. Create
 * works on the board: its coins move aside, then EfItem.Init2 takes over and their own updates
 * carry them to the hero. CreateUI works on the screen, where Fly does the whole way in tweens and
 * adds to moneyNum on arrival. Both get their copies from Coin and their places from Spread.
 */
namespace DovoriDozezoriEnter;

/// <summary>Showers of coins: on the board to the hero, and on the screen to where money is counted.</summary>
public partial class EfPool
{
    public float size = 1, time1 = 0.5f;
    public bool isScaleCoin;
    public Vector3 _endPos;

    /// <summary>
    /// Even steps around a circle: with count 4 and radius 1, i = 0 gives (0, 1) and i = 1 gives
    /// (1, 0). The function place decides which axes these are.
    /// </summary>
    static Vector3 Spread(int i, int count, float radius, Func<float, float, Vector3> place) =>
        place(radius * MathF.Sin(2 * MathF.PI / count * i), radius * MathF.Cos(2 * MathF.PI / count * i));

    GameObject Coin(int index, int i)
    {
        GameObject coin = Copy(itemPrefab[index], transform);
        coin.name += i;
        coin.GetComponent<EfItem>().Init(index, 0, false);
        return coin;
    }

    public void Create(int index, Vector3 position, int count, double num, Action callback)
    {
        for (int i = 0; i < count; i++)
        {
            GameObject coin = Coin(index, i);
            Transform place = coin.transform;
            place.localScale = scaleV3;
            place.SetPose(position, qu0);
            if (index != 2) continue;
            place.localScale = Vector3.one * 1.8f;
            (size, time1) = (0, 0.5f);
            place.TweenScale(size, time1);
            place.TweenRotation(new Vector3(0, Chance.Range(-180, 180), 0), Chance.Range(0.25f, 0.35f)).Loop(-1);
            Vector3 aside = position + Spread(i, count, Chance.Range(0.8f, count > 29 ? 2.1f : 1.7f), (x, z) => new Vector3(x, 1, z));
            place.TweenPosition(aside, 0.4f).RealTime().OnEnd(() =>
            {
                // The hero's position is taken only now, after the way aside. Without a callback
                // Init2 is not called, so the coin neither flies to him nor pays.
                if (callback is not null) coin.GetComponent<EfItem>().Init2(count, num, callback);
            });
        }
    }

    public void CreateUI(int id, Vector3 position, GameObject endObject, int count, double num, Action callback)
    {
        Vector3 goal = endObject.transform.position;
        _endPos = new Vector3(goal.x, goal.y, -1);
        for (int i = 0; i < count; i++)
        {
            GameObject coin = Coin(id, i);
            Transform place = coin.transform;
            place.localScale = Vector3.one;
            // Local to the pool, while _endPos holds a world position.
            place.SetLocalPose(position, Rotation.identity);
            if (id == 3) Fly(place, endObject, i, count, num, callback);
            coin.SetActive(true);
        }
    }

    void Fly(Transform coin, GameObject goal, int i, int count, double num, Action callback)
    {
        bool isMany = count == 30;
        float radius = isMany ? Chance.Range(1f, 2) : Chance.Range(0.5f, 1.2f), seconds = Chance.Range(isMany ? 0.6f : 0.55f, 1.05f);
        (size, time1) = (isMany ? 2 : 1, 0.5f);
        coin.TweenScale(size, time1);
        coin.TweenRotation(new Vector3(0, 180, 0), Chance.Range(0.25f, 0.35f)).Loop(-1);
        Vector3 aside = coin.position + Spread(i, count, radius, (x, y) => new Vector3(x, y, 0));
        // _endPos is read when this first leg ends, not when Fly is called.
        coin.TweenPosition(aside, 0.33f).RealTime().OnEnd(() => coin.TweenPosition(_endPos, seconds).Ease(Ease.SineIn).RealTime().OnEnd(() =>
        {
            Pulse(goal.transform);
            SoundManager.instance.Play(SoundId.Coin);
            // With num 300 and count 30 each coin adds 10. The callback, too, runs once per coin,
            // not once per shower.
            AppData.instance.moneyNum += num / count;
            if (callback is not null)
            {
                callback();
                Log.Info("回调...");
            }
            // The spin loops without end, so it is stopped before its coin goes.
            Tweens.Stop(coin);
            Destroy(coin.gameObject);
        }));
    }

    void Pulse(Transform icon)
    {
        // Coins that land during a pulse, 0.2 seconds in all, start no second one; the flag falls
        // once the icon is back at 1.
        if (isScaleCoin) return;
        isScaleCoin = true;
        icon.TweenScale(1.5f, 0.1f).OnEnd(() => icon.TweenScale(1, 0.1f).OnEnd(() => isScaleCoin = false));
    }
}
