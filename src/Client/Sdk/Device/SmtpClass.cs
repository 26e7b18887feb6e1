using System.Globalization;
using System.IO;
using System.Net;
using System.Threading;
using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;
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
    /// <returns>Whether the server has taken the mail.</returns>
    public static bool SendMail(string mailSvr, string addr, string account, string pwd, List<string> ReciveAddrList, string Subject, string Content, Dictionary<string, string> AttachFile)
    {
        var login = new NetworkCredentialHost(account, pwd, mailSvr);
        using var message = new MimeMessage();
        message.From.Add(MailboxAddress.Parse(addr));
        if (ReciveAddrList is null || ReciveAddrList.Count == 0) return false;
        foreach (string to in ReciveAddrList) message.To.Add(MailboxAddress.Parse(to));
        message.Subject = Subject ?? "";
        var body = new BodyBuilder { TextBody = Content ?? "" };
        try
        {
            foreach ((string name, string path) in AttachFile ?? [])
                // The logger may still be writing to it.
                body.Attachments.Add(name, LogDebug.GetBytes(LogDebug.Instance.ReadAllText2(path, FileAccess.Read, FileShare.ReadWrite)), new ContentType("text", "plain") { Charset = "utf-8" });
            message.Body = body.ToMessageBody();
            Send(mailSvr, login, message);
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e);
            return false;
        }
    }

    static void Send(string server, NetworkCredentialHost login, MimeMessage message)
    {
        using var limit = new CancellationTokenSource(longest);
        using var client = new SmtpClient();
        int port = int.Parse(Settings.Get("mail_port") ?? "0", CultureInfo.InvariantCulture);
        client.Connect(server, port, SecureSocketOptions.StartTlsWhenAvailable, limit.Token);
        if (client.Capabilities.HasFlag(SmtpCapabilities.Authentication)) client.Authenticate(login.GetCredential(server, port, ""), limit.Token);
        client.Send(message, limit.Token);
    }
}
