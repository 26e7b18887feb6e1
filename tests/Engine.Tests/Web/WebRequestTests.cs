/*
 * Tests WebRequest against a small HTTP server that runs inside the test itself. The constructor
 * starts the server on a free local port, Serve hands each call to Answer on its own task, and
 * Answer sends back a line describing the request, so that the tests can read what arrived. Some
 * paths change the answer: /large, /missing and /slow. Finish sends a request and runs the host
 * until it is done, after which status, error and text can be read. Files, dead ports and TLS are
 * tested without this server.
 */
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine.Testing;

namespace Engine.Tests;

public class WebRequestTests : EngineTest
{
    /// <summary>
    /// More than twelve of the receiver's 16384-byte buffers, so the body has to come in several
    /// pieces.
    /// </summary>
    const int Large = 200_000;

    readonly HttpListener server;
    readonly string address;

    public WebRequestTests()
    {
        // Another program may take the free port in between; then the next one will do.
        for (int tries = 0; server is null; tries++)
        {
            // Port 0 lets the system choose a free one. It has to be released again before the
            // HttpListener can take it.
            var free = new TcpListener(IPAddress.Loopback, 0);
            free.Start();
            address = "http://localhost:" + ((IPEndPoint)free.LocalEndpoint).Port + "/";
            free.Stop();
            var candidate = new HttpListener();
            candidate.Prefixes.Add(address);
            // The field is set only after a successful start, which ends the loop. Five failures
            // are passed over; the sixth is thrown.
            try { candidate.Start(); server = candidate; }
            catch (HttpListenerException) when (tries < 5) { }
        }
        Task.Run(Serve);
    }

    public override void Dispose()
    {
        // Closing makes the waiting GetContextAsync throw, and that ends Serve.
        server.Close();
        base.Dispose();
    }

    async Task Serve()
    {
        while (server.IsListening)
        {
            HttpListenerContext call;
            try { call = await server.GetContextAsync(); }
            catch (Exception) { return; }
            // Not awaited, so that a call to /slow does not hold up the next one.
            _ = Task.Run(() => Answer(call.Request, call.Response));
        }
    }

    static void Answer(HttpListenerRequest ask, HttpListenerResponse answer)
    {
        // Method, type without its parameters, range and body, parted by blanks. What is absent
        // leaves its blanks standing, so a plain GET with a range reads "GET  bytes=0- ".
        byte[] body = Encoding.UTF8.GetBytes(ask.HttpMethod + " " + ask.ContentType?.Split(';')[0] + " " + ask.Headers["Range"] + " " + new StreamReader(ask.InputStream).ReadToEnd());
        if (ask.Url.AbsolutePath == "/large") body = new byte[Large];
        if (ask.Url.AbsolutePath == "/missing") answer.StatusCode = 404;
        // Longer than the one-second timeout that is tested against it.
        if (ask.Url.AbsolutePath == "/slow") Thread.Sleep(3000);
        answer.Headers["X-Game"] = "balls";
        try
        {
            answer.ContentLength64 = body.Length;
            answer.OutputStream.Write(body);
            answer.Close();
        }
        catch (Exception) { } // The client may have left.
    }

    WebRequest Finish(WebRequest request)
    {
        // A request must not count as done before it is sent.
        Assert.False(request.isDone);
        request.Send();
        Assert.True(host.RunReal(() => request.isDone));
        return request;
    }

    [Fact]
    public void A_get_brings_text_headers_and_status()
    {
        WebRequest get = WebRequest.Get(address + "any");
        get.SetHeader("Range", "bytes=0-");
        Finish(get);
        // The server writes X-Game and the test asks for x-game: header names are found in any
        // case.
        Assert.Equal((200, null, "GET  bytes=0- ", "balls", 1f), (get.status, get.error, get.text, get.responseHeaders["x-game"], get.progress));

        WebRequest missing = Finish(WebRequest.Get(address + "missing"));
        // An answer with a bad status is an HTTP error but not a network error, and its body can
        // still be read.
        Assert.Equal((404, "404 Not Found", true, false), (missing.status, missing.error, missing.isHttpError, missing.isNetworkError));
        Assert.StartsWith("GET", missing.text);
    }

