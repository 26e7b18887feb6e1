/*
 * Carries a request's bytes over TCP inside TLS, blocking or with callbacks. Connect must come
 * first: it makes the client and the stream that sending, receiving and Close use, and its
 * callback form also makes the running record that the other callback forms need. Blocking calls
 * let exceptions out, while callback ones record the error in the base class.
 */
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Ostrel.Base;

/// <summary>A connection that is encrypted and whose server shows who it is.</summary>
[ScriptSlots]
public class HttpsSocket : WebRequest
{
    TcpClient client;
    SslStream stream;

    public static bool ValidateServerCertificate(object sender, X509Certificate certificate, X509Chain chain, SslPolicyErrors sslPolicyErrors) => sslPolicyErrors == SslPolicyErrors.None;

    /// <summary>
    /// The field is set before connecting, so Close can release the client even after a failed
    /// attempt. Both timeouts bound blocking calls only.
    /// </summary>
    TcpClient Make() => client = new() { SendTimeout = milliseconds, ReceiveTimeout = milliseconds };

    /// <summary>
    /// The true leaves the network stream open when this one is disposed, which is why Close also
    /// closes the client.
    /// </summary>
    SslStream Wrap() => stream = new(client.GetStream(), true, ValidateServerCertificate, ChooseOwn) { ReadTimeout = milliseconds, WriteTimeout = milliseconds };

    /// <summary>They name the player, so only a server that has shown who it is gets one.</summary>
    static X509Certificate ChooseOwn(object sender, string host, X509CertificateCollection own, X509Certificate server, string[] issuers)
    {
        // The handshake may ask before the server's certificate is there; null then means that
        // none is offered.
        if (own.Count == 0 || server is null) return null;
        using var shown = new X509Certificate2(server);
        if (!shown.MatchesHostname(host) || !new AcceptAllCert().ValidateCertificate(shown.RawData)) return null;
        // An empty issuer list means the server named no preference, so the first certificate with
        // a private key will do.
        return own.OfType<X509Certificate2>().FirstOrDefault(one => one.HasPrivateKey && (issuers.Length == 0 || issuers.Contains(one.Issuer)));
    }

    static X509CertificateCollection OwnCertificates()
    {
        using var store = new X509Store(StoreName.My, StoreLocation.CurrentUser);
        store.Open(OpenFlags.ReadOnly);
        return store.Certificates;
    }

    public override bool Connect(Uri uri, Task task)
    {
        Make().Connect(uri.Host, uri.Port);
        Wrap().AuthenticateAsClient(uri.Host, OwnCertificates(), SslProtocols.None, false);
        return stream.IsAuthenticated;
    }

    public override int SendData(byte[] data, int offset, int size)
    {
        stream.Write(data, offset, size);
        stream.Flush();
        return size;
    }

    public override int RecvData(byte[] buffer, int offset, int size) => stream.Read(buffer, offset, size);

    public override bool Connect(Uri uri, Task task, AsyncCallback callback)
    {
        running = new() { Uri = uri };
        // Runs when the handshake ends, and so reports the whole connection to the caller, not
        // just the TCP part.
        AsyncCallback shaken = Ending(result => stream.EndAuthenticateAsClient(result));
        return Begin(callback, () => Make().BeginConnect(uri.Host, uri.Port, Apart(connected =>
        {
            // This runs after the outer Begin has returned, so it needs its own Begin to catch a
            // failed connection.
            bool isShaking = Begin(callback, () =>
            {
                client.EndConnect(connected);
                Wrap().BeginAuthenticateAsClient(uri.Host, OwnCertificates(), SslProtocols.None, false, shaken, running);
            });
            // No handshake is under way that could report back, so the caller hears of the failure
            // here.
            if (!isShaking) callback(connected);
        }), running));
    }

    public override bool SendData(byte[] data, int offset, int size, AsyncCallback callback)
    {
        // EndWrite gives no count, so the length is noted beforehand.
        running.RetLength = size;
        return Begin(callback, () => stream.BeginWrite(data, offset, size, Ending(result => stream.EndWrite(result)), running));
    }

    public override bool RecvData(byte[] buffer, int offset, int size, AsyncCallback callback) =>
        Begin(callback, () => stream.BeginRead(buffer, offset, size, Ending(result => running.RetLength = stream.EndRead(result)), running));

    public override void Close()
    {
        stream?.Dispose();
        client?.Close();
        base.Close();
    }
}
