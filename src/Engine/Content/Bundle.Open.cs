using System.IO;

namespace Engine;

public sealed partial class Bundle
{
    /// <summary>Opens a bundle at once. Null, with an error in the log, when it is missing or damaged.</summary>
    /// <param name="path">A plain path or a "file://" address.</param>
    /// <param name="crc">The CRC-32 it must have from the offset on; 0 checks none.</param>
    /// <param name="offset">Bytes before the bundle itself.</param>
    public static Bundle Open(string path, uint crc = 0, long offset = 0) => Begin(path, Read(path, crc, offset));

    /// <summary>The same from memory.</summary>
    public static Bundle Open(byte[] bytes, uint crc = 0) => Begin("memory", Parse("memory", bytes, crc));

    /// <summary>The same as a request, which is done in a later frame.</summary>
    public static BundleRequest OpenLater(string path, uint crc = 0, long offset = 0) => new(path, () => Read(path, crc, offset));
    public static BundleRequest OpenLater(byte[] bytes, uint crc = 0) => new("memory", () => Parse("memory", bytes, crc));

    internal static Bundle Begin(string path, List<PackedAsset> assets)
    {
        MainThread.Check();
        if (assets is null) return null;
        var bundle = new Bundle(Path.GetFileName(path), assets);
        Bundles.Opened(bundle);
        return bundle;
    }

    /// <summary>May run on any thread; null after logging what is wrong.</summary>
    static List<PackedAsset> Read(string path, uint crc, long offset)
    {
        try
        {
            using FileStream file = File.OpenRead(Folders.PathOf(path));
            if (offset < 0 || offset > file.Length) throw new InvalidDataException("it has no byte " + offset);
            file.Position = offset;
            byte[] bytes = GC.AllocateUninitializedArray<byte>((int)(file.Length - offset));
            file.ReadExactly(bytes);
            return Parse(path, bytes, crc);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException or InvalidDataException)
        {
            Log.Error("The bundle " + path + " cannot be opened: " + e.Message);
            return null;
        }
    }

    static List<PackedAsset> Parse(string path, byte[] bytes, uint crc)
    {
        try
        {
            if (bytes is null) throw new InvalidDataException("there are no bytes");
            if (crc != 0 && Crc32.Of(bytes) is var found && found != crc) throw new InvalidDataException("its checksum is " + found + ", not " + crc);
            return RecentBundles.Read(path, bytes);
        }
        catch (InvalidDataException e)
        {
            Log.Error("The bundle " + path + " cannot be opened: " + e.Message);
            return null;
        }
    }
}
