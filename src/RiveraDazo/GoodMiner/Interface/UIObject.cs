/*
 * Adds to a node what a window needs: a mask, show and hide effects, a result and a task that
 * waits for the end. Init has to gather the effects before Close uses them. Close ends the wait,
 * removes the mask and releases the template's path, and then leaves the element to the effects.
 */
using System.Collections;
using System.Reflection;

namespace GoodMiner;

/// <summary>A window without a component of its own. Its class names its template by <see cref="UIPrefabAttribute"/>.</summary>
public class UIObject : UINode, IUIObject
{
    GameObject mask;
    UIShowHideBaseEffect[] showHideEffects;
    bool m_routeRunning;

    /// <summary>Kept: nothing calls these two.</summary>
    protected Action<object> m_closedCallback, m_openCallback;

    public object Result { get; set; }

    public override void Init(object param) => showHideEffects = transform.GetComponents<UIShowHideBaseEffect>();

    public override void Close()
    {
        m_routeRunning = false;
        if (mask != null) Objects.DestroyNow(mask);
        // A class needs the attribute, its own or inherited: without it Close throws here, with
        // the mask gone but the element still standing.
        string url = GetType().GetCustomAttribute<UIPrefabAttribute>()?.Url ?? throw new Exception(GetType().Name + " names no template");
        UIManager.Instance.Release(url);
        // Handed over, not called: it destroys the element, which the effects still need.
        UIShowHideBaseEffect.Close(showHideEffects, base.Close);
    }

    public virtual void InitClosedCallback(Action<object> callback) => m_closedCallback = callback;
    public virtual void InitOpenCallback(Action<object> callback) => m_openCallback = callback;

    public virtual void InitMask(GameObject maskObj, bool clickDisappear)
    {
        mask = maskObj;
        if (clickDisappear) mask.AddComponent<EventTrigger>().Add(Callback.OnPointerClick, _ => Close());
    }

    /// <summary>
    /// Needs a mask, unlike FadeInMask, which does nothing without one.
    /// </summary>
    public virtual void SetMaskColor(Color color) => mask.GetComponent<Image>().color = color;

    public virtual void FadeInMask(float time)
    {
        if (mask != null) mask.GetComponent<UIMask>().FadeIn(time);
    }

    public virtual RunningTask WaitClose()
    {
        // Set before the task starts, or its loop would end at once; Close clears it.
        m_routeRunning = true;
        return GI.CoroutineMgr.StartCoroutine(Waiting());

        IEnumerator Waiting()
        {
            while (m_routeRunning) yield return null;
        }
    }
}
