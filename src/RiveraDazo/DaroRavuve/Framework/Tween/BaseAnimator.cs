/*
 * Links animations into chains. When one is switched on it switches off all that follow it and
 * runs its IsOnEnable events. A derived class plays the animation itself and calls Complete at the
 * end, which starts the next objects, puts this one off if asked, and runs the IsAnimEnd events.
 * Derived classes that override OnEnable call the base first, so that the chain is off before they
 * play.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>An animation that starts whenever its object is switched on, and switches others on when it is over.</summary>
public class BaseAnimator : Component
{
    /// <summary>They are off until this animation has ended.</summary>
    public GameObject[] nextGameObjects;
    public AnimEventObject[] eventObjects;
    public bool isDisactiveOnEnd;

    /// <summary>Seconds from the end until this object goes off.</summary>
    public float disactiveDelay;

    /// <summary>Whether the animation plays.</summary>
    public bool isEnable = true;

    /// <summary>For <see cref="getAnimator"/>.</summary>
    public string customKey;

    public List<BaseAnimator> getAnimators(string customKey) => [.. GetComponentsInChildren<BaseAnimator>().Where(a => a.customKey == customKey)];

    /// <summary>
    /// Gives the first match in the order of GetComponentsInChildren, or null when none has the
    /// key.
    /// </summary>
    public BaseAnimator getAnimator(string customKey)
    {
        BaseAnimator[] all = GetComponentsInChildren<BaseAnimator>();
        for (int i = 0; i < all.Length; i++)
        {
            Log.Info(i);
            if (all[i].customKey == customKey) return all[i];
        }
        return null;
    }

    public override void OnEnable()
    {
        disableAllNextAniamtiors();
        enableEventCall(AnimEventType.IsOnEnable);
    }

    static IEnumerable<GameObject> Living(GameObject[] objects) => (objects ?? []).Where(go => go != null);

    /// <summary>The whole chain goes off.</summary>
    public void disableAllNextAniamtiors()
    {
        // The chain must not lead back to itself, since the recursion ends only where no next
        // objects are left.
        foreach (GameObject next in Living(nextGameObjects))
        {
            next.SetActive(false);
            foreach (BaseAnimator animator in next.GetComponents<BaseAnimator>()) animator.disableAllNextAniamtiors();
        }
    }

    public void enableEventCall(AnimEventType type)
    {
        foreach (AnimEventObject one in eventObjects ?? [])
            if (one is not null && one.switchObject != null && one.animEventType == type) After(one.delay, () => Switch(one, type));
    }

    /// <summary>
    /// Passes the same event on to the animators of the switched object, so delays add up: 1 second
    /// here and 2 there make 3.
    /// </summary>
    static void Switch(AnimEventObject one, AnimEventType type)
    {
        // The object may have been destroyed during the delay.
        if (one.switchObject == null) return;
        one.switchObject.SetActive(one.isEnable);
        foreach (BaseAnimator animator in one.switchObject.GetComponents<BaseAnimator>()) animator.enableEventCall(type);
    }

    static void After(float seconds, Action call)
    {
        // Without a delay the call runs at once, before the caller's next line.
        if (seconds <= 0) call();
        else CoroutineHelper.Instance.Delay(seconds, call);
    }

    /// <summary>The animation is over.</summary>
    public void Complete()
    {
        foreach (GameObject next in Living(nextGameObjects))
        {
            // Read before switching on: an object that was off starts its enabled animators by
            // that alone, and only one that was on needs them switched off and on again.
            bool wasOn = next.activeSelf;
            next.SetActive(true);
            foreach (BaseAnimator animator in next.GetComponents<BaseAnimator>())
            {
                // What ran already starts again.
                if (animator.isActiveAndEnabled && wasOn) animator.enabled = false;
                animator.enabled = true;
            }
        }
        if (isDisactiveOnEnd)
            After(disactiveDelay, () =>
            {
                // This animator may be gone when the delay is over.
                if (this != null) gameObject.SetActive(false);
            });
        enableEventCall(AnimEventType.IsAnimEnd);
    }
}
