using System.IO;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>The connections of all requests here.</summary>
static class WebConnections
{
    /// <summary>Server certificates pass the platform's own checks. Each request sees to its time by itself.</summary>
    public static readonly HttpClient client = new(new SocketsHttpHandler { UseCookies = false, MaxConnectionsPerServer = 32 }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Gets a file while the calling thread waits.</summary>
    /// <param name="milliseconds">How long to wait for the answer, and again for each piece of it.</param>
    /// <param name="most">When more bytes than these have come, the rest is left where it is.</param>
    /// <returns>No body unless the server sent the file.</returns>
    public static (HttpStatusCode status, byte[] body) Get(string url, int milliseconds, int pieceSize, long most, CancellationToken stop) =>
        Background.WaitFor(() => Fetch(url, milliseconds, pieceSize, most, stop));

    static async Task<(HttpStatusCode, byte[])> Fetch(string url, int milliseconds, int pieceSize, long most, CancellationToken stop)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        limit.CancelAfter(milliseconds);
        using HttpResponseMessage answer = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, limit.Token);
        if (answer.StatusCode is not (HttpStatusCode.OK or HttpStatusCode.PartialContent)) return (answer.StatusCode, null);
        using Stream body = await answer.Content.ReadAsStreamAsync(limit.Token);
        var received = new MemoryStream();
        byte[] piece = new byte[pieceSize];
        while (received.Length <= most)
        {
            limit.CancelAfter(milliseconds);
            int count = await body.ReadAsync(piece, limit.Token);
            if (count == 0) break;
            received.Write(piece, 0, count);
        }
        return (answer.StatusCode, received.ToArray());
    }
}
