using System.Collections.Concurrent;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Threading.Tasks;

namespace Server;

/// <summary>Listens on this machine and talks to each client on its own.</summary>
/// <param name="port">0 takes a free one.</param>
public abstract class LocalServer(int port) : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, port);
    readonly ConcurrentDictionary<TcpClient, bool> known = new();

    public int port => ((IPEndPoint)listener.LocalEndpoint).Port;
    protected ICollection<TcpClient> clients => known.Keys;

    /// <summary>How many clients are connected.</summary>
    public int clientCount => known.Count;

    /// <summary>For the end of a constructor: clients may come at once.</summary>
    protected void Begin()
    {
        listener.Start();
        _ = Task.Run(Accept);
    }

    async Task Accept()
    {
        while (true)
        {
            TcpClient client;
            try { client = await listener.AcceptTcpClientAsync(); }
            catch (Exception e) when (e is SocketException or ObjectDisposedException) { return; }
            client.NoDelay = true;
            known[client] = true;
            _ = Task.Run(() => Serve(client));
        }
    }

    async Task Serve(TcpClient client)
    {
        try { await Talk(client); }
        // Clients that break off or send rubbish are dropped.
        catch (Exception e) when (e is IOException or SocketException or ObjectDisposedException or AuthenticationException or ArgumentException) { }
        finally
        {
            known.TryRemove(client, out _);
            client.Dispose();
        }
    }

    /// <summary>Ends when the connection does.</summary>
    protected abstract Task Talk(TcpClient client);

    public void Dispose()
    {
        listener.Dispose();
        foreach (TcpClient client in clients) client.Dispose();
    }
}
