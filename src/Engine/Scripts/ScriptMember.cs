namespace Engine;

/// <summary>A member made callable for scripts.</summary>
/// <param name="name">A text or the method itself, for error messages.</param>
/// <param name="arguments">How many it takes, if that is fixed and it returns one value at most; else -1.</param>
sealed record ScriptMember(object name, ScriptCallback call, int arguments = -1);
