using System.IO;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using FluentFTP;

namespace Ostrel.Base;

/// <summary>Puts files on an FTP server while the caller waits.</summary>
static class FtpUpload
{
    /// <summary>A server that takes nothing for so long has fallen silent. Large files may take longer.</summary>
    internal static TimeSpan longestSilence = TimeSpan.FromSeconds(15);

    sealed class Pulse(Action beat) : IProgress<FtpProgress>
    {
        public void Report(FtpProgress value) => beat();
    }

    /// <param name="port">0 for the usual one.</param>
    /// <param name="path">On the server. No look for an older file there: an account may be allowed to write alone.</param>
    /// <exception cref="IOException">The server did not keep the file, or fell silent.</exception>
    public static void Store(string host, int port, string user, string password, Stream content, string path) => Background.WaitFor(async () =>
    {
        using var limit = new CancellationTokenSource(longestSilence);
        await using var client = new AsyncFtpClient(host, user, password, port) { Encoding = Encoding.UTF8 };
        try
        {
            await client.Connect(limit.Token);
            var pulse = new Pulse(() => limit.CancelAfter(longestSilence));
            if (await client.UploadStream(content, path, FtpRemoteExists.NoCheck, false, pulse, limit.Token) == FtpStatus.Success) return true;
        }
        catch (Exception) when (limit.IsCancellationRequested)
        {
            // Nor would it answer a good-bye.
            client.Config.DisconnectWithQuit = false;
            throw new IOException("The server fell silent before it had " + path);
        }
        throw new IOException("The server did not keep " + path + ": " + client.LastReply.ErrorMessage);
    });
}
