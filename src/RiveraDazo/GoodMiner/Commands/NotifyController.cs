namespace Quenmoor;

/// <summary>The commands of a scene: the chains see each first, then the observers, then it is carried out.</summary>
public class NotifyController : INotifyController
{
    readonly IObserverController observerController = new ObserverController();
    readonly IChainController chainController = new ChainController();
    readonly Queue<ICommand> cmdQue = new(128);
    bool IsDispatching;

    public void InitChainPoints(List<string> names) => chainController.InitChainPoints(names);

    public void Add(SceneObject obj)
    {
        if (obj is not INotify) return;
        if (obj.m_chainpoint is null) observerController.Add(obj);
        else chainController.Add(obj);
    }

    public void Remove(SceneObject obj)
    {
        if (obj is not INotify) return;
        chainController.Remove(obj);
        if (obj.m_chainpoint is null && obj.m_innerObserverIndex != -1) observerController.Remove(obj);
    }

    /// <summary>At once, and then what was posted before.</summary>
    public void SendCmd(ICommand command)
    {
        Handle(command);
        DispatchCmd();
    }

    /// <summary>Waits for the next <see cref="DispatchCmd"/> or <see cref="SendCmd"/>; frames do not carry it out.</summary>
    public void PostCmd(ICommand command) => cmdQue.Enqueue(command);

    public void DispatchCmd()
    {
        if (IsDispatching) return;
        IsDispatching = true;
        try
        {
            while (cmdQue.TryDequeue(out ICommand command)) Handle(command);
        }
        finally { IsDispatching = false; }
    }

    void Handle(ICommand command)
    {
        chainController.ChainNotify(command);
        observerController.ObserverNotify(command);
        command.Excute();
    }
}
