using System.Collections;

namespace Quenmoor;

/// <summary>What a running game needs in each frame: objects to update, events, commands and stepwise tasks.</summary>
public class BaseScene : IBaseScene
{
    /// <summary>They are updated from the next <see cref="Update"/> on.</summary>
    readonly List<SceneObject> preContainer = new();
    readonly IIndexContainer<SceneObject> updateContainer = new UpdateContainer();
    readonly INotifyController notifyController = new NotifyController();
    readonly EventLoop loop = new();
    SceneCoroutineMono runner;

    public BaseScene() => SceneName = GetType().Name;

    public virtual string SceneName { get; set; }

    /// <summary>Without one no task starts.</summary>
    public virtual SceneCoroutineMono SceneCoroutine { set => runner = value; }

    /// <summary>Ends the tasks. The objects stay: they are the game's.</summary>
    public virtual void Destroy()
    {
        StopAllCoroutines();
        OnDestroy();
    }

    /// <summary>Objects first, then the posted events, also those that their handlers post. Commands wait for their own call.</summary>
    public virtual void Update()
    {
        foreach (SceneObject obj in preContainer)
        {
            obj.waitsIn = null;
            if (!obj.IsDestroyed) updateContainer.Add(obj);
        }
        preContainer.Clear();
        foreach (SceneObject obj in updateContainer) ((IUpdate)obj).Update();
        while (loop.GetEvent() is { } evt) loop.SendEvent(evt);
    }

    public virtual void AddToUpdateController(SceneObject obj)
    {
        obj.waitsIn = this;
        preContainer.Add(obj);
    }

    public virtual void RemoveFromUpdateController(SceneObject obj)
    {
        if (obj.m_innerUpdateIndex == -1) return;
        updateContainer.Remove(obj);
        obj.m_innerUpdateIndex = -1;
    }

    public virtual void AddToNotifyController(SceneObject obj) => notifyController.Add(obj);
    public virtual void RemoveFromNotifyController(SceneObject obj) => notifyController.Remove(obj);

    public virtual void AddEvent(Type type, Action<BaseEvent> handler) => loop.AddEvent(type, handler);
    public virtual void RemoveEvent(Type type, Action<BaseEvent> handler) => loop.RemoveEvent(type, handler);
    public virtual void SendEvent(BaseEvent evt) => loop.SendEvent(evt);
    public virtual void PostEvent(BaseEvent evt) => loop.PostEvent(evt);

    public virtual void SendCmd(ICommand command) => notifyController.SendCmd(command);
    public virtual void PostCmd(ICommand command) => notifyController.PostCmd(command);
    public virtual void DispatchCmd() => notifyController.DispatchCmd();
    public virtual void InitChainPoints(List<string> names) => notifyController.InitChainPoints(names);

    /// <returns>Null without a runner.</returns>
    public virtual RunningTask StartCoroutine(IEnumerator routine) => runner != null ? runner.StartTask(routine) : null;

    public virtual void StopCoroutine(IEnumerator routine)
    {
        if (runner != null) runner.StopTask(routine);
    }

    public virtual void StopCoroutine(RunningTask handle)
    {
        if (runner != null) runner.StopTask(handle);
    }

    public virtual void StopAllCoroutines()
    {
        if (runner != null) runner.StopTasks();
    }

    public virtual void MemoryReport(string filePath) => new MemoryDetector(preContainer, updateContainer, loop).MemoryReport(filePath);

    /// <summary>The engine has loaded a scene while this one is the current one.</summary>
    public virtual void Init() { }

    public virtual void OnDestroy() { }
}
