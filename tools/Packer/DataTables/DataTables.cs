/*
 * Turns tables written as CSV into binary data files and the XML that describes their layout. Make
 * hands the datasets to Compile in ordinal order; Compile reads a listed table with TableText, has
 * TableWriter encode it and adds the matching description to the dataset's .dsr. Write puts the
 * results below the generated folder and notes their paths in made. Make then deletes what is not
 * noted there, so the clean-up has to come after the last Compile.
 */
using System.IO;
using System.Text;
using System.Xml;
using System.Xml.Linq;
using basetools;

namespace Packer;

/// <summary>
/// Compiles the datasets below <c>tables/</c>: <c>Name.yaml</c> lists tables of its folder, and the client gets <c>Name.dsr</c>
/// with one data file for each. They are packed like written files.
/// </summary>
sealed class DataTables
{
    public const string Folder = "tables/";

    /// <summary>
    /// GBK is not built into .NET, so it comes from the provider. With these fallbacks a character
    /// outside GBK throws, and TableWriter.Place turns that into a fault; the default would put a
    /// substitute into the data.
    /// </summary>
    static readonly Encoding gbk = CodePagesEncodingProvider.Instance.GetEncoding("gbk", EncoderFallback.ExceptionFallback, DecoderFallback.ExceptionFallback);

    readonly string content, generated;
    readonly ContentSettings settings;
    /// <summary>
    /// Outputs of this run, rewritten or not, as Path.GetFullPath gives them, because Make compares
    /// them as strings.
    /// </summary>
    readonly HashSet<string> made = new();

    DataTables(string content, string generated, ContentSettings settings) => (this.content, this.generated, this.settings) = (content, generated, settings);

    public static void Make(string content, string generated, ContentSettings settings, List<string> faults)
    {
        var tables = new DataTables(content, generated, settings);
        string from = Path.Combine(content, Folder), to = Path.Combine(generated, Folder);
        if (Directory.Exists(from))
            foreach (string dataset in Directory.GetFiles(from, "*.yaml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                // A fault ends only its own dataset, so one run reports on the others too.
                try { tables.Compile(dataset); }
                catch (FormatException e) { faults.Add(e.Message); }
                // Names of tables and columns are names in XML, too.
                catch (XmlException e) { faults.Add(Path.GetRelativePath(content, dataset).Replace('\\', '/') + ":1: " + e.Message); }
            }
        if (!Directory.Exists(to)) return;
        // This removes outputs of tables that are no longer listed, and those a faulty dataset did
        // not get to. Without a folder of tables made is empty, and everything here goes.
        foreach (string old in Directory.GetFiles(to, "*", SearchOption.AllDirectories))
            if (!tables.made.Contains(Path.GetFullPath(old))) File.Delete(old);
    }

    void Compile(string path)
    {
        string written = Path.GetRelativePath(content, path).Replace('\\', '/'), folder = Path.GetDirectoryName(written) + "/";
        ContentNode dataset = YamlText.Read(File.ReadAllText(path), written);
        XElement files = new("FileInfo"), structures = new("StructDefine");
        foreach ((_, ContentNode entry) in dataset["files"].items)
        {
            string name = entry["table"].Text(), csv = folder + name + ".csv";
            if (!File.Exists(Path.Combine(content, csv))) throw new FormatException(entry.where + ": there is no table " + csv);
            // Both answers steer the encoding and the description alike: with "bytes: big" the
            // numbers are stored big-endian and LITTLE_ENDIAN is 0.
            bool isLittle = Choice(entry["bytes"], "little", "big"), isUtf8 = Choice(entry["text"], "utf8", "gbk");
            var table = new TableText(Path.Combine(content, csv), csv);
            TableColumn[] indexes = Indexes(entry["index"], table);
            Write(folder + name, new TableWriter(table, isLittle, isUtf8 ? new UTF8Encoding(false) : gbk).Write(indexes));

            // Its number is its place in the list.
            var file = new XElement("File", new XAttribute("FILEID", files.Elements().Count()), new XAttribute("BIN_FILE_NAME", name), new XAttribute("INDEX_NUMS", indexes.Length),
                new XAttribute("RECORD_LEN", table.columns.Sum(c => c.width)), new XAttribute("STR_ENCODING", isUtf8 ? 1 : 0), new XAttribute("LITTLE_ENDIAN", isLittle ? 1 : 0), new XAttribute("STRCUT_NAME", name));
            // An index on the column id of Item is declared as Item_by_id: the key, then a uint32
            // for the record's number. TableWriter.Entries writes just these two, so both places
            // change together.
            for (int i = 0; i < indexes.Length; i++)
            {
                string structure = name + "_by_" + indexes[i].name;
                file.Add(new XAttribute("INDEX_NAME_" + i, structure));
                structures.Add(new XElement(structure, indexes[i].Declare(), new TableColumn("record", "uint32").Declare()));
            }
            files.Add(file);
            structures.Add(new XElement(name, table.columns.Select(c => c.Declare())));
        }
        byte[] script = Encoding.UTF8.GetBytes(new XElement("DataSet", files, structures).ToString());
        // A missing key word throws only here, when the data files are already written and noted.
        if (dataset["scrambled"].Bool()) script = CResScriptFileEncrypt.Encrypt(script, settings.Need("res_script_key_word"));
        Write(Path.ChangeExtension(written, ".dsr"), script);
    }

    static bool Choice(ContentNode node, string usual, string other) =>
        node.Text(usual) is var text && (text == usual || (text == other ? false : throw node.Wrong(usual + " or " + other)));

    /// <summary>
    /// Takes a single name or a list of them. An entry holds one key, so columns with several
    /// values are refused, as are float and double.
    /// </summary>
    static TableColumn[] Indexes(ContentNode node, TableText table)
    {
        IEnumerable<ContentNode> names = node.text is not null ? [node] : node.items.Select(i => i.value);
        return names.Select(n => Array.Find(table.columns, c => c.name == n.text && c.count == 1 && !c.isList && c.type is not ("float" or "double"))
            ?? throw n.Wrong("a column of " + table.written + " with one text or whole number")).ToArray();
    }

    void Write(string name, byte[] bytes)
    {
        // The ending goes when it is packed, and the client asks for the plain name.
        string path = Path.GetFullPath(Path.Combine(generated, name + ".bytes"));
        // Noted before the comparison, or Make would delete an unchanged file as a left-over.
        made.Add(path);
        // Untouched when it says the same, so that it is not packed again.
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllBytes(path, bytes);
    }
}
