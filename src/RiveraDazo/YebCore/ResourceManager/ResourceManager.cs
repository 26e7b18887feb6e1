/*
 * Passes start, stop, update and stop-by-name on to one task list that the whole program shares,
 * so a stop by name reaches tasks whichever caller queued them.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>The same as <see cref="AssetEditorManager"/> for what is loaded ahead.</summary>
public static class ResourceManager
{
    /// <summary>
    /// The list gets its timer functions and its test for a finished request as delegates, so it
    /// depends on neither directly.
    /// </summary>
    static readonly LoadAsyncTasks<EngineRequest> m_taskList = new((interval, callback) => Timers.Add(interval, 0, callback), Timers.Remove, request => request.isDone);

    public static void Preload(List<string> resNameList, string name, Action doneCall) { }
    public static T LoadResource<T>(string resName) where T : EngineObject => null;

    public static void StartPreload() => m_taskList.Start();
    public static void StopPreload() => m_taskList.Stop();
    public static void UpdatePreload(object param) => m_taskList.Update(param);
    public static void StopPreloadTaskByName(string name) => m_taskList.StopByName(name);
}
