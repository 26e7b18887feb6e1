/*
 * Reads whole files from the device and turns an exception into a null result plus a message in
 * lastError, which a later successful read does not clear.
 */
using System.IO;

namespace basetools;

/// <summary>The device's own files.</summary>
public class CDefaultFileSystem : IExternalFileSystem
{
    string lastError = "";

    public byte[] ReadAllBytes(string strFilePath)
    {
        try { return File.ReadAllBytes(strFilePath); }
        catch (Exception e)
        {
            lastError = string.Format("读取文件时发生异常({0}) .  File:{1}", e.Message, strFilePath);
            return null;
        }
    }

    public bool IsFileExist(string strFilePath) => File.Exists(strFilePath);
    public string GetLastError() => lastError;
}
