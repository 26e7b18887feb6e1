/*
 * Builds a small dataset in memory, an XML script and two binary data files, and checks that the
 * basetools reader turns it into script tables or refuses it with an exact message. Bytes packs
 * values, Chunk puts a file head around them, and Files joins the results with Script. Most tests
 * then damage or replace one entry of a fresh set. OpenDataSet comes first and ExportDataToLua
 * after it, and GetLastError tells why a call returned false.
 */
using System.Buffers.Binary;
using System.IO;
using System.Text;
using basetools;
using basetools.DataCenterLite;

namespace Client.Tests.BaseToolsLib;

public class DataTableTests
{
    /// <summary>
    /// The record length of Item is the sum of its stored fields: 4 (name, an offset) + 1 + 3*2 + 8
    /// + 4 + 4 (drops, an offset) + 4 (words, an offset) + 2 = 33. The items file leaves out FILEID
    /// and LITTLE_ENDIAN; the tests find it under ID 0 and write it in little-endian order.
    /// </summary>
    const string Script = """
        <Game>
          <FileInfo>
            <f FILEID="1" BIN_FILE_NAME="big.bytes" RECORD_LEN="4" STR_ENCODING="1" LITTLE_ENDIAN="0" STRCUT_NAME="Word"/>
            <f BIN_FILE_NAME="items.bytes" RECORD_LEN="33" STRCUT_NAME="Item" INDEX_NAME_0="Word"/>
          </FileInfo>
          <StructDefine>
            <Word><a NAME="id" FIELD_TYPE="uint32"/></Word>
            <Item>
              <a NAME="name" FIELD_TYPE="int8" IS_POINTER="1"/>
              <a NAME="small" FIELD_TYPE="int8"/>
              <a NAME="prices" FIELD_TYPE="int16" FIELD_COUNT="3"/>
              <a NAME="score" FIELD_TYPE="int64"/>
              <a NAME="speed" FIELD_TYPE="float"/>
              <a NAME="drops" FIELD_TYPE="TUint32Array"/>
              <a NAME="words" FIELD_TYPE="string" FIELD_COUNT="1"/>
              <a NAME="tail" FIELD_TYPE="uint16"/>
            </Item>
          </StructDefine>
        </Game>
        """;

    /// <summary>A data file: the areas given as bytes, the head around them.</summary>
    static byte[] Chunk(bool little, int recordLength, int records, byte[][] indexes, int keyLength, byte[] data, byte[] variable)
    {
        // The head takes 51 bytes: 4 + 4 + 2 + 4 + 4 and 33 for the text. With one index of three
        // 4-byte keys, the index head fills bytes 51 to 62, the keys 63 to 74, and the first
        // record starts at 75. The damage tests rely on these positions.
        var file = new MemoryStream();
        void Put(uint value, int width = 4)
        {
            var bytes = new byte[4];
            if (little) BinaryPrimitives.WriteUInt32LittleEndian(bytes, value);
            else BinaryPrimitives.WriteUInt32BigEndian(bytes, value);
            // Narrow values keep their low bytes, which stand at the front in little-endian order
            // and at the back in big-endian order: 1 in width 2 becomes 01 00 or 00 01.
            file.Write(little ? bytes[..width] : bytes[(4 - width)..]);
        }
        Put(TDataTrunkHead.Magic);
        Put(0);
        Put((uint)indexes.Length, 2);
        Put((uint)recordLength);
        Put((uint)records);
        file.Write(Encoding.ASCII.GetBytes(new string('a', 32) + "\0"));
        foreach (byte[] index in indexes) { Put(0); Put((uint)index.Length); Put((uint)keyLength); }
        foreach (byte[] index in indexes) file.Write(index);
        file.Write(data);
        file.Write(variable);
        return file.ToArray();
    }

    /// <summary>
    /// Each value keeps the width of its C# type, so the casts at the call sites decide the record
    /// layout. BitConverter uses the byte order of the machine, which matches the little-endian
    /// files on a little-endian host.
    /// </summary>
    static byte[] Bytes(params object[] values) => values.SelectMany(v => v switch
    {
        sbyte n => [(byte)n],
        short n => BitConverter.GetBytes(n),
        ushort n => BitConverter.GetBytes(n),
        int n => BitConverter.GetBytes(n),
        uint n => BitConverter.GetBytes(n),
        long n => BitConverter.GetBytes(n),
        float n => BitConverter.GetBytes(n),
        byte[] b => b,
        _ => throw new ArgumentException(v.GetType().Name),
    }).ToArray();

