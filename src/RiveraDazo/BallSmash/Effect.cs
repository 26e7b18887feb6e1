/*
 * Base of a timed change to an object. EffectProc hands it the target, calls Start once and then
 * Update each frame until IsEnd, and subclasses blend between two values by GetCoeff. That follows
 * a quarter of a sine wave, so half of the time already gives about 0.71 of the way.
 */
namespace BallSmash;

/// <summary>Something that happens to an object over some seconds, slower towards its end.</summary>
public class Effect
{
    public bool start;

    /// <summary>The following effect may run at the same time.</summary>
    public bool next;

    public float timeStart;

    /// <summary>Seconds; -1 when not given.</summary>
    public float effectTime = -1;

    public string targetObjName = "";
    public GameObject target, subTarget;
    public string fxName = "fx";

    public Effect() { }
    public Effect(float time) => effectTime = time;
    public Effect(float time, bool next) : this(time) => this.next = next;

    public virtual void Update() { }
    public virtual void onStart() { }

    public void Start()
    {
        start = true;
        timeStart = Clock.time;
        onStart();
    }

    public bool isStarted => start;
    /// <summary>
    /// With the time left at -1 this is true at once, so EffectProc gives such an effect a single
    /// Update.
    /// </summary>
    public bool IsEnd() => GetLifeTime() >= effectTime;
    public bool IsNext() => next;
    public float GetLifeTime() => start ? Clock.time - timeStart : 0;

    /// <summary>0 to 1.</summary>
    public float GetCoeff() => effectTime == -1 ? 0 : MathF.Sin((effectTime > 0 ? Maths.Clamp01(GetLifeTime() / effectTime) : 1) * MathF.PI / 2);

    public void SetTargetObj(GameObject target) => this.target = target;

    public GameObject GetTargetObj()
    {
        // Without a child's name the target itself is meant. A named child is searched for until
        // it is found, then kept; null comes back while there is none.
        if (string.IsNullOrEmpty(targetObjName) || target == null) return target;
        if (subTarget == null)
        {
            Transform child = target.transform.Find(targetObjName);
            subTarget = child == null ? null : child.gameObject;
        }
        return subTarget;
    }

    public void SetTargetObjName(string name) => targetObjName = name;
    public string GetTargetObjName() => targetObjName;
}
