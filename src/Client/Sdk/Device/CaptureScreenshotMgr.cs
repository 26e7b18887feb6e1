using System.Collections;
using System.Globalization;
using System.IO;

namespace CaptureImage;

/// <summary>Saves pictures of the screen among the player's own.</summary>
[ScriptSlots]
[HostService]
public class CaptureScreenshotMgr : Component
{
    static CaptureScreenshotMgr mInstance;

    public static CaptureScreenshotMgr Instance => mInstance != null ? mInstance : mInstance = new GameObject("CaptureScreenshotObj").AddComponent<CaptureScreenshotMgr>();

    public void CaptureScreenshot() => StartTask(Capture());

    IEnumerator Capture()
    {
        yield return Wait.FrameEnd;
        Picture screen = Drawing.CaptureScreen();
        yield return null;
        Picture copy = DeCompress(screen);
        string path = Save(copy.ToPng());
        Destroy(screen);
        Destroy(copy);
        PhoneObject activity = new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity");
        new PhoneObject("android.media.MediaScannerConnection", activity, null).CallStatic("scanFile", activity, new[] { path }, null, null);
    }

    string Save(byte[] png)
    {
        // Of 24 hours, so that day and night differ, and ".png" because that is what the file holds.
        string name = ScreenshotPath() + "/" + Clock.localNow.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);
        for (int more = 1; ; more++)
        {
            string path = name + (more == 1 ? "" : "-" + more) + ".png";
            try
            {
                // Two pictures in one second are two files.
                using var file = new FileStream(path, FileMode.CreateNew);
                file.Write(png);
                return path;
            }
            catch (IOException) when (File.Exists(path)) { }
        }
    }

    /// <summary>Below the player's pictures. Without a window the client's own folder, so that tests leave nothing behind.</summary>
    public string ScreenshotPath()
    {
        string pictures = Host.current.hasWindow ? Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify) : "";
        string folder = (pictures == "" ? Folders.persistent : pictures.Replace('\\', '/')) + "/Screenshots";
        Directory.CreateDirectory(folder);
        return folder;
    }

    /// <summary>A copy whose pixels can be read, of a texture that has none to read.</summary>
    public Picture DeCompress(Texture source)
    {
        RenderTarget target = RenderTarget.Borrow(source.width, source.height);
        Drawing.Blit(source, target);
        var copy = new Picture(source.width, source.height);
        copy.ReadPixels(target, new Rect(0, 0, source.width, source.height), 0, 0);
        copy.Apply();
        RenderTarget.GiveBack(target);
        return copy;
    }
}
