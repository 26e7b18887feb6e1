/*
 * Turns a list of packed assets into one byte array and back. Write fills a body first, in which
 * each text is only a number into a shared table, and then puts the header and the finished table
 * before it. Read takes the same fields in the same order, so both halves must change together,
 * and the version with them. Nodes nest, and both directions follow them by recursion.
 */
using System.IO;
using System.Text;

namespace Engine;

/// <summary>
/// The binary form of a bundle: mark, version, a table of texts, then the assets with their nodes and bytes. Bundles come
/// from servers too, so reading trusts no count and no length.
/// </summary>
static class BundleFormat
{
    /// <summary>
    /// BinaryWriter puts the low byte first, so the file begins with the letters in this order.
    /// </summary>
    const uint Mark = 0x42525453; // "STRB"
    const int Version = 1, Deepest = 200;

    [Flags]
    enum Kind : byte { Text = 1, Quoted = 2, Items = 4, Keys = 8 }

    public static byte[] Write(IReadOnlyList<PackedAsset> assets)
    {
        var numbers = new Dictionary<string, int>();
        var texts = new List<string>();
        // A text gets its number when it first appears and keeps it: "a", "b", "a" become 0, 1, 0,
        // and the table holds two texts.
        int Number(string text)
        {
            if (!numbers.TryGetValue(text, out int n)) { numbers[text] = n = texts.Count; texts.Add(text); }
            return n;
        }

        using var body = new MemoryStream();
        using (var to = new BinaryWriter(body, Encoding.UTF8, true))
        {
            to.Write7BitEncodedInt(assets.Count);
            foreach (PackedAsset asset in assets)
            {
                to.Write7BitEncodedInt(Number(asset.path));
                to.Write7BitEncodedInt(Number(asset.name));
                Write(to, asset.node, Number);
                to.Write(asset.bytes.Length);
                to.Write(asset.bytes);
            }
        }
        // The table is complete only after the last node was written, yet the reader needs it
        // first, hence two streams.
        using var whole = new MemoryStream();
        using (var to = new BinaryWriter(whole, Encoding.UTF8, true))
        {
            to.Write(Mark);
            to.Write((ushort)Version);
            to.Write7BitEncodedInt(texts.Count);
            foreach (string text in texts) to.Write(text);
            // The buffer is usually longer than what was written to it, so the length must go
            // along.
            to.Write(body.GetBuffer(), 0, (int)body.Length);
        }
        return whole.ToArray();
    }

    static void Write(BinaryWriter to, ContentNode node, Func<string, int> number)
    {
        // The first item decides for all: either each item has a key or none has.
        bool keys = node.items.Count > 0 && node.items[0].key is not null;
        // A quoted text without items gives 1 + 2 = 3, a map with members 4 + 8 = 12.
        to.Write((byte)((node.text is null ? 0 : Kind.Text) | (node.quoted ? Kind.Quoted : 0) | (node.items.Count == 0 ? 0 : Kind.Items) | (keys ? Kind.Keys : 0)));
        to.Write7BitEncodedInt(number(node.file));
        to.Write7BitEncodedInt(node.line);
        if (node.text is not null) to.Write7BitEncodedInt(number(node.text));
        if (node.items.Count == 0) return;
        to.Write7BitEncodedInt(node.items.Count);
        foreach ((string key, ContentNode value) in node.items)
        {
            if (keys) to.Write7BitEncodedInt(number(key));
            Write(to, value, number);
        }
    }

    /// <summary>Throws <see cref="InvalidDataException"/> when this is no sound bundle.</summary>
    public static List<PackedAsset> Read(byte[] bytes)
    {
        // A file that ends early, a number outside the table and a malformed number each throw
        // their own exception; the filter below turns them into the one that callers expect.
        // InvalidDataException is no IOException, so the messages thrown in here pass unchanged.
        try
        {
            using var from = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
            if (from.ReadUInt32() != Mark) throw new InvalidDataException("this is no bundle");
            if (from.ReadUInt16() is var version && version != Version) throw new InvalidDataException("it has the version " + version + ", and this client reads " + Version);
            var texts = new string[Count(from, 1)];
            for (int i = 0; i < texts.Length; i++) texts[i] = from.ReadString();
            var assets = new List<PackedAsset>();
            var paths = new HashSet<string>();
            for (int n = Count(from, 7); n > 0; n--)
            {
                // Initializers run in written order, which has to be the order of Write.
                var asset = new PackedAsset { path = texts[from.Read7BitEncodedInt()], name = texts[from.Read7BitEncodedInt()], node = Read(from, texts, 0) };
                // Bundle builds a dictionary by path, which would throw on a second one.
                if (!paths.Add(asset.path)) throw new InvalidDataException("it holds '" + asset.path + "' twice");
                int length = from.ReadInt32();
                if (length < 0 || length > Left(from)) throw new InvalidDataException("it is cut off");
                // The array needs no clearing: ReadExactly fills it whole or throws.
                asset.bytes = GC.AllocateUninitializedArray<byte>(length);
                from.BaseStream.ReadExactly(asset.bytes);
                assets.Add(asset);
            }
            return assets;
        }
        catch (Exception e) when (e is IOException or IndexOutOfRangeException or FormatException) { throw new InvalidDataException("it is damaged or cut off", e); }
    }

    static long Left(BinaryReader from) => from.BaseStream.Length - from.BaseStream.Position;

    /// <summary>A count that the rest of the file can hold.</summary>
    static int Count(BinaryReader from, int leastSize)
    {
        int count = from.Read7BitEncodedInt();
        // With 30 bytes left and at least 3 for each item, 10 passes and 11 throws, before
        // anything is allocated for them.
        return count >= 0 && count <= Left(from) / leastSize ? count : throw new InvalidDataException("it is damaged");
    }

    static ContentNode Read(BinaryReader from, string[] texts, int depth)
    {
        // A stack overflow cannot be caught and would end the process, so nesting stops here; the
        // root has depth 0.
        if (depth > Deepest) throw new InvalidDataException("it is damaged");
        var kind = (Kind)from.ReadByte();
        string file = texts[from.Read7BitEncodedInt()];
        int line = from.Read7BitEncodedInt();
        string text = (kind & Kind.Text) != 0 ? texts[from.Read7BitEncodedInt()] : null;
        var node = new ContentNode { text = text, quoted = (kind & Kind.Quoted) != 0, file = file, line = line };
        // Missing is recognised by identity, so an empty node without a line must become that very
        // object again, or its "exists" would turn true.
        if ((kind & Kind.Items) == 0) return text is null && line == 0 ? ContentNode.Missing : node;
        bool keys = (kind & Kind.Keys) != 0;
        int count = Count(from, 3);
        // No more at once than a damaged count may cost.
        node.Expect(Math.Min(count, 100));
        for (; count > 0; count--) node.Add(keys ? texts[from.Read7BitEncodedInt()] : null, Read(from, texts, depth + 1));
        return node;
    }
}
