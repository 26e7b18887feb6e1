/*
 * Plays the server side of a mail conversation on the loopback address and records what it hears.
 * The constructor starts Accept in the background, which hands one connection at a time to Talk,
 * so a second client waits until the first is done. Talk answers line by line and fills the two
 * queues, which a test can read from its own thread meanwhile. Dispose stops the listener, and
 * that ends the loop in Accept.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Threading.Tasks;

namespace Server;

/// <summary>Takes mails and keeps them, for tests of reports.</summary>
public sealed class MailServer : IDisposable
{
    readonly TcpListener listener;
    readonly X509Certificate2 certificate;

    /// <summary>What clients said, without the mails themselves.</summary>
    public readonly ConcurrentQueue<string> commands = new();
    public readonly ConcurrentQueue<string> mails = new();

    /// <summary>Refuses each mail after it came.</summary>
    public bool full;

    /// <summary>Takes the call and never says a word.</summary>
    public bool silent;

    public int port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <param name="certificate">With one, the server offers to encrypt.</param>
    public MailServer(X509Certificate2 certificate = null)
    {
        this.certificate = certificate;
        // Port 0 lets the system pick a free one, which the port property then reports.
        listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Task.Run(Accept);
    }

    async Task Accept()
    {
        // A broken connection or failed handshake ends one conversation only; a failing or
        // disposed listener ends the loop.
        while (true)
            try
            {
                using TcpClient client = await listener.AcceptTcpClientAsync();
                await Talk(client.GetStream());
            }
            catch (Exception e) when (e is IOException or AuthenticationException) { }
            catch (Exception e) when (e is SocketException or ObjectDisposedException) { return; }
    }

    async Task Talk(Stream stream)
    {
        var reader = new StreamReader(stream, Encoding.UTF8);
        // Uses the variable, not its first value, so replies are encrypted once STARTTLS has
        // replaced the stream.
        async Task Say(string text) => await stream.WriteAsync(Encoding.ASCII.GetBytes(text + "\r\n"));
        if (!silent) await Say("220 ready");
        while (await reader.ReadLineAsync() is { } line)
        {
            commands.Enqueue(line);
            switch (line.Split(' ')[0].ToUpperInvariant())
            {
                case "EHLO":
                    // A hyphen after the code says that more lines follow; the last line has a
                    // space.
                    await Say("250-localhost\r\n" + (certificate is null ? "" : "250-STARTTLS\r\n") + "250 AUTH LOGIN");
                    break;
                case "STARTTLS":
                    // Must go out unencrypted, as the client starts its handshake only after this
                    // reply.
                    await Say("220 go on");
                    var encrypted = new SslStream(stream);
                    await encrypted.AuthenticateAsServerAsync(certificate);
                    (stream, reader) = (encrypted, new StreamReader(encrypted, Encoding.UTF8));
                    break;
                case "AUTH":
                    await Say("334 UGFzc3dvcmQ6");
                    // The line after AUTH is the client's answer, so it is recorded without being
                    // treated as a command.
                    commands.Enqueue(await reader.ReadLineAsync());
                    await Say("235 welcome");
                    break;
                case "DATA":
                    await Say("354 write");
                    var mail = new StringBuilder();
                    while (await reader.ReadLineAsync() is { } part and not ".") mail.Append(part).Append('\n');
                    // The mail is read to its closing dot even when refused, or its lines would be
                    // taken for commands.
                    if (!full) mails.Enqueue(mail.ToString());
                    await Say(full ? "552 no room" : "250 taken");
                    break;
                // Other recipients fall through to the default and are accepted.
                case "RCPT" when line.Contains("nobody"):
                    await Say("550 unknown here");
                    break;
                case "QUIT":
                    await Say("221 bye");
                    return;
                default:
                    await Say("250 fine");
                    break;
            }
        }
    }

    public void Dispose() => listener.Dispose();
}
