/*
 * Writing puts the UTF-8 mark before the text and reading takes it off if present, so text passes
 * through unchanged. Both work on the whole file in memory.
 */
using System.IO;
using System.Text;

namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Whole text files in UTF-8.</summary>
    public static class File
    {
        public static string ReadFileAllText(string path) => ReadTextRegular(ReadFileAllBytes(path));

        /// <summary>The text without the mark that may stand before it.</summary>
        public static string ReadTextRegular(byte[] bytes)
        {
            ReadOnlySpan<byte> text = bytes, mark = Encoding.UTF8.Preamble;
            return Encoding.UTF8.GetString(text.StartsWith(mark) ? text[mark.Length..] : text);
        }

        public static byte[] ReadFileAllBytes(string path)
        {
            // Spelled out in full because File alone means this nested class.
            if (!System.IO.File.Exists(path)) throw new QuenmoorFrameworkException("File Not Found");
            // Sharing for writing lets this open a file that another handle is still writing.
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            byte[] bytes = new byte[file.Length];
            // A single Read may return fewer bytes; this one fills the array or throws at an early
            // end.
            file.ReadExactly(bytes);
            return bytes;
        }

        public static void WriteFileAllText(string path, string text) => SafeFile.Write(path, [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(text)]);
    }
}