    static MemoryFiles Files()
    {
        // On modern .NET the gbk encoding is found only after this provider is registered.
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        byte[] sword = [.. Encoding.GetEncoding("gbk").GetBytes("剑"), 0];
        // The variable area holds the text with its closing zero at offset 0 and, right behind it
        // at offset sword.Length, the array: a count of 2, then its elements 7 and 4294967295.
        byte[] variable = Bytes(sword, 2, 7u, uint.MaxValue);
        // Name and words both hold offset 0 and so share one text, while drops holds sword.Length,
        // the offset of the array's count.
        byte[] record = Bytes(0u, (sbyte)-5, (short)1, (short)-2, (short)3, 1L << 40, 2.5f, sword.Length, 0u, (ushort)65535);
        return new MemoryFiles
        {
            ["game.dsr"] = Encoding.UTF8.GetBytes(Script),
            ["items.bytes"] = Chunk(true, record.Length, 2, [Bytes(9u, 8u, 7u)], 4, [.. record, .. record], variable),
            ["big.bytes"] = Chunk(false, 4, 1, [], 0, [0, 0, 1, 2], []),
        };
    }

    [Fact]
    public void A_dataset_arrives_in_script_tables()
    {
        IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
        Assert.True(center.OpenDataSet("game.dsr", "", Files()), center.GetLastError());
        var lua = new TableStack();
        Assert.True(center.ExportDataToLua(lua, -1, -1), center.GetLastError());

        Assert.Equal(33.0, lua[0, "iRecordLen"]);
        // Under a file, key 1 holds the indexes and key 2 the records. Entries of both count from
        // 1, whereas the index number itself and the elements within a field count from 0.
        Assert.Equal([9.0, 8.0, 7.0], new[] { 1, 2, 3 }.Select(i => lua[0, 1, 0, i, "id"]));
        Assert.Equal(
            ["剑", -5.0, 1.0, -2.0, 3.0, (double)(1L << 40), 2.5, 2.0, 7.0, 4294967295.0, "剑", 65535.0],
            [
                lua[0, 2, 2, "name"], lua[0, 2, 2, "small"], lua[0, 2, 2, "prices", 0], lua[0, 2, 2, "prices", 1], lua[0, 2, 2, "prices", 2], lua[0, 2, 2, "score"],
                lua[0, 2, 2, "speed"], lua[0, 2, 2, "drops", "count"], lua[0, 2, 2, "drops", "data", 0], lua[0, 2, 2, "drops", "data", 1], lua[0, 2, 2, "words"], lua[0, 2, 2, "tail"],
            ]);
        // The big-endian bytes 0, 0, 1, 2 give 1 * 256 + 2 = 258; read the other way round they
        // would give a different number.
        Assert.Equal(258.0, lua[1, 2, 1, "id"]);
        // Two records were written, so a third must be absent.
        Assert.Null(lua[0, 2, 3]);
        // Only the root table may remain, which shows that the export popped whatever it pushed.
        Assert.Equal(1, lua.lua_gettop());
    }

    [Fact]
    public void Damaged_files_are_refused_with_their_step_and_reason()
    {
        // With the layout made by Chunk, byte 0 belongs to the magic number, byte 17 is the top
        // byte of the record count, byte 8 the low byte of the index count, and byte 75 the low
        // byte of the first record's name offset. That offset becomes 255, far beyond the 15 bytes
        // of the variable area.
        foreach ((Action<byte[]> damage, string error) in new (Action<byte[]>, string)[]
        {
            (f => f[0] ^= 1, "加载数据块头结构发生异常.  File:items.bytes     Reason:文件识别标记错误"),
            (f => f[17] = 0x7f, "加载索引头结构发生异常.  File:items.bytes     Reason:已达数据流尾"),
            (f => f[8] = 2, "加载索引头结构发生异常.  File:items.bytes     Reason:已达数据流尾"),
            // The dynamic array's count: two thousand million elements.
            (f => f[^9] = 0x7f, "加载记录数据发生异常.  File:items.bytes     Reason:已达数据流尾"),
            (f => f[75] = 0xff, "加载记录数据发生异常.  File:items.bytes     Reason:字符串读取错误, 流数据中未发现结束符"),
        })
        {
            MemoryFiles files = Files();
            // The array is changed in place inside the dictionary, so each case needs its own
            // fresh set of files.
            damage(files["items.bytes"]);
            IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
            // Opening still succeeds: damage inside a data file shows only at the export.
            Assert.True(center.OpenDataSet("game.dsr", "", files));
            Assert.False(center.ExportDataToLua(new TableStack(), -1, 0));
            Assert.Equal(error, center.GetLastError());
        }
    }

