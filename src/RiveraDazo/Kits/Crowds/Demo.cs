/*
 * Fills a grid through the InstanceBatchManager on its own object, which knows each copy by a
 * plain object kept in _instanceHandles. Play adds the copies, waits, and picks by index in that
 * list which ones fall and go; OnDestroy hands back the whole list.
 */
using System.Collections;

namespace InstancedVAT;

/// <summary>A square of copies that stand; after a while every second one falls, and then goes.</summary>
public class Demo : Component
{
    const float Step = 1.8f;

    public InstanceVATPrefabV2 Prefab;
    readonly List<object> _instanceHandles = new();

    public override void Start() => StartTask(Play());

    IEnumerator Play()
    {
        var manager = GetComponent<InstanceBatchManager>();
        // 40 / 1.8 gives 23 steps each way, so 529 copies. As 23 is odd, every second one makes a
        // chequered pattern.
        for (float x = -20; x < 20; x += Step)
            for (float z = 25; z < 65; z += Step)
            {
                var handle = new object();
                _instanceHandles.Add(handle);
                manager.AddInstance(handle, true, gameObject.layer, ShadowCasting.On, true, Prefab);
                manager.SetWorldPos(handle, new Vector3(x, -32, z));
                manager.PlayAnimation(handle, Animator.Hash("Stand"), 1, float.NegativeInfinity);
            }
        yield return Wait.Seconds(5);
        for (int i = 1; i < _instanceHandles.Count; i += 2) manager.PlayAnimation(_instanceHandles[i], Animator.Hash("Dead"), 1, float.NegativeInfinity);
        yield return Wait.Seconds(5);
        for (int i = 1; i < _instanceHandles.Count; i += 2) manager.RemoveInstance(_instanceHandles[i]);
    }

    public override void OnDestroy()
    {
        var manager = GetComponent<InstanceBatchManager>();
        if (manager != null) _instanceHandles.ForEach(manager.RemoveInstance);
    }
}