    [Fact]
    public void Posts_carry_forms_parts_and_bytes()
    {
        var form = new Dictionary<string, string> { ["name"] = "a b", ["level"] = "3" };
        // The two blanks after the type stand around the missing range.
        Assert.Equal("POST application/x-www-form-urlencoded  name=a+b&level=3", Finish(WebRequest.Post(address, form)).text);

        WebRequest raw = WebRequest.Post(address, "{}"u8.ToArray());
        raw.SetHeader("Content-Type", "application/json");
        raw.chunkedTransfer = true;
        Assert.Equal("POST application/json  {}", Finish(raw).text);

        string parts = Finish(WebRequest.Post(address, [new WebPart("id", "7"u8.ToArray()), new WebPart("shot", "png"u8.ToArray(), "球\".png", "image/png")])).text;
        // The parts are checked singly, since the body also holds the boundary between them. The
        // quote in the file name arrives as %22, while 球 stays as it is.
        Assert.StartsWith("POST multipart/form-data", parts);
        Assert.Contains("Content-Type: image/png", parts);
        Assert.Contains("name=\"shot\"; filename=\"球%22.png\"", parts);
    }

    [Fact]
    public void Limits_aborts_and_dead_servers_are_network_errors()
    {
        WebRequest slow = WebRequest.Get(address + "slow");
        slow.timeout = 1;
        Finish(slow);
        // No answer came in time, so the status stays 0.
        Assert.Equal(("Request timeout", true, 0), (slow.error, slow.isNetworkError, slow.status));

        WebRequest aborted = WebRequest.Get(address + "slow").Send();
        aborted.Abort();
        Assert.True(host.RunReal(() => aborted.isDone));
        Assert.Equal("Request aborted", aborted.error);

        // Nothing is expected to listen on port 1, so the connection itself fails.
        Assert.True(Finish(WebRequest.Get("http://localhost:1/")).isNetworkError);
    }

    [Fact]
    public void Local_files_finish_while_the_main_thread_waits()
    {
        string path = Folders.persistent + "/list 1.txt";
        File.WriteAllText(path, "a,b");
        // The blank in the name must survive as a plain path and in both URL forms.
        foreach (string url in new[] { path, "file://" + path, "file:///" + path })
        {
            WebRequest file = WebRequest.Get(url).Send();
            // Spins without a single host step, so the request has to finish without help from the
            // main thread.
            Assert.True(SpinWait.SpinUntil(() => file.isDone, 5000));
            Assert.Equal(("a,b", 200), (file.text, file.status));
        }
        Assert.Contains("nothing.txt", Finish(WebRequest.Get("file:///nothing.txt")).error);
    }

    class Receiver : WebReceiver
    {
        public readonly List<string> heard = new();
        public int sum, stopAfter = int.MaxValue;
        public override void ReceiveContentLength(int length) => heard.Add("length " + length);
        /// <summary>
        /// Returning false ends the transfer. The buffer has the same length at each call, and only
        /// its first count bytes belong to the piece.
        /// </summary>
        public override bool ReceiveData(byte[] data, int count)
        {
            MainThread.Check();
            Assert.Equal(16384, data.Length);
            sum += count;
            return sum < stopAfter;
        }
        public override void CompleteContent() => heard.Add("end");
    }

    [Fact]
    public void A_receiver_hears_length_data_and_end_on_the_main_thread()
    {
        var receiver = new Receiver();
        WebRequest large = WebRequest.Get(address + "large");
        large.receiver = receiver;
        Finish(large);
        Assert.Equal(["length " + Large, "end"], receiver.heard);
        // With a receiver the data goes there alone: it is counted in bytesReceived, but bytes
        // stays empty.
        Assert.Equal((Large, Large, 0), (receiver.sum, large.bytesReceived, large.bytes.Length));

        // The total reaches 10 at once, so the receiver refuses early. The request then ends as a
        // network error and the receiver hears no end.
        var refusing = new Receiver { stopAfter = 10 };
        WebRequest stopped = WebRequest.Get(address + "large");
        stopped.receiver = refusing;
        Finish(stopped);
        Assert.True(stopped.isNetworkError);
        Assert.DoesNotContain("end", refusing.heard);
    }

    [Fact]
    public void A_certificate_that_nobody_vouches_for_is_refused_before_the_own_check()
    {
        // Name and dates fit, so the only thing wrong with the certificate is that it is signed by
        // itself.
        using var key = RSA.Create(2048);
        using X509Certificate2 made = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        Task.Run(async () =>
        {
            using TcpClient client = await listener.AcceptTcpClientAsync();
            using var secure = new SslStream(client.GetStream());
            try { await secure.AuthenticateAsServerAsync(made); }
            catch (Exception) { } // The client refuses, as it should.
        });
        bool asked = false;
        WebRequest request = WebRequest.Get("https://localhost:" + ((IPEndPoint)listener.LocalEndpoint).Port + "/");
        // Notes that it was asked and would also accept, so the failure below cannot come from
        // this check.
        request.certificateCheck = _ => asked = true;
        Finish(request);
        listener.Stop();
        Assert.True(request.isNetworkError);
        Assert.False(asked);
    }
}
