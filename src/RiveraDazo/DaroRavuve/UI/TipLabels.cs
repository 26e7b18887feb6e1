namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Short texts that fly up and go. Several may be in sight.</summary>
public abstract class TipLabels : MsgBehaviour
{
    const float LifeTime = 2;

    /// <summary>What each tip is a copy of.</summary>
    public Label text;

    protected abstract string poolKey { get; }

    protected void Listen(string msg)
    {
        GoPoolManager.Instance.CreatePool(poolKey, text.gameObject);
        text.gameObject.SetActive(false);
        gameObject.SetActive(true);
        AddMsg(msg, onShowTip);
    }

    public void onShowTip(object[] senders)
    {
        GameObject tip = GoPoolManager.Instance.Pop(poolKey, transform, null);
        tip.GetComponent<Label>().text = ZevaDevaraRizid.Instance.Say((string)senders[0]);
        foreach (TweenPlayer motion in tip.GetComponents<TweenPlayer>()) motion.Restart();
        CoroutineHelper.Instance.Delay(LifeTime, () => GoPoolManager.Instance.Push(poolKey, tip));
    }
}
