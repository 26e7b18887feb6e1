using System.Collections;

namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Frames and stepwise tasks for what is no component.</summary>
public class MonoMgr : BaseManager<MonoMgr>
{
    readonly MonoController controller;
    readonly GameObject obj;

    public MonoMgr()
    {
        obj = new GameObject("MonoManager");
        controller = obj.AddComponent<MonoController>();
    }

    /// <summary>A call stands in the row once, however often it is added.</summary>
    public void AddUpdate(Action fun)
    {
        controller.UpdateAction -= fun;
        controller.UpdateAction += fun;
    }

    public void RemoveUpdate(Action fun) => controller.UpdateAction -= fun;
    public RunningTask StartCoroutine(IEnumerator routine) => controller.StartTask(routine);

    public void OnDestroy()
    {
        DestroyNow(obj);
        Instance = null;
    }
}
