using System.Globalization;
using System.IO;
using System.Net;
using System.Net.Mail;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>Sends reports of problems by mail.</summary>
[ScriptSlots]
public static class SmtpClass
{
    /// <summary>The game stands still while a mail is sent, so it gives up after this time.</summary>
    internal static TimeSpan longest = TimeSpan.FromSeconds(15);

    /// <summary>The same login for every server that asks.</summary>
    [ScriptSlots]
    public class NetworkCredentialHost(string account, string pwd, string dom) : ICredentialsByHost
    {
        public NetworkCredential GetCredential(string host, int port, string authType) => new(account, pwd, dom);
    }

    /// <param name="AttachFile">Text files by the name they get in the mail; may be null.</param>
    /// <param name="mailSvr">Where it wants a login, it has to offer the kind LOGIN: the system's client knows no other that mail servers have.</param>
    /// <returns>Whether the server has taken the mail, for one of them at least.</returns>
    public static bool SendMail(string mailSvr, string addr, string account, string pwd, List<string> ReciveAddrList, string Subject, string Content, Dictionary<string, string> AttachFile)
    {
        using var message = new MailMessage { From = new MailAddress(addr), SubjectEncoding = Encoding.UTF8, BodyEncoding = Encoding.UTF8 };
        if (ReciveAddrList is null || ReciveAddrList.Count == 0) return false;
        foreach (string to in ReciveAddrList) message.To.Add(new MailAddress(to));
        message.Subject = Subject;
        message.Body = Content;
        try
        {
            foreach ((string name, string path) in AttachFile ?? [])
                // The logger may still be writing to it.
                message.Attachments.Add(Attachment.CreateAttachmentFromString(LogDebug.Instance.ReadAllText2(path, FileAccess.Read, FileShare.ReadWrite), name, Encoding.UTF8, "text/plain"));
            return Background.WaitFor(() => Send(mailSvr, new NetworkCredentialHost(account, pwd, mailSvr), message));
        }
        catch (Exception e)
        {
            Log.Error(e);
            return false;
        }
    }

    static async Task<bool> Send(string server, NetworkCredentialHost login, MailMessage message)
    {
        using var limit = new CancellationTokenSource(longest);
        int port = int.Parse(Settings.Get("mail_port") ?? "25", CultureInfo.InvariantCulture);
        NetworkCredential who = login.GetCredential(server, port, "");
        using var client = new SmtpClient(server, port)
        {
            // With a domain it would log in as "domain\name", which mail servers don't know.
            Credentials = new NetworkCredential(who.UserName, who.Password),
            EnableSsl = await Encrypts(server, port, limit.Token)
        };
        try { await client.SendMailAsync(message, limit.Token); }
        // All others have got it.
        catch (SmtpFailedRecipientException e) when ((e is SmtpFailedRecipientsException several ? several.InnerExceptions.Length : 1) < message.To.Count) { Log.Warning(e.Message + " " + e.FailedRecipient); }
        return true;
    }

    /// <summary>Whether the server offers to encrypt. The mail client wants to know beforehand: told to encrypt, it refuses a server that cannot.</summary>
    static async Task<bool> Encrypts(string server, int port, CancellationToken limit)
    {
        using var connection = new TcpClient();
        await connection.ConnectAsync(server, port, limit);
        using var reader = new StreamReader(connection.GetStream());
        async Task<bool> Offers(string what)
        {
            bool offers = false;
            while (await reader.ReadLineAsync(limit) is { } line)
            {
                offers |= line.Length > 4 && line[4..].Equals(what, StringComparison.OrdinalIgnoreCase);
                if (line.Length < 4 || line[3] != '-') break;
            }
            return offers;
        }
        await Offers("");
        await connection.GetStream().WriteAsync("EHLO localhost\r\n"u8.ToArray(), limit);
        return await Offers("STARTTLS");
    }
}
