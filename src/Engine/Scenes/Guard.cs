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
}
