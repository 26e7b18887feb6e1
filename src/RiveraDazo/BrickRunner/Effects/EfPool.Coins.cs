namespace BrickRunnerEnter;

/// <summary>Coins that fly to the money bar. Each pays its share where it lands.</summary>
public partial class EfPool
{
    /// <summary>The counter that coins fly to jumps at this moment.</summary>
    [NotStored] public bool isScaleCoin;
    [NotStored] public Vector3 _endPos;

    /// <summary>Still in the air.</summary>
    double owed;

    /// <param name="num">All coins together.</param>
    /// <param name="ac">Whenever one has landed.</param>
    public void CreateUI(int id, Vector3 startPos, GameObject endPos, int count, double num, Action ac)
    {
        Vector3 end = endPos.transform.position;
        _endPos = new Vector3(end.x, end.y, -1);
        for (int i = 0; i < count; i++)
        {
            EfItem item = Take(id);
            m_Pool.transform.localPosition = Vector3.zero;
            m_Pool.transform.localScale = Vector3.one;
            Transform place = item.transform;
            place.localScale = Vector3.one;
            item.Init(id, 0, false);
            place.SetLocalPose(startPos, Rotation.identity);
            if (id == Coin)
            {
                owed += num / count;
                Fly(item, 2 * MathF.PI * i / count, () => Land(item, endPos.transform, num / count, ac));
            }
            itemList.Add(item);
            item.gameObject.SetActive(true);
        }
    }

    void Fly(EfItem coin, float angle, Action land)
    {
        (size, time1) = (1, 0.5f);
        Grow(coin, 180);
        Transform place = coin.transform;
        Tweens.Sequence()
            .Append(place.TweenPosition(place.position + new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0) * 0.2f, 0.33f))
            .Append(place.TweenPosition(_endPos, Chance.Range(0.55f, 1.05f)).Ease(Ease.SineIn))
            .Call(land).TiedTo(coin).RealTime();
    }

    void Land(EfItem coin, Transform counter, double worth, Action ac)
    {
        if (!isScaleCoin)
        {
            isScaleCoin = true;
            Tweens.Sequence().Append(counter.TweenScale(1.5f, 0.1f)).Append(counter.TweenScale(1, 0.1f)).Call(() => isScaleCoin = false).TiedTo(this);
        }
        owed -= worth;
        AppData.instance.moneyNum += worth;
        TopMoney.instance.RefreshMoney();
        if (ac is not null)
        {
            ac();
            Log.Info("回调...");
        }
        Remove(coin);
    }

    /// <summary>The game closes: what is still in the air counts, too.</summary>
    public void PayOut()
    {
        AppData.instance.moneyNum += Math.Round(owed);
        owed = 0;
    }
}
