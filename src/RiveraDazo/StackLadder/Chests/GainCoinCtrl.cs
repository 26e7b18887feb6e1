/*
 * Answers every CollectCoin message with a ring of pooled coins that start at the given place and
 * head for the counter in TopWindow. After Spawn each TouchCoinProxy flies and pays by itself.
 * Init has to run before messages can arrive, and Clear takes the listener off again.
 */
namespace StackLadderEnter;

/// <summary>Lets coins spring out of something and fly to the counter. The first one carries all that was won.</summary>
public class GainCoinCtrl : Singleton<GainCoinCtrl>
{
    const int Coins = 7;
    /// <summary>
    /// Apart is 360 degrees / 7 coins, so it has to change along with Coins.
    /// </summary>
    const float Radius = 0.75f, Apart = 51.42857f;

    public Transform gainCoinCtrlTR;
    public Dictionary<int, List<TouchCoinProxy>> touchCoinDic = new();

    public void Init()
    {
        gainCoinCtrlTR = new GameObject("GainCoinCtrl").transform;
        Send.RegisterMsg(SendType.CollectCoin, CollectCoin);
    }

    public void Clear()
    {
        touchCoinDic.Clear();
        if (gainCoinCtrlTR != null) DestroyNow(gainCoinCtrlTR.gameObject);
        gainCoinCtrlTR = null;
        Send.UnregisterMsg(SendType.CollectCoin, CollectCoin);
    }

    public void CollectCoin(object[] args)
    {
        (var key, var from, var amount) = ((int)args[0], (Vector3)args[1], (BigNumber)args[2]);
        if (!touchCoinDic.TryGetValue(key, out List<TouchCoinProxy> list)) touchCoinDic[key] = list = new();
        Vector3 target = TopWindow.Instance.imgCoin.transform.position;
        for (int i = 0; i < Coins; i++)
        {
            GameObject made = ObjectPool.Instance.GetObj("FX/TouchCoin");
            if (made == null) return;
            TouchCoinProxy coin = Util.AddMissingComponent<TouchCoinProxy>(made);
            made.transform.SetParent(UIRootTwoD.Instance.modalCanvas.transform, false);
            coin.Init("money");
            coin.Spawn(amount, from, target, Radius, 0, i * Apart, 1);
            // Spawn has made its own number by now. For 12 gold the first coin carries 12 and the
            // other six 0, so the sum stays right.
            amount.SetNumber(0);
            list.Add(coin);
        }
    }
}
