/*
 * Calls that reach the server run inside Try, which reports an exception and hands back a fallback
 * (null, false or 0), so callers see failure only in the result. Do adds a fresh connection for
 * each call; uploads go through FtpUpload.Store instead. Between calls only the current folder is
 * kept: GotoDirectory sets ftpURI, and Remote turns a name into a path beneath it.
 */
using System.IO;
using FluentFTP;
using Ostrel.Base;

namespace FtpTest1;

/// <summary>A small FTP client for the build tools. Errors go to <see cref="Insert_Standard_ErrorLog"/>.</summary>
public class FtpWeb
{
    // What older servers answer for an empty folder; it is no error.
    const string NothingThere = "远程服务器返回错误: (550) 文件不可用(例如，未找到文件，无法访问文件)。";

    /// <summary>Where the name begins in a line of a detailed listing.</summary>
    const int NameColumn = 54;

    readonly string ftpServerIP, ftpUserID, ftpPassword;
    string ftpRemotePath;

    /// <summary>
    /// Ends with a slash, so Remote can append a name directly.
    /// </summary>
    public string ftpURI { get; private set; }

    public FtpWeb(string FtpServerIP, string FtpRemotePath, string FtpUserID, string FtpPassword)
    {
        ftpServerIP = FtpServerIP;
        ftpUserID = FtpUserID;
        ftpPassword = FtpPassword;
        GotoDirectory(FtpRemotePath, true);
    }

    T Do<T>(string error, T otherwise, Func<FtpClient, T> work, string suffix = "") => Try(error, otherwise, () =>
    {
        // Server is read inside Try, so a port that is no number is reported like a failed
        // connection. "host:2121" gives port 2121, and a bare "host" gives 0.
        using var client = new FtpClient(Server.host, ftpUserID, ftpPassword, Server.port) { Encoding = System.Text.Encoding.UTF8 };
        client.Connect();
        return work(client);
    }, suffix);

    (string host, int port) Server => ftpServerIP.Split(':') is var parts && parts.Length > 1 ? (parts[0], int.Parse(parts[1])) : (parts[0], 0);

    static T Try<T>(string error, T otherwise, Func<T> work, string suffix = "")
    {
        try { return work(); }
        catch (Exception e)
        {
            // The answer for an empty folder goes unreported, but the caller still gets the
            // fallback.
            if (error.Length > 0 && e.Message.Trim() != NothingThere) Insert_Standard_ErrorLog.Insert("FtpWeb", error + e.Message + suffix);
            return otherwise;
        }
    }

    string Remote(string name) => new Uri(ftpURI + Uri.EscapeDataString(name)).AbsolutePath is var path ? Uri.UnescapeDataString(path) : null;

    public void Upload(string filename) => Upload(Path.GetFileName(filename), () => File.OpenRead(filename));

    public void Upload(string filename, byte[] buff) => Upload(filename, () => new MemoryStream(buff));

    /// <summary>
    /// The stream is opened inside Try, so a missing local file is reported like a failed transfer
    /// instead of being thrown at the caller.
    /// </summary>
    void Upload(string name, Func<Stream> open) => Try("Upload Error --> ", 0, () =>
    {
        using Stream content = open();
        FtpUpload.Store(Server.host, Server.port, ftpUserID, ftpPassword, content, Remote(name));
        return 0;
    });

    /// <summary>
    /// The local file is created only after the connection stands, so a failed connection leaves an
    /// existing one untouched.
    /// </summary>
    public void Download(string filePath, string fileName) => Do("Download Error --> ", 0, client =>
    {
        using FileStream file = File.Create(filePath + "//" + fileName);
        client.DownloadStream(file, Remote(fileName));
        return 0;
    });

    public void Delete(string fileName) => Do("Delete Error --> ", 0, client => { client.DeleteFile(Remote(fileName)); return 0; }, "  文件名:" + fileName);

    /// <summary>The server's answer. The library puts a heading of its own before it.</summary>
    IEnumerable<string> Lines(FtpClient client, string command) => client.ExecuteDownloadText(command + " " + Remote("")).SkipWhile(l => l == "Lines captured:");

    /// <summary>
    /// Throwing sends an empty list through Try, so the public lists return null and not an empty
    /// array.
    /// </summary>
    static string[] NotEmpty(IEnumerable<string> lines) => lines.ToArray() is { Length: > 0 } some ? some : throw new InvalidDataException("The folder is empty");

    /// <summary>
    /// The first two lines are dropped before the check, so an answer of two lines or fewer also
    /// gives null.
    /// </summary>
    public string[] GetFilesDetailList() => Do("GetFilesDetailList Error --> ", null, client => NotEmpty(Lines(client, "LIST").Skip(2)));

    public string[] GetFileList(string mask) => Do("GetFileList Error --> ", null, client =>
    {
        IEnumerable<string> lines = Lines(client, "NLST").Select(Path.GetFileName);
        string wanted = mask.Trim();
        // Only the text before the first star is compared, with case: "map*.txt" acts as the
        // prefix "map". An empty mask or "*.*" keeps all names.
        if (wanted.Length > 0 && wanted != "*.*") lines = lines.Where(l => l.StartsWith(wanted.Split('*')[0], StringComparison.Ordinal));
        return NotEmpty(lines);
    });

    /// <summary>The folders; the last entry is empty.</summary>
    public string[] GetDirectoryList() => string.Concat((GetFilesDetailList() ?? [])
        .Where(l => l.TrimStart() is ['d' or 'D', ..] && l.Length > NameColumn)
        .Select(l => l[NameColumn..].Trim() + "\n")).Split('\n');

    // Kept: on servers whose lists have the names at another column this is never true.
    public bool DirectoryExist(string RemoteDirectoryName) => GetDirectoryList().Any(d => d.Trim() == RemoteDirectoryName.Trim());
    /// <summary>
    /// Compares whole names with case; a listing that failed counts as false.
    /// </summary>
    public bool FileExist(string RemoteFileName) => (GetFileList("*.*") ?? []).Any(f => f.Trim() == RemoteFileName.Trim());
    public void MakeDir(string dirName) => Do("MakeDir Error --> ", false, client => client.CreateDirectory(Remote(dirName)));
    /// <summary>
    /// Negative sizes are raised to 0, so 0 can mean an empty file or no usable answer.
    /// </summary>
    public long GetFileSize(string filename) => Do("GetFileSize Error --> ", 0L, client => Math.Max(0, client.GetFileSize(Remote(filename))));
    public void ReName(string currentFilename, string newFilename) => Do("ReName Error --> ", 0, client => { client.Rename(Remote(currentFilename), Remote(newFilename)); return 0; });
    /// <summary>
    /// The target is a path below the current folder: in /res, "old/a.txt" means /res/old/a.txt.
    /// </summary>
    public void MovieFile(string currentFilename, string newDirectory) => ReName(currentFilename, newDirectory);

    // Kept: no separator is put before the name.
    public void GotoDirectory(string DirectoryName, bool IsRoot)
    {
        ftpRemotePath = IsRoot ? DirectoryName : ftpRemotePath + DirectoryName + "/";
        // Rebuilt on each move, since Remote reads ftpURI and not ftpRemotePath.
        ftpURI = "ftp://" + ftpServerIP + "/" + ftpRemotePath + "/";
    }
}
