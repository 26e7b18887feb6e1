/*
 * Carries out one HTTP exchange: builds the message, sends it, notes status and headers, then
 * passes the body to Receive. Failures leave as exceptions, which Run turns into a network error;
 * an answer of 400 or above is read to its end and only then described in error. The counts sent
 * and toSend feed uploadProgress while the body goes out. The token of stop ends both the sending
 * and the reading, on Abort as on a timeout.
 */
using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Security;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

public sealed partial class WebRequest
{
    /// <summary>
    /// One client keeps its connections for reuse. Its own time limit is off because Run sets the
    /// limit through stop.
    /// </summary>
    static readonly HttpClient shared = new(MakeHandler(null)) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>
    /// Connections are renewed after five minutes, so a changed DNS entry is noticed.
    /// </summary>
    static SocketsHttpHandler MakeHandler(Func<byte[], bool> check)
    {
        // Cookies go only where the caller puts them.
        var handler = new SocketsHttpHandler { UseCookies = false, PooledConnectionLifetime = TimeSpan.FromMinutes(5) };
        // The check can only refuse: it is asked after the normal validation found no errors, and
        // cannot let a failed certificate through.
        if (check is not null)
            handler.SslOptions.RemoteCertificateValidationCallback =
                (_, certificate, _, errors) => errors == SslPolicyErrors.None && certificate is not null && check(certificate.GetRawCertData());
        return handler;
    }

    async Task Exchange()
    {
        // A check of its own needs a connection of its own: certificates are looked at once a connection.
        HttpClient client = certificateCheck is null ? shared : new HttpClient(MakeHandler(certificateCheck)) { Timeout = Timeout.InfiniteTimeSpan };
        try
        {
            using HttpRequestMessage message = MakeMessage();
            using HttpResponseMessage answer = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            // The head of the answer is here, so the upload counts as finished whatever the pieces
            // added up to.
            sent = toSend;
            headers = HeadersOf(answer);
            // Set before the redirect test, so status and headers can still be read when that
            // throws.
            status = (int)answer.StatusCode;
            // Those that could be followed were: this one leads to itself, or from an encrypted address to a plain one.
            if (status is 301 or 302 or 303 or 307 or 308) throw new HttpRequestException("The server sends the request on to where it may not go: " + answer.Headers.Location);
            await using Stream body = await answer.Content.ReadAsStreamAsync(stop.Token);
            await Receive(body, answer.Content.Headers.ContentLength);
            if (isHttpError) error = status + " " + answer.ReasonPhrase;
        }
        finally
        {
            // The shared client must outlive this request; only one made for a certificate check
            // ends here.
            if (client != shared) client.Dispose();
        }
    }

    HttpRequestMessage MakeMessage()
    {
        var message = new HttpRequestMessage(new HttpMethod(method), url) { Version = HttpVersion.Version11 };
        if (makeBody is not null)
        {
            HttpContent body = makeBody();
            toSend = body.Headers.ContentLength ?? 0;
            message.Content = new Counted(body, count => sent += count);
            // Counted reports no length of its own, so the length is either set here or replaced
            // by chunks.
            if (chunkedTransfer) message.Headers.TransferEncodingChunked = true;
            else message.Content.Headers.ContentLength = toSend;
        }
        foreach ((string name, string value) in ownHeaders)
        {
            // Content headers such as Content-Type are refused by the message and replace the one
            // on the body. Without a body they are dropped.
            if (message.Headers.TryAddWithoutValidation(name, value) || message.Content is null) continue;
            message.Content.Headers.Remove(name);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }

    static Dictionary<string, string> HeadersOf(HttpResponseMessage answer)
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach ((string name, IEnumerable<string> values) in answer.Headers) found[name] = string.Join(",", values);
        foreach ((string name, IEnumerable<string> values) in answer.Content.Headers) found[name] = string.Join(",", values);
        return found;
    }

    /// <summary>Sends a body in pieces and counts them.</summary>
    sealed class Counted : HttpContent
    {
        const int Piece = 1 << 14;
        readonly HttpContent body;
        readonly Action<int> count;

        public Counted(HttpContent body, Action<int> count)
        {
            this.body = body;
            this.count = count;
            // Keeps the Content-Type, whose boundary a multipart form needs; the length is left to
            // MakeMessage.
            foreach ((string name, IEnumerable<string> values) in body.Headers)
                if (name != "Content-Length") Headers.TryAddWithoutValidation(name, values);
        }

        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext context)
        {
            byte[] all = await body.ReadAsByteArrayAsync();
            // 40000 bytes go out as 16384, 16384 and 7232, each counted after its write.
            for (int at = 0; at < all.Length; at += Piece)
            {
                int size = Math.Min(Piece, all.Length - at);
                await stream.WriteAsync(all.AsMemory(at, size));
                count(size);
            }
        }

        protected override bool TryComputeLength(out long length)
        {
            length = 0;
            return false;
        }
    }
}
