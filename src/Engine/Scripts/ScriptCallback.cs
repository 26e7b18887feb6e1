namespace Engine;

/// <summary>
/// A native function that works on the script stack itself: arguments stand at 1 and up, results are pushed, their number
/// is returned. The state is the calling one, maybe a coroutine's. What it throws becomes a script error.
/// </summary>
public delegate int ScriptCallback(ScriptState state);
