/*
 * Queues messages with their request time; each frame, while none is showing, Update drops those
 * that waited over two seconds and starts a task that shows the next.
 */
using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>Short messages, one after the other, in real time.</summary>
public class Toast : ScenePart<Toast>
{
    public class AToast
    {
        public string msg;
        public float duration, requestTime;
    }

    /// <summary>After so many seconds nobody wants to know any more.</summary>
    const float TooOld = 2;

    public Rectangle backgroundTransform, messageTransform;
    public bool isShowing;
    public readonly Queue<AToast> queue = new();

    public void ShowMessage(string msg, float duration) => queue.Enqueue(new AToast { msg = msg, duration = duration, requestTime = Clock.unscaledTime });

    public override void Update()
    {
        // A message asked for at 10 s and reached at 12.5 s is dropped, and the loop tries the
        // next in the same frame.
        while (!isShowing && queue.TryDequeue(out AToast next))
            if (Clock.unscaledTime - next.requestTime <= TooOld) StartTask(Show(next));
    }

    IEnumerator Show(AToast toast)
    {
        isShowing = true;
        foreach (Transform child in CUtils.GetChildren(transform)) child.gameObject.SetActive(true);
        messageTransform.gameObject.SetText(toast.msg);
        GetComponent<Animator>().SetBool("show", true);
        yield return Wait.RealSeconds(toast.duration);
        GetComponent<Animator>().SetBool("show", false);
        // Lets Update take the next message; the children stay active.
        isShowing = false;
    }
}
