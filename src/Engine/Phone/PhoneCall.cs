namespace Engine;

/// <summary>A recorded call: "full.Class.method", its arguments, and the thread it came on.</summary>
public sealed record PhoneCall(string name, object[] arguments, int thread, bool onMainThread);
