using System.IO;
using System.Xml;

namespace basetools;

public class CResScriptSerializer
{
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
            var document = new XmlDocument { XmlResolver = null };
            // Resource scripts need no document types, and one from outside could name other files.
            using var reader = XmlReader.Create(new MemoryStream(bNeedDecrypt ? plain : bytes), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });
            document.Load(reader);
            return document;
        }
        catch (Exception e) when (e is XmlException or IOException or ArgumentException) { return Fail(e.Message); }
    }

    XmlDocument Fail(string error)
    {
        lastError = error;
        return null;
    }

    public string GetLastError() => lastError;
}
