/// <summary>Marks for a profiler; they do nothing in a player's client.</summary>
[ScriptSlots]
public static class ProfilerHelper
{
    public static void BeginSample(string key) { }
    public static void EndSample() { }
}
