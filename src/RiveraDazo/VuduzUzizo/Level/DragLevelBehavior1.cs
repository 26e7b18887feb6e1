/*
 * Starts a looping pulse on frame and find, and stops both and solves the level when ONTARGET
 * comes. Start creates the pulses before it listens, so OnTarget has both to stop.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A frame and what is looked for pulse until something reaches its target.</summary>
public class DragLevelBehavior1 : LevelBehavior
{
    public GameObject frame, find;
    [NotStored] public ScaleComp sc, sc2;

    public override void Start()
    {
        base.Start();
        (sc, sc2) = (Pulse(frame), Pulse(find));
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
    }

    static ScaleComp Pulse(GameObject thing)
    {
        var holder = thing.AddComponent<ComponentMgr>();
        var pulse = new ScaleComp(holder) { isLoop = true, ScaleTime = 0.5f };
        // The pulse runs from the thing's own size, whatever it is, to the fixed scale 0.6, 0.6,
        // 1.
        Vector3 size = thing.transform.localScale;
        pulse.SetFromScale(size.x, size.y, size.z);
        pulse.SetToScale(0.6f, 0.6f, 1);
        holder.AddComponent(pulse);
        return pulse;
    }

    public override void OnDestroy()
    {
        // The listener must go with the level, or a later ONTARGET would still call this one.
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        base.OnDestroy();
    }

    void OnTarget(TargetController.TargetInfo info)
    {
        if (isStopped) return;
        sc.Stop();
        sc2.Stop();
        Solve();
    }
}