    [Theory]
    [InlineData(2000, false, "动态数组总长度异常")]
    [InlineData(1000, true, "字符串总长度异常")]
    public void Records_that_share_a_long_array_or_text_take_no_endless_memory(int records, bool text, string error)
    {
        // In the text case record i starts its name at offset i of one long text, so all names
        // differ in length, and drops points at zero bytes, an empty array. In the other case each
        // record points at the same array, whose count stands at offset 1.
        byte[] Record(int i) => Bytes(text ? (uint)i : 0u, (sbyte)0, (short)0, (short)0, (short)0, 0L, 0f, text ? 50000 : 1, 0u, (ushort)0);
        // A small file stands for a huge result: 2000 records times 10000 elements make 20 million
        // numbers out of 40000 bytes, and 1000 records with two texts of up to 49999 characters
        // make about 99 million characters.
        byte[] variable = text ? Bytes(Enumerable.Repeat((byte)'a', 49999).ToArray(), new byte[9]) : Bytes(new byte[1], 10000, new byte[40000]);
        MemoryFiles files = Files();
        files["items.bytes"] = Chunk(true, Record(0).Length, records, [], 4, Enumerable.Range(0, records).SelectMany(Record).ToArray(), variable);
        IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
        Assert.True(center.OpenDataSet("game.dsr", "", files));
        Assert.False(center.ExportDataToLua(new TableStack(), -1, 0));
        Assert.Contains(error, center.GetLastError());
    }

    [Fact]
    public void No_cut_or_changed_byte_breaks_the_reader()
    {
        // The fixed seed gives the same 20000 files on each run, so a failure can be repeated.
        var random = new Random(5);
        byte[] good = Files()["items.bytes"];
        for (int i = 0; i < 20000; i++)
        {
            // The upper bound is exclusive, hence the + 1: lengths run from 0 to the whole file.
            // The range makes a copy, so good stays unchanged.
            byte[] bad = good[..random.Next(good.Length + 1)];
            for (int k = random.Next(4); k > 0 && bad.Length > 0; k--) bad[random.Next(bad.Length)] = (byte)random.Next(256);
            MemoryFiles files = Files();
            files["items.bytes"] = bad;
            IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
            // Both results are ignored, because some changes leave a readable file; the test fails
            // only if a call throws.
            center.OpenDataSet("game.dsr", "", files);
            center.ExportDataToLua(new TableStack(), -1, 0);
        }
    }

    /// <summary>
    /// The ID cases show the rule: with two files an ID must be below 2, and 0 is already taken by
    /// the items file, which names none.
    /// </summary>
    [Theory]
    [InlineData("BIN_FILE_NAME=\"big.bytes\"", "", "bin文件名为NULL")]
    [InlineData("FILEID=\"1\"", "FILEID=\"2\"", "文件ID异常.  iFileID:2  > 2")]
    [InlineData("FILEID=\"1\"", "FILEID=\"0\"", "存在多个ID相同的数据块.  iFileID:0")]
    [InlineData("big.bytes", "none.bytes", "加载数据文件发生错误.  FileID:1   Reason:none.bytes文件不存在")]
    [InlineData("<Word>", "<int32>", "int32  定义已经存在")]
    [InlineData("FIELD_TYPE=\"uint16\"", "FIELD_TYPE=\"Later\"", "Item.tail 数据类型异常,  Type:Later  ")]
    [InlineData("NAME=\"tail\"", "NAME=\"score\"", "Item.score (uint16)无法添加到结构定义中, 请联系开发人员查证.")]
    [InlineData("StructDefine", "Structs", "数据集文件损坏, 找不到StructDefine结点")]
    public void A_faulty_dataset_says_what_is_wrong(string text, string other, string error)
    {
        MemoryFiles files = Files();
        // The case that starts with '<' must rename the opening and the closing tag, or the XML
        // would no longer parse; its second argument is not used here. Add with a text replaces
        // the script already in the set.
        files.Add("game.dsr", text[0] == '<' ? Script.Replace("Word>", "int32>") : Script.Replace(text, other));
        IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
        Assert.False(center.OpenDataSet("game.dsr", "", files));
        Assert.Equal(error, center.GetLastError());
    }
}
