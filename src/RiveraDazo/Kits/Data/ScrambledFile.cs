namespace RiveraDazo.Kits;

/// <summary>Files that are not meant to be opened by others.</summary>
public abstract class ScrambledFile
{
    /// <summary>Scrambles bytes, or puts them right again: the packer and the game share the setting.</summary>
    public static void Encypt(ref byte[] targetData)
    {
        byte key = byte.Parse(Settings.Need("update_scramble_byte"));
        for (int i = 0; i < targetData.Length; i++) targetData[i] ^= key;
    }
}
