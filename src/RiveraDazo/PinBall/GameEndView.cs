/*
 * Switches its own object off on waking and answers both outcomes with empty handlers.
 */
namespace PinBall;

/// <summary>Stays hidden: the client shows the result.</summary>
public class GameEndView : Component
{
    public override void Awake()
    {
        gameObject.SetActive(false);
        EventManager.Instance.AddListener(EventDefine.Defeat, OnDefeat);
        EventManager.Instance.AddListener(EventDefine.Win, OnWin);
    }

    public void OnDefeat() { }
    public void OnWin() { }
    public void OnAnimationComplete() => gameObject.SetActive(false);

    /// <summary>
    /// Takes back both listeners that Awake added, or the event manager would keep hold of a
    /// destroyed view.
    /// </summary>
    public override void OnDestroy()
    {
        Tweens.Stop(gameObject);
        EventManager.Instance.RemoveListener(EventDefine.Defeat, OnDefeat);
        EventManager.Instance.RemoveListener(EventDefine.Win, OnWin);
    }
}
