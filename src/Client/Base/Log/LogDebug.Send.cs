using System.Collections;
using System.IO;

namespace Ostrel.Base;

public partial class LogDebug
{
    const int UploadSeconds = 10;

    /// <summary>Uploads bytes as a file of a form; the callback gets the finished request.</summary>
    public static void WebReqPostBytes(string uri, string fileName, byte[] data, int size, Action<Engine.WebRequest> callback) =>
        WebReqPostBytesWithFiled(uri, fileName, data, size, callback, "file");

    /// <summary>The same with another field name. (The spelling is fixed: scripts use it.)</summary>
    public static void WebReqPostBytesWithFiled(string uri, string fileName, byte[] data, int size, Action<Engine.WebRequest> callback, string filedName)
    {
        if (Dispatcher.exists) Dispatcher.instance.StartTask(WebReqAsy(uri, fileName, data, size, callback, filedName));
    }

    public static IEnumerator WebReqAsy(string uri, string fileName, byte[] data, int size, Action<Engine.WebRequest> callback, string filedName)
    {
        using Engine.WebRequest request = Engine.WebRequest.Post(uri, [new WebPart(filedName, data, fileName)]);
        request.timeout = UploadSeconds;
        request.Send();
        yield return request;
        callback?.Invoke(request);
    }

    /// <summary>Uploads a file and waits for it; failures reach the caller.</summary>
    public void SendFileToFtp(string filePath, string url, string ftpUserName, string ftpPassworld)
    {
        var address = new Uri(url);
        using FileStream file = Open(filePath);
        FtpUpload.Store(address.Host, address.IsDefaultPort ? 0 : address.Port, ftpUserName, ftpPassworld, file, Uri.UnescapeDataString(address.AbsolutePath));
    }
}
