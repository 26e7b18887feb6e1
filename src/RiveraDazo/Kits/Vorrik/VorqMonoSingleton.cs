/*
 * Finds or creates the manager of type T for a copy C and holds callbacks until it is ready. The
 * getter caches its result in a static field, separate for each pair of C and T.
 * SetAysncInitBool(true) runs the waiting callbacks, and RegisterOnAsyncInited runs them at once
 * if no waiting is needed. OnDestroy closes the getter until OnApplicationQuit opens it again.
 */
namespace RiveraDazo.Kits.Vorrik;

/// <summary>A manager; each names its own class as T.</summary>
[ClassOrder(-40)]
public abstract class VorqMonoSingleton<C, T> : VorqManager<C>, IVorqAsync where C : ICopy where T : VorqMonoSingleton<C, T>
{
    static T _instance;
    static bool applicationIsQuitting;

    readonly Waiting onAsyncInited = new();

    public bool isAsyncInited { get; set; }

    /// <summary>The one on the game, else a new one that outlives scenes. None once one was destroyed.</summary>
    protected static T _Instance
    {
        get
        {
            if (applicationIsQuitting) return null;
            if (_instance != null) return _instance;
            T[] found = VorqGame<C>.Instance.Find<T>(C.instances);
            if (found.Length > 0) return _instance = found[0];
            _instance = (T)new GameObject("(singleton) " + Named<C, T>.type.FullName).AddComponent(Named<C, T>.type);
            Persist(_instance.gameObject);
            return _instance;
        }
    }

    public void SetAysncInitBool(bool bo)
    {
        isAsyncInited = bo;
        if (needAysncInit && VorqGame<C>.Instance != null) VorqGame<C>.SetInitBool(this, bo);
        if (bo) onAsyncInited.Run();
    }

    public void RegisterOnAsyncInited(Action a)
    {
        onAsyncInited.Add(a);
        if (!needAysncInit || isAsyncInited) onAsyncInited.Run();
    }

    public override void OnDestroy()
    {
        // Leaves the bus even if _eventSuber is false, unlike the base.
        LeaveBus();
        applicationIsQuitting = true;
    }

    public override void OnApplicationQuit()
    {
        // Statics outlive the objects, so both are reset for a next run in the same process.
        _instance = null;
        applicationIsQuitting = false;
    }
}
