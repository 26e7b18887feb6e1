namespace basetools;

/// <summary>Where datasets come from: files of the device, or text assets of a bundle.</summary>
public interface IExternalFileSystem
{
    /// <summary>The whole file, or null; then <see cref="GetLastError"/> tells why.</summary>
    byte[] ReadAllBytes(string strFilePath);
    bool IsFileExist(string strFilePath);
    string GetLastError();
}
