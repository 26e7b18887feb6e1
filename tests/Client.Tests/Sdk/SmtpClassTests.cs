using System.IO;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Ostrel.Script;
using Server;

namespace Ostrel.Sdk.Tests;

public class SmtpClassTests : SdkTest
{
    static bool Send(MailServer server, List<string> to, string file = null)
    {
        Settings.Use("mail_port", server.port.ToString());
        return SmtpClass.SendMail("localhost", "game@example.org", "me", "secret", to, "报告", "It broke", file is null ? null : new() { ["log.txt"] = file });
    }

    static string Base64(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    [Fact]
    public void A_mail_goes_to_everyone_with_the_log_that_is_still_written()
    {
        using var server = new MailServer();
        Assert.False(Send(server, []));
        Assert.Empty(server.commands);

        using var log = new StreamWriter(new FileStream(Folders.persistent + "/now.txt", FileMode.Create, FileAccess.Write, FileShare.Read)) { AutoFlush = true };
        log.Write("last line");
        Assert.True(Send(server, ["a@example.org", "b@example.org"], Folders.persistent + "/now.txt"));
        Assert.Equal(["a@example.org", "b@example.org"], server.commands.Where(c => c.StartsWith("RCPT")).Select(c => c.Split('<', '>')[1]));
        string mail = Assert.Single(server.mails);
        Assert.Contains("log.txt", mail);
        Assert.Contains(Base64("last line"), mail);
        Assert.Contains("AUTH login " + Base64("me"), server.commands);
    }

    [Fact]
    public void One_unknown_receiver_keeps_nobody_from_getting_it()
    {
        using var server = new MailServer();
        Assert.True(Send(server, ["a@example.org", "nobody@example.org"]));
        Assert.Single(server.mails);
        Assert.False(Send(server, ["nobody@example.org"]));
        Expect("unknown here");
    }

    [Fact]
    public void A_mail_that_was_not_taken_is_a_failure()
    {
        using var server = new MailServer { full = true };
        Assert.False(Send(server, ["a@example.org"]));
        Expect("no room");
        Assert.False(Send(server, ["a@example.org"], "/no/such/file"));
        Expect("/no/such/file");
    }

    [Fact]
    public void A_server_that_never_answers_does_not_hold_the_game()
    {
        TimeSpan before = SmtpClass.longest;
        SmtpClass.longest = TimeSpan.FromSeconds(0.3);
        using var server = new MailServer { silent = true };
        try { Assert.False(Send(server, ["a@example.org"])); }
        finally { SmtpClass.longest = before; }
        Expect("canceled");
    }

    [Fact]
    public void Nothing_is_said_to_a_server_whose_encryption_cannot_be_trusted()
    {
        using RSA key = RSA.Create(2048);
        using X509Certificate2 own = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1).CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var server = new MailServer(own);
        Assert.False(Send(server, ["a@example.org"]));
        Expect("certificate");
        Assert.Equal("STARTTLS", server.commands.Last());
    }
}
