using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace ZizedOzoziru.QoppCore;

/// <summary>Loads what lies in the client's own resources ahead.</summary>
public static class ResourceManager
{
    static readonly LoadAsyncTasks<AssetRequest> m_taskList = new((interval, callback) => TimerUtils.Add(interval, 0, callback), TimerUtils.Remove, request => request.isDone);

    /// <param name="resNameList">Below the resources, without their endings.</param>
    /// <param name="name">For <see cref="StopPreloadTaskByName"/>.</param>
    /// <param name="doneCall">Called when all are there.</param>
    public static void Preload(List<string> resNameList, string name, Action doneCall)
    {
        var task = new LoadAsyncTask<AssetRequest> { name = name, doneCall = doneCall };
        task.requestList.AddRange(resNameList.Select(resName => Resources.LoadLater(resName)));
        m_taskList.Add(task);
    }

    public static void StartPreload() => m_taskList.Start();
    public static void StopPreload() => m_taskList.Stop();
    public static void UpdatePreload(object param) => m_taskList.Update(param);
    public static void StopPreloadTaskByName(string name) => m_taskList.StopByName(name);
}
