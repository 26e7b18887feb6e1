/*
 * Serves the files below one folder over HTTP, plain or encrypted, and can spoil an answer in a
 * chosen way. Talk makes one reader for a connection and calls Answer until that returns false.
 * Answer reads a request, notes its path, asks the fault function what to do wrong, and leaves by
 * the first case that fits, so the order of the cases decides whether a fault, a missing file or a
 * range comes first. Head and Send build the answers.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.IO;
using System.IO.Compression;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Threading.Tasks;

namespace Server;

/// <summary>One address of the update service: files of a folder, with ranges, and with faults where somebody wants them. What is posted comes back, unless a file with the address and ".post" holds another answer.</summary>
public sealed class Mirror : LocalServer
{
    readonly string folder;
    readonly X509Certificate2 certificate;

    /// <summary>Asked for each request, from any thread.</summary>
    public Func<string, MirrorFault> fault = _ => MirrorFault.None;

    /// <summary>Where a cut answer ends, for its length with the header.</summary>
    public Func<int, int> cutAt = length => length / 2;

    /// <summary>Paths asked for, in order.</summary>
    public readonly ConcurrentQueue<string> requests = new();

    /// <param name="folder">Everything below it can be asked for.</param>
    /// <param name="port">0 takes a free one.</param>
    /// <param name="certificate">With one, connections are encrypted.</param>
    public Mirror(string folder, int port = 0, X509Certificate2 certificate = null) : base(port)
    {
        // The separator at the end makes the prefix test in Answer compare whole folder names:
        // with /data/files/ the path /data/files2/a does not match.
        this.folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        this.certificate = certificate;
        // Begin comes after the fields are set, as Talk reads the certificate and Answer the
        // folder.
        Begin();
    }

    protected override async Task Talk(TcpClient client)
    {
        Stream stream = client.GetStream();
        if (certificate is not null)
        {
            var encrypted = new SslStream(stream);
            await encrypted.AuthenticateAsServerAsync(certificate);
            stream = encrypted;
        }
        // Latin-1 turns one byte into one character, so Content-Length can count characters. The
        // reader buffers ahead, so one must last for the whole connection: a new one would lose
        // what is already read.
        var reader = new StreamReader(stream, Encoding.Latin1);
        while (await Answer(reader, stream)) { }
    }

    /// <summary>Answers one request; false when the connection is over.</summary>
    async Task<bool> Answer(StreamReader reader, Stream stream)
    {
        if ((await reader.ReadLineAsync())?.Split(' ') is not [var method, var address, ..]) return false;
        long? from = null, to = null;
        int posted = 0;
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
        {
            if (line.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase)) posted = int.Parse(line[15..], CultureInfo.InvariantCulture);
            if (!line.StartsWith("Range:", StringComparison.OrdinalIgnoreCase)) continue;
            // bytes=100-199 gives 100 and 199; bytes=100- leaves the end null, which later means
            // up to the last byte.
            string[] ends = line[(line.IndexOf('=') + 1)..].Split('-');
            from = long.Parse(ends[0], CultureInfo.InvariantCulture);
            if (ends[1].Length > 0) to = long.Parse(ends[1], CultureInfo.InvariantCulture);
        }
        // The query is cut off before unescaping, so an escaped question mark stays in the name:
        // /a%20b?x=1 asks for "a b".
        string path = Uri.UnescapeDataString(address.Split('?')[0]).TrimStart('/');
        requests.Enqueue(path);
        MirrorFault wrong = fault(path);
        string file = Path.GetFullPath(folder + path);
        if (method == "POST")
        {
            // The body must leave the reader even when a file answers, or the next call would take
            // it for a request line.
            char[] body = new char[posted];
            // Also for no letters it would wait until some come.
            if (posted > 0) await reader.ReadBlockAsync(body);
            file += ".post";
            if (!File.Exists(file)) return await Send(stream, "200 OK", Encoding.Latin1.GetBytes(body));
        }
        // These two come before the search for the file, so they also answer for paths that do not
        // exist.
        if (wrong == MirrorFault.Busy) return await Send(stream, "503 Service Unavailable", default);
        if (wrong == MirrorFault.Redirect) return await Send(stream, "302 Found", default, "Location: /" + path);
        if (!file.StartsWith(folder, StringComparison.Ordinal) || !File.Exists(file)) return await Send(stream, "404 Not Found", default);
        byte[] content = wrong == MirrorFault.WrongBody ? Encoding.UTF8.GetBytes("<html>Please log in</html>") : await File.ReadAllBytesAsync(file);
        // The length stays, and a range shows the error just when it reaches the last byte.
        if (wrong == MirrorFault.WrongByte) content[^1] ^= 1;
        if (wrong == MirrorFault.Silent)
        {
            await stream.WriteAsync(Head("200 OK", content.Length, null));
            return await reader.ReadLineAsync() is "";
        }
        if (wrong == MirrorFault.Endless)
        {
            // The loop below has no exit of its own; it ends when a write throws because the
            // client is gone.
            await stream.WriteAsync(Head("200 OK", long.MaxValue, null));
            while (true) await stream.WriteAsync(content);
        }
        if (wrong == MirrorFault.Negative)
        {
            await stream.WriteAsync(Head("200 OK", -content.Length, null));
            await stream.WriteAsync(content);
            return false;
        }
        if (wrong == MirrorFault.Partial) return await Send(stream, "206 Partial Content", content);
        if (wrong == MirrorFault.Zipped) return await Send(stream, "200 OK", Zip(content), "Content-Encoding: gzip");
        if (wrong == MirrorFault.Chunked)
        {
            // The chunk size is hexadecimal: 26 bytes are announced as 1a. The chunk of size 0
            // ends the body, so the connection can go on.
            await stream.WriteAsync(Encoding.ASCII.GetBytes(string.Create(CultureInfo.InvariantCulture, $"HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n{content.Length:x}\r\n")));
            await stream.WriteAsync(content);
            await stream.WriteAsync("\r\n0\r\n\r\n"u8.ToArray());
            return true;
        }
        // Without a range the comparison with null is false. In a file of 100 bytes, 100 is
        // already too far, as 99 is the last position.
        if (from >= content.Length && wrong != MirrorFault.WrongBody) return await Send(stream, "416 Range Not Satisfiable", default, "Content-Range: bytes */" + content.Length);
        string status = from is null || wrong == MirrorFault.WrongBody ? "200 OK" : "206 Partial Content";
        ReadOnlyMemory<byte> part = content;
        string range = null;
        if (status[0..3] == "206")
        {
            // Both ends count, and the last is held within the file: 10-500 of 100 bytes gives
            // last 99, so 90 bytes and "bytes 10-99/100".
            int last = (int)Math.Min(to ?? long.MaxValue, content.Length - 1);
            part = part[(int)from..(last + 1)];
            range = $"Content-Range: bytes {from}-{last}/{content.Length}";
        }
        if (wrong == MirrorFault.Longer)
        {
            byte[] longer = [.. Head(status, part.Length, range), .. part.Span, .. content];
            await stream.WriteAsync(longer);
            return false;
        }
        if (wrong != MirrorFault.Cut) return await Send(stream, status, part, range);
        byte[] whole = [.. Head(status, part.Length, range), .. part.Span];
        // At least one byte is held back, whatever cutAt returns; by default 200 bytes end at 100.
        await stream.WriteAsync(whole.AsMemory(0, Math.Clamp(cutAt(whole.Length), 0, whole.Length - 1)));
        return false;
    }

    static byte[] Zip(byte[] content)
    {
        using var packed = new MemoryStream();
        // Closing the zip stream writes its trailer, so it must come before ToArray, which still
        // works on the closed memory stream.
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) zip.Write(content);
        return packed.ToArray();
    }

    static byte[] Head(string status, long length, string more) =>
        Encoding.ASCII.GetBytes("HTTP/1.1 " + status + "\r\nContent-Length: " + length + "\r\n" + (more is null ? "" : more + "\r\n") + "\r\n");

    static async Task<bool> Send(Stream stream, string status, ReadOnlyMemory<byte> body, string more = null)
    {
        await stream.WriteAsync(Head(status, body.Length, more));
        await stream.WriteAsync(body);
        return true;
    }
}
