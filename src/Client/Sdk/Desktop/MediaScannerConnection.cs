namespace Ostrel.Sdk;

/// <summary>A phone's gallery must be told of new pictures. A desktop's finds them by itself.</summary>
[PhoneClass("android.media.MediaScannerConnection")]
public sealed class MediaScannerConnection(object activity, object client)
{
    internal readonly (object, object) made = (activity, client);

    public static void scanFile(object activity, string[] paths, string[] kinds, object callback) { }
}
