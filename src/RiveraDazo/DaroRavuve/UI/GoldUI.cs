using System.Globalization;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>The player's gold, and the coins that fly to it, also while the game stands still. The last one to arrive brings the whole amount.</summary>
public class GoldUI : MsgBehaviour
{
    const string CoinPool = "gold_add_anim";

    /// <summary>Seconds in which the effect at the counter shows.</summary>
    const float EffectTime = 2;

    public Label GoldCountText;

    /// <summary>Shows while coins arrive.</summary>
    public GameObject GettingGoldEffect;

    /// <summary>Where coins fly to, and what they are copies of.</summary>
    public GameObject goldIcon;

    /// <summary>Gold for each coin, and the most full coins.</summary>
    public int GOLD_ANIM_UNIT = 10, maxFan = 60;

    /// <summary>Seconds of each way.</summary>
    public float GOLD_ICON_FLYING_TIME = 0.6f;

    /// <summary>0: coins appear scattered. 1: they spread first.</summary>
    public int AnimType = 1;

    /// <summary>Gold that still flies, and gold that a panel offers.</summary>
    int flying;
    [NotStored] public int offered;

    static PlayerData playerData => DataManager.Instance.playerData;

    public override void Init()
    {
        if (inited) return;
        base.Init();
        GoPoolManager.Instance.CreatePool(CoinPool, goldIcon);
        AddMsg(GameEvent.GOLD_REFRESH, OnGoldRefresh);
        AddMsg(GameEvent.GOLD_UI_SHOW_CTRL, OnGoldUiShowCtrl);
        AddMsg(GameEvent.GOLD_ADD_ANIM, OnGoldAddAnim);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        PayTheRest();
    }

    // Later the records may be gone.
    public override void OnApplicationQuit() => PayTheRest();

    /// <summary>Who leaves before the coins have arrived has earned them.</summary>
    void PayTheRest()
    {
        if (flying + offered > 0) Pay(flying + offered);
        flying = offered = 0;
    }

    public void OnGoldRefresh(object[] senders) => Show(playerData.goldCount);

    void Show(int gold) => GoldCountText.text = gold.ToString(CultureInfo.InvariantCulture);

    public void OnGoldUiShowCtrl(object[] senders)
    {
        gameObject.SetActive((bool)senders[0]);
        if (gameObject.activeSelf) transform.SetAsLastSibling();
    }

    public void OnGoldAddAnim(object[] senders) => AddGold((int)senders[0], (Transform)senders[1], (Vector3)senders[2], (float)senders[3], (Action)senders[4]);

    void AddGold(int amount, Transform parent, Vector3 start, float radius, Action completed)
    {
        int count = Math.Clamp(amount / GOLD_ANIM_UNIT, 0, maxFan) + (amount % GOLD_ANIM_UNIT > 0 ? 1 : 0), arrived = 0;
        if (count <= 0)
        {
            completed?.Invoke();
            return;
        }
        GettingGoldEffect.SetActive(false);
        GettingGoldEffect.SetActive(true);
        flying += amount;
        for (int i = 0; i < count; i++)
        {
            GameObject icon = GetGoldIconFromPool();
            Transform coin = icon.transform;
            coin.SetParent(parent == null ? transform : parent);
            coin.SetAsLastSibling();
            coin.localScale = Vector3.one;
            Vector3 scattered = start + radius * Chance.insideUnitSphere with { z = 0 };
            if (AnimType == 0)
            {
                coin.position = scattered;
                Gather();
                continue;
            }
            coin.position = start;
            coin.TweenScale(1.2f, GOLD_ICON_FLYING_TIME).RealTime();
            coin.TweenPosition(scattered, GOLD_ICON_FLYING_TIME).RealTime().OnEnd(Gather);

            void Gather()
            {
                coin.TweenScale(0.8f, GOLD_ICON_FLYING_TIME).RealTime();
                coin.TweenPosition(goldIcon.transform.position, GOLD_ICON_FLYING_TIME).RealTime().OnEnd(() =>
                {
                    if (++arrived < count) Show(playerData.goldCount + GOLD_ANIM_UNIT * arrived);
                    else
                    {
                        flying -= amount;
                        Pay(amount);
                        OnGoldRefresh(null);
                        completed?.Invoke();
                    }
                    GoldIconReturnToPool(icon);
                });
            }
        }
        CoroutineHelper.Instance.Delay(EffectTime, () => GettingGoldEffect.SetActive(false));
    }

    static void Pay(int amount)
    {
        playerData.goldCount += amount;
        playerData.Save(true);
    }

    public GameObject GetGoldIconFromPool()
    {
        GameObject icon = GoPoolManager.Instance.Pop(CoinPool);
        icon.SetActive(true);
        return icon;
    }

    /// <summary>Kept: coins are not lent again.</summary>
    public void GoldIconReturnToPool(GameObject icon) => Destroy(icon);

    /// <summary>Kept: there is nothing to buy.</summary>
    public void OnGoldBtnClick() => Log.Info("打开充值界面");
}
