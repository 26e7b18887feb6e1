using System.IO;
using FluentFTP;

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

    public string ftpURI { get; private set; }

    public FtpWeb(string FtpServerIP, string FtpRemotePath, string FtpUserID, string FtpPassword)
    {
        ftpServerIP = FtpServerIP;
        ftpUserID = FtpUserID;
        ftpPassword = FtpPassword;
        GotoDirectory(FtpRemotePath, true);
    }

    T Do<T>(string error, T otherwise, Func<FtpClient, T> work, string suffix = "")
    {
        try
        {
            string[] server = ftpServerIP.Split(':');
            using var client = new FtpClient(server[0], ftpUserID, ftpPassword, server.Length > 1 ? int.Parse(server[1]) : 0) { Encoding = System.Text.Encoding.UTF8 };
            client.Connect();
            return work(client);
        }
        catch (Exception e)
        {
            if (error.Length > 0 && e.Message.Trim() != NothingThere) Insert_Standard_ErrorLog.Insert("FtpWeb", error + e.Message + suffix);
            return otherwise;
        }
    }

    string Remote(string name) => new Uri(ftpURI + Uri.EscapeDataString(name)).AbsolutePath is var path ? Uri.UnescapeDataString(path) : null;

    public void Upload(string filename)
    {
        Do("Upload Error --> ", 0, client =>
        {
            using FileStream file = File.OpenRead(filename);
            return Store(client, file, Path.GetFileName(filename));
        });
    }

    public void Upload(string filename, byte[] buff) => Do("Upload Error --> ", 0, client => Store(client, new MemoryStream(buff), filename));

    int Store(FtpClient client, Stream content, string name)
    {
        // No look for an older file: an account may be allowed to write alone.
        if (client.UploadStream(content, Remote(name), FtpRemoteExists.NoCheck) == FtpStatus.Success) return 0;
        throw new IOException("The server did not keep " + name + ": " + client.LastReply.ErrorMessage);
    }

    public void Download(string filePath, string fileName) => Do("Download Error --> ", 0, client =>
    {
        using FileStream file = File.Create(filePath + "//" + fileName);
        client.DownloadStream(file, Remote(fileName));
        return 0;
    });

    public void Delete(string fileName) => Do("Delete Error --> ", 0, client => { client.DeleteFile(Remote(fileName)); return 0; }, "  文件名:" + fileName);

    /// <summary>The server's answer. The library puts a heading of its own before it.</summary>
    IEnumerable<string> Lines(FtpClient client, string command) => client.ExecuteDownloadText(command + " " + Remote("")).SkipWhile(l => l == "Lines captured:");

    static string[] NotEmpty(IEnumerable<string> lines) => lines.ToArray() is { Length: > 0 } some ? some : throw new InvalidDataException("The folder is empty");

    public string[] GetFilesDetailList() => Do("GetFilesDetailList Error --> ", null, client => NotEmpty(Lines(client, "LIST").Skip(2)));

    public string[] GetFileList(string mask) => Do("GetFileList Error --> ", null, client =>
    {
        IEnumerable<string> lines = Lines(client, "NLST").Select(Path.GetFileName);
        string wanted = mask.Trim();
        if (wanted.Length > 0 && wanted != "*.*") lines = lines.Where(l => l.StartsWith(wanted.Split('*')[0], StringComparison.Ordinal));
        return NotEmpty(lines);
    });

    /// <summary>The folders; the last entry is empty.</summary>
    public string[] GetDirectoryList() => string.Concat((GetFilesDetailList() ?? [])
        .Where(l => l.TrimStart() is ['d' or 'D', ..] && l.Length > NameColumn)
        .Select(l => l[NameColumn..].Trim() + "\n")).Split('\n');

    public bool DirectoryExist(string RemoteDirectoryName) => GetDirectoryList().Any(d => d.Trim() == RemoteDirectoryName.Trim());
    public bool FileExist(string RemoteFileName) => (GetFileList("*.*") ?? []).Any(f => f.Trim() == RemoteFileName.Trim());
    public void MakeDir(string dirName) => Do("MakeDir Error --> ", false, client => client.CreateDirectory(Remote(dirName)));
    public long GetFileSize(string filename) => Do("GetFileSize Error --> ", 0L, client => Math.Max(0, client.GetFileSize(Remote(filename))));
    public void ReName(string currentFilename, string newFilename) => Do("ReName Error --> ", 0, client => { client.Rename(Remote(currentFilename), Remote(newFilename)); return 0; });
    public void MovieFile(string currentFilename, string newDirectory) => ReName(currentFilename, newDirectory);

    // Kept: no separator is put before the name.
    public void GotoDirectory(string DirectoryName, bool IsRoot)
    {
        ftpRemotePath = IsRoot ? DirectoryName : ftpRemotePath + DirectoryName + "/";
        ftpURI = "ftp://" + ftpServerIP + "/" + ftpRemotePath + "/";
    }
}
