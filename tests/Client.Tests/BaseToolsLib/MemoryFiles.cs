/*
 * Serves files to the library from a dictionary of exact names; a missing name reads as null, and
 * adding a text replaces an existing entry.
 */
using System.Text;
using basetools;

namespace Client.Tests.BaseToolsLib;

sealed class MemoryFiles : Dictionary<string, byte[]>, IExternalFileSystem
{
    public void Add(string name, string text) => this[name] = Encoding.UTF8.GetBytes(text);
    public byte[] ReadAllBytes(string strFilePath) => this.GetValueOrDefault(strFilePath);
    public bool IsFileExist(string strFilePath) => ContainsKey(strFilePath);
    public string GetLastError() => "gone";
}
