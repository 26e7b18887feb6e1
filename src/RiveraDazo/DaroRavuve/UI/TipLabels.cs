namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Short texts that fly up and go. Several may be in sight.</summary>
public abstract class TipLabels : MsgBehaviour
{
    const float LifeTime = 2;

    /// <summary>A tip that comes within so many seconds of another one appears so far below it; a later one takes the place of all.</summary>
    const float Crowded = 0.9f, Below = 130;

    /// <summary>What each tip is a copy of.</summary>
    public Label text;

    readonly List<GameObject> shown = new();
    float lastTime = float.NegativeInfinity;
    int row;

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
        row = Clock.unscaledTime - lastTime < Crowded ? row + 1 : 0;
        lastTime = Clock.unscaledTime;
        if (row == 0)
        {
            foreach (GameObject old in shown) old.SetActive(false);
            shown.Clear();
        }
        GameObject tip = GoPoolManager.Instance.Pop(poolKey, transform, null);
        shown.Add(tip);
        tip.GetComponent<Label>().text = ZevaDevaraRizid.Instance.Say((string)senders[0]);
        tip.transform.localPosition += Vector3.down * (Below * row);
        tip.GetComponent<Label>().color = Color.white;
        foreach (TweenPlayer motion in tip.GetComponents<TweenPlayer>())
        {
            // It would begin where it began the last time.
            motion.Stop();
            motion.Play();
        }
        CoroutineHelper.Instance.Delay(LifeTime, () => GoPoolManager.Instance.Push(poolKey, tip));
    }
}
