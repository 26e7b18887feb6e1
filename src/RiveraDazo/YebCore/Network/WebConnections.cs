using System.Net.Http;
using System.Threading;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;

/// <summary>The connections of all requests here.</summary>
static class WebConnections
{
    /// <summary>Server certificates pass the platform's own checks. Each request sees to its time by itself.</summary>
    public static readonly HttpClient client = new(new SocketsHttpHandler { UseCookies = false, MaxConnectionsPerServer = 32 }) { Timeout = Timeout.InfiniteTimeSpan };
}
