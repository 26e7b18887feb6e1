namespace FtpTest1;

/// <summary>Where the FTP client reports errors; nobody reads them.</summary>
public static class Insert_Standard_ErrorLog
{
    public static void Insert(string x, string y) { }
}
