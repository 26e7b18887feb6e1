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

    /// <summary>For a call that awaits: also what fails later is logged. Nobody need wait for it.</summary>
    public static async Task Run(Func<Task> call)
    {
        try { await call(); }
        catch (Exception e) { Log.Exception(e); }
    }
}
