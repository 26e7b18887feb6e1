using System.IO;
using System.Text;
using ICSharpCode.SharpZipLib.Zip;
using Ostrel.Base;
using Library = Ostrel.Script.Utility;

// The download of the servers' bundle list.
public partial class AssetsUpdator
{
    const int tryUnpackAndDownloadTime = 5;
    const string FilesKey = "files";

    RockHttp listRequest;
    int failTime;

    /// <summary>Asks all mirrors for the list. It is there when <see cref="hashRemote"/> is.</summary>
    /// <param name="filesVer">The preference that remembers whose list is saved.</param>
    void DownloadFiles2Txt(string currentPatchUrl, string filesVer)
    {
        if (hashRemote is not null) return;
        Track("update_file_start", new() { ["start_id"] = "2" });
        Log("www-" + currentPatchUrl);
        failTime = 0;
        if (!UpdateConfig.ContainsKey("files_url")) LogError("files_url can not found");
        string[] zipped = OnMirrors(Text(UpdateConfig, "files_url"));
        string[] flist2backup = Array.ConvertAll(zipped, url => url.Replace("files2.bytes", "files2.txt"));
        if (Text(UpdateConfig, "use_file2_zip") == "true") AskForList(zipped, answer => TakeZip(answer, currentPatchUrl, filesVer, flist2backup));
        else AskForList(flist2backup, answer => TakeText(answer, currentPatchUrl, filesVer));
    }

    /// <summary>The same address on the host of each mirror; without mirrors the address itself.</summary>
    static string[] OnMirrors(string listUrl)
    {
        string oldHost = HostOf(listUrl);
        if (oldHost is null) return [];
        string[] found = AddressesIn(UpdateConfig).Select(HostOf).Where(host => host is not null).Select(host => listUrl.Replace(oldHost, host)).ToArray();
        return found.Length > 0 ? found : [listUrl];
    }

    // With its port, if that is not the usual one.
    static string HostOf(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out Uri address)) return address.Authority;
        if (url.Length > 0) LogError("Not an address: " + url);
        return null;
    }

    /// <param name="take">Whether the answer could be used; otherwise the request goes on.</param>
    void AskForList(string[] urls, Func<CCallbackResponse, bool> take)
    {
        listRequest = new RockHttp
        {
            timeout = RequestSeconds,
            callback = request =>
            {
                var rock = (RockHttp)request;
                if (!take(rock.Cache[FilesKey])) rock.AskAgain(FilesKey);
            },
        };
        listRequest.SetUrls(FilesKey, urls);
        listRequest.Start();
    }

    /// <summary>The start goes on without the list: a late answer must not change it any more.</summary>
    void StopListDownload()
    {
        if (listRequest is null) return;
        listRequest.finish = true;
        listRequest.callback = null;
    }

    bool TakeText(CCallbackResponse answer, string source, string filesVer) => TakeList(answer.text, answer.url, source, filesVer);

    bool TakeList(string text, string url, string source, string filesVer)
    {
        hashRemote = Marks.Current.Read(text);
        if (hashRemote is null)
        {
            LogError("hashRemote parse error");
            return false;
        }
        // Only what can be read is kept for the next start. On a full disk that one asks again.
        try
        {
            AssetsSync.SaveFile(PersistentFolder + SavedRemote, text, "");
            Preferences.SetText(filesVer, source);
        }
        catch (Exception e) { LogErrorFormat("The bundle list is not kept: {0}", e.Message); }
        iReportFilesFinish = 1;
        Track("update_file_finish", new() { ["finish_id"] = 1, ["url"] = url });
        return true;
    }

    bool TakeZip(CCallbackResponse answer, string source, string filesVer, string[] flist2backup)
    {
        if (failTime > tryUnpackAndDownloadTime)
        {
            AskForList(flist2backup, text => TakeText(text, source, filesVer));
            return true;
        }
        string archive = PersistentFolder + "files2.bytes";
        try
        {
            AssetsSync.SaveFile(archive, answer.data, "");
            string text = null;
            using (var zip = new ZipInputStream(File.OpenRead(archive)))
            {
                if (Library.DecompressFile(zip, archive, PersistentFolder)) text = File.ReadAllText(PersistentFolder + "files2.txt", Encoding.Default);
                else
                {
                    LogErrorFormat(" 解压失败,路径= {0}", archive);
                    failTime++;
                }
            }
            if (TakeList(text, answer.url, source, filesVer)) return true;
        }
        catch (Exception e)
        {
            LogErrorFormat(" 解压报错 {0}", e);
            File.Delete(archive);
        }
        failTime++;
        return false;
    }
}
