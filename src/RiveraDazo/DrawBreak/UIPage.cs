/*
 * Runs the coming and going of a page as delayed tasks, which set the state and then invoke onIn
 * or onOut.
 */
using System.Collections;

namespace DrawBreak;

/// <summary>A page that comes and goes after a while.</summary>
public class UIPage : Component
{
    /// <summary>Tells at its first frame that it has come.</summary>
    public bool triggerInOnStart;
    public bool activeWhenIn, disactiveWhenOut;
    public float delayIn, delayOut, delayDisactive = 1;
    public BoundEvent onIn = new(), onOut = new();

    [Stored] bool state;

    public bool State
    {
        get => state;
        set
        {
            // Here the state changes at once; after a direct call of In or Out it changes only
            // when the delay is over.
            if (value) In();
            else Out();
            state = value;
        }
    }

    public override void Start()
    {
        if (triggerInOnStart) onIn.Invoke();
    }

    public void In()
    {
        if (activeWhenIn) gameObject.SetActive(true);
        // Also ends a pending SwitchOff, which would otherwise hide the page that has just come
        // back.
        StopTasks();
        StartTask(Come());
    }

    public void Out()
    {
        StopTasks();
        StartTask(Go());
    }

    IEnumerator Come()
    {
        yield return Wait.Seconds(delayIn);
        state = true;
        onIn.Invoke();
    }

    IEnumerator Go()
    {
        yield return Wait.Seconds(delayOut);
        state = false;
        // Started before onOut, so that a listener calling In can still cancel it.
        if (disactiveWhenOut) StartTask(SwitchOff());
        onOut.Invoke();
    }

    IEnumerator SwitchOff()
    {
        yield return Wait.Seconds(delayDisactive);
        gameObject.SetActive(false);
    }
}
