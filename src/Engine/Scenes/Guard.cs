using System.Threading.Tasks;

namespace Engine;

/// <summary>Runs a call whose failure must not stop the engine: it is logged, and the frame goes on.</summary>
public static class Guard
{
    public static bool Run(Action call, EngineObject about = null)
    {
        try { call(); return true; }
        catch (Exception e) { Log.Exception(e, about); return false; }
    }

    public static bool Run<T>(Action<T> call, T value, EngineObject about = null)
    {
        try { call(value); return true; }
        catch (Exception e) { Log.Exception(e, about); return false; }
    }

    /// <summary>For a call that answers: who fails is logged and gives the other answer.</summary>
    public static T Ask<T>(Func<T> call, T otherwise, EngineObject about = null)
    {
        try { return call(); }
        catch (Exception e) { Log.Exception(e, about); return otherwise; }
    }

    /// <summary>Tells each listener of an event, whatever the ones before it did.</summary>
    /// <param name="listeners">None is fine.</param>
    /// <param name="call">Calls one of them.</param>
    /// <param name="about">Whose event it is.</param>
    public static void Each<T>(T listeners, Action<T> call, EngineObject about = null) where T : Delegate
    {
        foreach (T one in Delegate.EnumerateInvocationList(listeners)) Run(call, one, about);
    }

    public static void Each(Action listeners) => Each(listeners, static one => one());

    /// <summary>For a call that awaits: also what fails later is logged. Nobody need wait for it.</summary>
    public static async Task Run(Func<Task> call)
    {
        try { await call(); }
        catch (Exception e) { Log.Exception(e); }
    }
}
