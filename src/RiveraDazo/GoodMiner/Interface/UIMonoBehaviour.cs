using System.Collections;
using Quenmoor;

namespace GoodMiner;

/// <summary>The base of all windows.</summary>
public class UIMonoBehaviour : BaseMonoBehaviour, IUIMonoBehaviour
{
    GameObject mask;
    UIShowHideBaseEffect[] showHideEffects;
    bool m_routeRunning;
    Action<object> m_closedCallback, m_openCallback;

    public virtual object Result { get; set; }

    public virtual void InitOpenCallback(Action<object> callback) => m_openCallback = callback;
    public virtual void InitClosedCallback(Action<object> callback) => m_closedCallback = callback;

    public virtual void InitMask(GameObject maskObj, bool clickDisappear)
    {
        mask = maskObj;
        if (clickDisappear) mask.AddComponent<EventTrigger>().Add(Callback.OnPointerClick, _ => Close());
    }

    public virtual void SetMaskColor(Color color) => mask.GetComponent<Image>().color = color;

    public virtual void FadeInMask(float time)
    {
        if (mask != null) mask.GetComponent<UIMask>().FadeIn(time);
    }

    public virtual RunningTask WaitClose()
    {
        m_routeRunning = true;
        return GI.CoroutineMgr.StartCoroutine(Waiting());

        IEnumerator Waiting()
        {
            while (m_routeRunning) yield return null;
        }
    }

    /// <summary>Panels call it first, and then read what they were given.</summary>
    public virtual void Init(object param)
    {
        showHideEffects = GetComponents<UIShowHideBaseEffect>();
        m_openCallback?.Invoke(Result);
    }

    public virtual void Close()
    {
        UIManager.Instance.panels.Remove(this);
        m_routeRunning = false;
        UIShowHideBaseEffect.Close(showHideEffects, DestaroyPanel);
    }

    /// <summary>(The name is fixed.)</summary>
    void DestaroyPanel()
    {
        Destroy(gameObject);
        if (mask != null) Destroy(mask);
        // Once, also when the window is closed again before it is gone.
        (Action<object> closed, m_closedCallback) = (m_closedCallback, null);
        closed?.Invoke(Result);
    }

    public override void OnDestroy()
    {
        // The game may have ended with the window open.
        UIManager.Instance.panels.Remove(this);
        m_routeRunning = false;
        base.OnDestroy();
    }
}
