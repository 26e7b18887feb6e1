using System.IO;
using System.Text;

namespace Ostrel.Common;

/// <summary>Reads whole files through one shared buffer that only grows. For the main thread; a result holds until the next read.</summary>
[ScriptSlots]
public static class FileEd
{
    public static uint MIN_BUFF_SIZE = 0x100000;
    public static byte[] fileBuff;

    public static byte[] GetBytes(int size)
    {
        if (fileBuff is not null && fileBuff.Length >= size) return fileBuff;
        fileBuff = new byte[(MIN_BUFF_SIZE + (long)size - 1) / MIN_BUFF_SIZE * MIN_BUFF_SIZE];
        Print("fileBuff size:" + fileBuff.Length);
        return fileBuff;
    }

    /// <returns>A buffer whose first bytes are the file; null when there is none.</returns>
    public static byte[] ReadAllBytes(string path, out int size)
    {
        size = 0;
        if (!Exists(path, "ReadAllBytes:")) return null;
        return Read(path, out size);
    }

    public static string ReadAllText(string path)
    {
        if (!Exists(path, "ReadAllText:")) return null;
        byte[] buffer = Read(path, out int size);
        return Encoding.UTF8.GetString(buffer, 0, size);
    }

    static bool Exists(string path, string who)
    {
        try { return File.Exists(path); }
        catch (Exception e)
        {
            Log.Error(who + e);
            return false;
        }
    }

    static byte[] Read(string path, out int size)
    {
        using FileStream file = File.OpenRead(path);
        size = checked((int)file.Length);
        byte[] buffer = GetBytes(size);
        file.ReadExactly(buffer, 0, size);
        return buffer;
    }

    public static void Print(string s) => Log.Info(s);

    /// <summary>Mixes each byte with the one before it, in place.</summary>
    public static byte[] Encryptor(byte[] bs, string key, string iv)
    {
        byte state = Encoding.UTF8.GetBytes(key)[0];
        for (int i = 0; i < bs.Length; i++) state = bs[i] ^= state;
        return bs;
    }

    /// <summary>Undoes <see cref="Encryptor"/>.</summary>
    public static byte[] Decryptor(byte[] bs, string key, string iv)
    {
        byte state = Encoding.UTF8.GetBytes(key)[0];
        for (int i = 0; i < bs.Length; i++)
        {
            byte next = bs[i];
            bs[i] ^= state;
            state = next;
        }
        return bs;
    }
}
