namespace RiveraDazo.Kits;

public static class GameFile
{
    /// <summary>Reads one of several files that came together. A damaged one is told by its path: the client knows only which came last.</summary>
    public static void Read(string path, Action read)
    {
        try { read(); }
        catch (Exception e) { throw new FormatException(path + ": " + e.Message, e); }
    }
}
