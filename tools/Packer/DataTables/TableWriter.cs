/*
 * Encodes a table into one byte array: a head, a head for each index, the index entries, the
 * records, and an area for texts and lists. Write encodes the records first, because that fills
 * rest and reports bad cells with their line. Entries then reuses the texts already placed, and
 * only after that are the lengths known that go into the head. Everything numeric passes through
 * Put, which applies the byte order. An instance serves one Write, since rest and texts are kept.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.IO;
using System.Text;
using basetools.DataCenterLite;

namespace Packer;

/// <summary>Writes a table as the binary data file that the client reads: head, indexes, records, and what has no fixed length.</summary>
sealed class TableWriter(TableText table, bool isLittle, Encoding encoding)
{
    /// <summary>
    /// Holds texts and lists. Offsets to them count from the start of this area, not of the file.
    /// </summary>
    readonly MemoryStream rest = new();
    /// <summary>
    /// Where a text lies in rest, so that equal texts are stored once.
    /// </summary>
    readonly Dictionary<string, long> texts = new();

    /// <param name="indexes">The columns by which records can be looked up.</param>
    public byte[] Write(TableColumn[] indexes)
    {
        var records = new MemoryStream();
        foreach ((int line, string[] cells) in table.rows)
            for (int i = 0; i < cells.Length; i++)
            {
                try { Cell(records, table.columns[i], cells[i] ?? ""); }
                catch (FormatException e) { throw table.Wrong(line, e.Message); }
            }
        MemoryStream[] entries = Array.ConvertAll(indexes, Entries);

        var file = new MemoryStream();
        // The head has 4 + 4 + 2 + 4 + 4 bytes of numbers and 33 for the MD5 text with its closing
        // zero, 51 together. An index head has three numbers of 4 bytes.
        const int HeadLength = 51, IndexHeadLength = 12;
        long start = HeadLength + indexes.Length * IndexHeadLength;
        Put(file, TDataTrunkHead.Magic, 4);
        Put(file, (ulong)(start + entries.Sum(e => e.Length) + records.Length + rest.Length), 4);
        Put(file, (ulong)indexes.Length, 2);
        Put(file, (ulong)table.columns.Sum(c => c.width), 4);
        Put(file, (ulong)table.rows.Count, 4);
        file.Write(Encoding.ASCII.GetBytes(table.md5 + "\0"));
        // With one uint32 index and two rows, start is 51 + 12 = 63, the entries take 2 * 8 = 16
        // bytes, and the records begin at 79.
        for (int i = 0; i < indexes.Length; start += entries[i++].Length)
        {
            Put(file, (ulong)start, 4);
            Put(file, (ulong)entries[i].Length, 4);
            Put(file, (ulong)indexes[i].width + 4, 4);
        }
        foreach (MemoryStream area in entries.Append(records).Append(rest)) area.WriteTo(file);
        return file.ToArray();
    }

    /// <summary>For each record its key and its number, in the order of the keys.</summary>
    MemoryStream Entries(TableColumn column)
    {
        int at = Array.IndexOf(table.columns, column);
        var keys = table.rows.Select((row, i) => (key: row.cells[at] ?? "", number: i + 1));
        var entries = new MemoryStream();
        // Whole numbers are compared as decimals, which hold the full uint64 range and put 9
        // before 10. Keys 10, empty, 9 give the record numbers 2, 3, 1. Equal keys keep the order
        // of their records, as OrderBy is stable.
        foreach ((string key, int number) in column.type == "string"
            ? keys.OrderBy(k => k.key, StringComparer.Ordinal)
            : keys.OrderBy(k => k.key.Length == 0 ? 0 : decimal.Parse(k.key, CultureInfo.InvariantCulture)))
        {
            Cell(entries, column, key);
            Put(entries, (ulong)number, 4);
        }
        return entries;
    }

    void Cell(MemoryStream to, TableColumn column, string cell)
    {
        // Semicolons split only where a column takes several values; elsewhere they belong to the
        // cell.
        string[] values = column.count == 1 && !column.isList ? [cell] : cell.Length == 0 ? [] : cell.Split(';');
        if (!column.isList)
        {
            if (values.Length > column.count) throw new FormatException(column.name + " has " + values.Length + " values and room for " + column.count);
            // Missing values are filled up, so the record keeps its width: "5;7" in int16[3]
            // becomes 5, 7, 0.
            for (int i = 0; i < column.count; i++) Value(to, column, i < values.Length ? values[i].Trim() : "");
            return;
        }
        // The record gets only the offset. "5;7" in int32[] adds 12 bytes to rest: the count 2 and
        // two values. The values must lie in one piece, which holds because TableColumn allows no
        // lists of strings.
        Put(to, (ulong)rest.Length, 4);
        Put(rest, (ulong)values.Length, 4);
        foreach (string value in values) Value(rest, column, value.Trim());
    }

    /// <summary>An empty cell is 0, or an empty text.</summary>
    void Value(MemoryStream to, TableColumn column, string text) =>
        Put(to, column.type == "string" ? (ulong)Place(text) : text.Length == 0 ? 0 : Number(column, text), column.elementWidth);

    /// <summary>A cell as a text, a long or a double.</summary>
    /// <exception cref="FormatException">Says what it should be.</exception>
    public static object ValueOf(TableColumn column, string text)
    {
        if (column.type == "string") return text;
        ulong bits = text.Length == 0 ? 0 : Number(column, text);
        return column.type switch
        {
            "float" => (double)BitConverter.UInt32BitsToSingle((uint)bits),
            "double" => BitConverter.UInt64BitsToDouble(bits),
            _ => (long)bits,
        };
    }

    /// <summary>
    /// Gives the value's bits, with negative whole numbers sign-extended to 64; Put later keeps the
    /// low bytes.
    /// </summary>
    static ulong Number(TableColumn column, string text)
    {
        int bits = column.elementWidth * 8;
        switch (column.type)
        {
            case "float" when float.TryParse(text, CultureInfo.InvariantCulture, out float value): return BitConverter.SingleToUInt32Bits(value);
            case "double" when double.TryParse(text, CultureInfo.InvariantCulture, out double value): return BitConverter.DoubleToUInt64Bits(value);
            case "float" or "double": throw new FormatException(column.name + " '" + text + "' is not a number; write it like 2.5");
        }
        // Shifting by one bit less than the width also works for 64 bits, where C# would treat a
        // shift by 64 as 0. For uint8, 255 >> 7 is 1 and passes, 256 >> 7 is 2 and does not.
        if (column.type[0] == 'u' && ulong.TryParse(text, CultureInfo.InvariantCulture, out ulong plain) && plain >> (bits - 1) <= 1) return plain;
        // For int8, 127 gives 0 and -128 gives -1; 128 gives 1 and is refused.
        if (column.type[0] == 'i' && long.TryParse(text, CultureInfo.InvariantCulture, out long whole) && whole >> (bits - 1) is 0 or -1) return (ulong)whole;
        throw new FormatException(column.name + " '" + text + "' is no whole number that fits into " + column.type);
    }

    long Place(string text)
    {
        if (texts.TryGetValue(text, out long place)) return place;
        // The offset is taken before the bytes are added. In UTF-8 "ab" lies at 0 and, after its
        // closing zero, "c" at 3.
        place = texts[text] = rest.Length;
        try { rest.Write(encoding.GetBytes(text)); }
        catch (EncoderFallbackException) { throw new FormatException("'" + text + "' has characters that GBK does not know; write text: utf8 for this table"); }
        rest.WriteByte(0);
        return place;
    }

    void Put(MemoryStream to, ulong bits, int width)
    {
        Span<byte> bytes = stackalloc byte[8];
        if (isLittle) BinaryPrimitives.WriteUInt64LittleEndian(bytes, bits);
        else BinaryPrimitives.WriteUInt64BigEndian(bytes, bits);
        // The low bytes come first in little-endian and last in big-endian: 258 in two bytes is 02
        // 01 or 01 02. Higher bytes are dropped without a fault, so callers pass values that fit.
        to.Write(isLittle ? bytes[..width] : bytes[(8 - width)..]);
    }
}
