namespace RunAndShootEnter;

/// <summary>The clock that neither slow motion nor a pause stops.</summary>
public static class RealTime
{
    public static float time => (float)Clock.unscaledTime;
    public static float deltaTime => Clock.unscaledDeltaTime;
}
