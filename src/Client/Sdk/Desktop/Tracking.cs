using System.Runtime.CompilerServices;

namespace Ostrel.Sdk;

/// <summary>What the phone would send to statistics services goes to the log instead, one line a call.</summary>
static class Tracking
{
    public static void Write(object[] values, [CallerMemberName] string name = null) => Log.Info("Tracked " + name + (values.Length == 0 ? "" : ": " + string.Join(" | ", values)));
}
