using System.Threading;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Questions that may be asked of a source that is not there, too.</summary>
public static class VorqCancellationTokenSourceEX
{
    public static bool IsOK(this VorqCancellationTokenSource cts) => !IsCancel(cts);
    public static bool IsCancel(this VorqCancellationTokenSource cts) => cts is { IsCancellationRequested: true };
    public static CancellationToken GetToken(this VorqCancellationTokenSource cts) => cts?.Token ?? default;
}
