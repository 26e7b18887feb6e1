using System.Buffers.Binary;
using System.Globalization;

namespace basetools;

/// <summary>Scrambles resource scripts and undoes it: each word is mixed with the one before it, the first with a key word.</summary>
public class CResScriptFileEncrypt
{
    /// <summary>Shared with the tool that makes the files.</summary>
    static uint KeyWord(string setting) => uint.Parse(setting, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);

    /// <returns>False for a scrambled file that is damaged. Plain files succeed without an output.</returns>
    public bool Decrypt(out bool bNeedDecrypt, out byte[] arrOutBuffer, byte[] arrInBuffer)
    {
        arrOutBuffer = null;
        bNeedDecrypt = false;
        var head = new TResScriptEncryptHead();
        if (!head.Serialize(true, arrInBuffer) || head.dwMagic != TResScriptEncryptHead.Magic || head.dwVer != 1) return true;
        bNeedDecrypt = true;
        ReadOnlySpan<byte> body = arrInBuffer.AsSpan(head.GetSizeof());
        if (body.Length == 0 || body.Length % 4 != 0 || head.dwDecryptDataLen > body.Length) return false;
        var plain = new byte[body.Length];
        uint before = KeyWord(Settings.Need("res_script_key_word"));
        for (int i = 0; i < body.Length; i += 4)
        {
            uint word = BinaryPrimitives.ReadUInt32LittleEndian(body[i..]);
            BinaryPrimitives.WriteUInt32LittleEndian(plain.AsSpan(i), word ^ before);
            before = word;
        }
        arrOutBuffer = plain[..(int)head.dwDecryptDataLen];
        return true;
    }

    /// <summary>The scrambled form, for the packer.</summary>
    /// <param name="keyWord">The setting by which the client reads it.</param>
    public static byte[] Encrypt(byte[] plain, string keyWord)
    {
        var head = new TResScriptEncryptHead { dwDecryptDataLen = (uint)plain.Length };
        var result = new byte[head.GetSizeof() + (plain.Length + 3) / 4 * 4];
        head.Serialize(false, result);
        plain.CopyTo(result, head.GetSizeof());
        Span<byte> body = result.AsSpan(head.GetSizeof());
        uint before = KeyWord(keyWord);
        for (int i = 0; i < body.Length; i += 4)
        {
            before ^= BinaryPrimitives.ReadUInt32LittleEndian(body[i..]);
            BinaryPrimitives.WriteUInt32LittleEndian(body[i..], before);
        }
        return result;
    }
}
