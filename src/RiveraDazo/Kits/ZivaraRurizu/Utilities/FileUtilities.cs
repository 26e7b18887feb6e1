/*
 * Loads, saves and deletes files, plain or encrypted, turns objects into JSON files and back, and
 * makes names fit for files. Paths go through Absolute, which puts them under the persistent
 * folder unless the caller calls them absolute. The object methods build on the password methods,
 * and those on LoadFile and SaveFile. Without a password the content is plain UTF-8, otherwise
 * EncryptionHelper's output, so a file must be read the way it was written.
 */
using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Files with an optional password. Without an absolute path they lie with what the client keeps.</summary>
public class FileUtilities
{
    /// <summary>A password alone would give the same key everywhere.</summary>
    const string Salt = "ZivaraRurizu files";

    /// <summary>First the plain letters, then a row of accented ones for each.</summary>
    protected static readonly string[] VietnameseSigns =
    [
        "aAeEoOuUiIdDyY", "áàạảãâấầậẩẫăắằặẳẵ", "ÁÀẠẢÃÂẤẦẬẨẪĂẮẰẶẲẴ", "éèẹẻẽêếềệểễ", "ÉÈẸẺẼÊẾỀỆỂỄ", "óòọỏõôốồộổỗơớờợởỡ", "ÓÒỌỎÕÔỐỒỘỔỖƠỚỜỢỞỠ",
        "úùụủũưứừựửữ", "ÚÙỤỦŨƯỨỪỰỬỮ", "íìịỉĩ", "ÍÌỊỈĨ", "đ", "Đ", "ýỳỵỷỹ", "ÝỲỴỶỸ",
    ];

    /// <summary>
    /// Plain joining keeps the folder even when the relative path begins with a separator, where
    /// Path.Combine would drop it.
    /// </summary>
    public static string GetWritablePath(string relativeFilePath) => Folders.persistent + Path.DirectorySeparatorChar + relativeFilePath;

    static string Absolute(string path, bool isAbsolutePath) => isAbsolutePath ? path : GetWritablePath(path);

    public static bool IsFileExist(string filePath, bool isAbsolutePath = false) => !string.IsNullOrEmpty(filePath) && File.Exists(Absolute(filePath, isAbsolutePath));

    /// <summary>
    /// Null means there is no such file; an empty file gives an empty array.
    /// </summary>
    public static byte[] LoadFile(string filePath, bool isAbsolutePath = false) => IsFileExist(filePath, isAbsolutePath) ? File.ReadAllBytes(Absolute(filePath, isAbsolutePath)) : null;

    public static string SaveFile(byte[] bytes, string filePath, bool isAbsolutePath = false)
    {
        string path = Absolute(filePath, isAbsolutePath);
        // Does nothing when the folder exists, so no check is needed.
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        SafeFile.Write(path, bytes);
        return path;
    }

    public static void DeleteFile(string filePath, bool isAbsolutePath = false)
    {
        // An empty path or a missing file is passed over silently.
        if (IsFileExist(filePath, isAbsolutePath)) File.Delete(Absolute(filePath, isAbsolutePath));
    }

    public static string LoadFileWithPassword(string filePath, string password = null, bool isAbsolutePath = false)
    {
        if (LoadFile(filePath, isAbsolutePath) is not { } bytes) return null;
        if (string.IsNullOrEmpty(password)) return Encoding.UTF8.GetString(bytes);
        string text = EncryptionHelper.Decrypt(bytes, password, Salt);
        // Decrypt reports failure as an empty text, which becomes null here, and so does a text
        // that was empty when encrypted.
        return text.Length > 0 ? text : null;
    }

    public static string SaveFileWithPassword(string content, string filePath, string password = null, bool isAbsolutePath = false) =>
        SaveFile(string.IsNullOrEmpty(password) ? Encoding.UTF8.GetBytes(content) : EncryptionHelper.Encrypt(content, password, Salt), filePath, isAbsolutePath);

    public static T DeserializeObjectFromFile<T>(string fileName, string password = null, bool isAbsolutePath = false) where T : class
    {
        if (!IsFileExist(fileName, isAbsolutePath))
        {
            Log.Info(fileName + " not exist, returning null");
            return null;
        }
        string text = LoadFileWithPassword(fileName, password, isAbsolutePath);
        // With a password, null means that decryption failed, which gets its own warning. Without
        // one, the text of an empty file goes on and ends as null in DeserializeObjectFromText.
        if (text is not null || string.IsNullOrEmpty(password)) return DeserializeObjectFromText<T>(text);
        Log.Warning("Can't decrypt file " + fileName);
        return null;
    }

    public static T DeserializeObjectFromText<T>(string text) where T : class
    {
        if (!string.IsNullOrEmpty(text)) return RecordJson.Read<T>(text);
        Log.Warning("Trying to de-serialize object from empty text T_T, wtf man?");
        return null;
    }

    public static void SerializeObjectToFile<T>(T data, string fileName, string password = null, bool isAbsoluteFilePath = false) where T : class
    {
        // Null data writes nothing, so an existing file keeps its content.
        if (data is not null) SaveFileWithPassword(RecordJson.Write(data), fileName, password, isAbsoluteFilePath);
    }

    /// <summary>
    /// A run of forbidden characters becomes one underscore, and so do dots at the end with any
    /// forbidden characters right before them: "a//b.." gives "a_b_". Accents are stripped
    /// afterwards.
    /// </summary>
    public static string SanitizeFileName(string fileName) =>
        StripVietnameseAccent(Regex.Replace(fileName, string.Format(@"([{0}]*\.+$)|([{0}]+)", Regex.Escape(new string(Path.GetInvalidFileNameChars()))), "_"));

    public static string StripVietnameseAccent(string str)
    {
        // Row n holds the forms of letter n - 1 in row 0: "ế" stands in row 3 and becomes letter
        // 2, "e". Rows and letters must therefore keep the same order.
        for (int row = 1; row < VietnameseSigns.Length; row++)
            foreach (char sign in VietnameseSigns[row]) str = str.Replace(sign, VietnameseSigns[0][row - 1]);
        return str;
    }
}
