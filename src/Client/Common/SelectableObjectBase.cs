/*
 * A touch tells onTouchedDown at once; if onTouch has a listener, a task then swells and shrinks
 * the object and tells onTouch at the end. Awake notes the resting scale, which each pop starts
 * from and returns to. _currentCoroutine holds the latest pop, so that a new touch can stop it
 * first.
 */
using System.Collections;

namespace Ostrel.Common;

/// <summary>Pops when it is touched, and then tells its id.</summary>
[ScriptSlots]
public class SelectableObjectBase : Component
{
    const float PopSeconds = 0.2f, PopScale = 1.2f;

    public delegate void OnTouchHander(int id);

    public OnTouchHander onTouch, onTouchedDown;
    [Stored] int _objectId;
    Vector3 _originScale = Vector3.one;
    RunningTask _currentCoroutine;

    public int ObjectId { get => _objectId; set => _objectId = value; }

    public override void Awake() => _originScale = transform.localScale;

    public void OnTouched()
    {
        Guard.Each(onTouchedDown, tell => tell(ObjectId), this);
        if (onTouch is null) return;
        _currentCoroutine?.Stop();
        _currentCoroutine = StartTask(ObjectTouched(PopSeconds, _originScale.x * PopScale));
    }

    public IEnumerator ObjectTouched(float fTime, float scale)
    {
        Log.Info("0SelectableObject ObjectTouched:" + ObjectId);
        Vector3 big = Vector3.one * scale;
        for (float elapsed = Clock.deltaTime; elapsed <= fTime; elapsed += Clock.deltaTime)
        {
            // With fTime 0.2 the first 0.1 s grows and the rest shrinks: 0.05 s is halfway up,
            // 0.15 s halfway back.
            transform.localScale = elapsed <= fTime / 2
                ? Vector3.Lerp(_originScale, big, elapsed * 2 / fTime)
                : Vector3.Lerp(big, _originScale, (elapsed - fTime / 2) * 2 / fTime);
            yield return null;
        }
        // Frames seldom end exactly on fTime, so the resting scale is set outright.
        transform.localScale = _originScale;
        Log.Info("SelectableObject ObjectTouched:" + ObjectId);
        onTouch?.Invoke(ObjectId);
    }

    public override void OnDisable() => _currentCoroutine = null;
}
