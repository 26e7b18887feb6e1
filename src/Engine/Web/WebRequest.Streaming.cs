using System.IO;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

public sealed partial class WebRequest
{
    /// <summary>How many pieces may wait for the main thread: a megabyte a frame, with the usual buffer.</summary>
    const int MostWaiting = 64;

    /// <summary>
    /// Hands the body to the receiver on the main thread. The request is done only after the receiver heard the end.
    /// </summary>
    async Task Stream(Stream from, long? length)
    {
        byte[] buffer = receiver.buffer;
        var room = new SemaphoreSlim(MostWaiting);
        if (length is { } known) Tell(() => receiver.ReceiveContentLength((int)Math.Min(known, int.MaxValue)));
        while (true)
        {
            await room.WaitAsync(stop.Token);
            byte[] piece = new byte[buffer.Length];
            int count = await from.ReadAsync(piece, stop.Token);
            if (count == 0) break;
            Tell(() =>
            {
                room.Release();
                Buffer.BlockCopy(piece, 0, buffer, 0, count);
                bytesReceived += count;
                if (!receiver.ReceiveData(buffer, count)) Abort();
            });
        }
        var end = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Tell(() =>
        {
            try { receiver.CompleteContent(); }
            finally { end.SetResult(); }
        });
        await end.Task.WaitAsync(stop.Token);
    }

    // After the end of the game that asked nobody takes the pieces any more.
    void Tell(Action action) => Dispatcher.PostAsHost(() =>
    {
        if (stop.IsCancellationRequested) return;
        if (scope is { isOpen: false }) Abort();
        else if (scope is null) action();
        else scope.Run(action);
    });
}
