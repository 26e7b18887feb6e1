/*
 * Turns a script file into an XmlDocument. The bytes come from the given file system, go through
 * CResScriptFileEncrypt and are then parsed twice, first to measure the depth and then to build
 * the document. A handled failure goes through Fail, which keeps the text for GetLastError and
 * returns null.
 */
using System.IO;
using System.Xml;

namespace basetools;

public class CResScriptSerializer
{
    /// <summary>How deep elements may lie in each other: all who read the tree go down step by step.</summary>
    const int MostDepth = 200;

    string lastError = "";

    public XmlDocument LoadFromFile(string strFile, IExternalFileSystem pFileSystem, out bool bNeedDecrypt)
    {
        bNeedDecrypt = false;
        if (pFileSystem is null) return Fail("pFileSystem == null");
        byte[] bytes = pFileSystem.ReadAllBytes(strFile);
        if (bytes is null) return Fail(pFileSystem.GetLastError());
        if (!new CResScriptFileEncrypt().Decrypt(out bNeedDecrypt, out byte[] plain, bytes))
            return Fail(string.Format("解密文件时发生错误.   file:{0}", strFile));
        try
        {
            // For a plain file Decrypt succeeds with no output, so the bytes are used as read.
            byte[] text = bNeedDecrypt ? plain : bytes;
            // Measured while streaming, before a tree exists. The document element has depth 0, so
            // a node at 200 passes and one at 201 fails.
            using (XmlReader elements = Open(text))
                while (elements.Read())
                    if (elements.Depth > MostDepth) return Fail(string.Format("{0}: elements lie more than {1} deep", strFile, MostDepth));
            var document = new XmlDocument { XmlResolver = null };
            using XmlReader reader = Open(text);
            // Needs a reader of its own, as the first one has run to the end and only goes
            // forward.
            document.Load(reader);
            return document;
        }
        catch (Exception e) when (e is XmlException or IOException or ArgumentException) { return Fail(e.Message); }
    }

    // Resource scripts need no document types, and one from outside could name other files.
    static XmlReader Open(byte[] text) => XmlReader.Create(new MemoryStream(text), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });

    XmlDocument Fail(string error)
    {
        lastError = error;
        return null;
    }

    public string GetLastError() => lastError;
}
