/*
 * Builds a new SQLite file from each matching CSV file below the plain folder. Make first deletes
 * the databases of the last run, then has TableText read a table and Write fill a database from
 * it, collecting faults file by file. Cells are converted by TableWriter.ValueOf, so they obey the
 * same number rules as the binary tables. ContentPacker copies the results into the install folder
 * later and leaves the CSV files out.
 */
using System.IO;
using Microsoft.Data.Sqlite;

namespace Packer;

/// <summary>
/// Makes SQLite databases for apps that read them: <c>sign.db.csv</c> below <c>package/</c> becomes <c>sign.db</c> with a table
/// <c>sign</c>, whose rows are numbered from 1 in their order.
/// </summary>
static class Databases
{
    public const string Ending = ".db.csv";

    public static void Make(string content, string generated, List<string> faults)
    {
        string from = Path.Combine(content, SourceFolder.Plain), to = Path.Combine(generated, SourceFolder.Plain);
        // Old databases go even when no sources are left. Write also relies on it, since "create
        // table" fails where the table exists.
        if (Directory.Exists(to))
            foreach (string old in Directory.GetFiles(to, "*.db", SearchOption.AllDirectories)) File.Delete(old);
        if (!Directory.Exists(from)) return;
        foreach (string file in Directory.GetFiles(from, "*" + Ending, SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // Only ".csv" is cut, so sign.db.csv gives sign.db, from which Write takes the table
            // name sign.
            string path = Path.Combine(to, Path.GetRelativePath(from, file)[..^".csv".Length]);
            try { Write(path, new TableText(file, Path.GetRelativePath(content, file).Replace('\\', '/'))); }
            catch (FormatException e) { faults.Add(e.Message); }
        }
    }

    static void Write(string path, TableText table)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        // Names cannot be passed as SQL parameters and go into the statements as text, so they are
        // checked before the file is created.
        if (!IsName(name)) throw table.Wrong(1, "the file's name becomes the table's, so it has letters, digits and _ only");
        if (Array.Find(table.columns, c => !IsName(c.name)) is { } odd) throw table.Wrong(1, "a column's name has letters, digits and _ only, not '" + odd.name + "'");
        if (Array.Find(table.columns, c => c.isList || c.count > 1) is { } list) throw table.Wrong(2, "a database has one value in a cell, and " + list.name + " has several");

        Directory.CreateDirectory(Path.GetDirectoryName(path));
        // A pooled connection could keep the file open after Dispose, in the way of later copying
        // or deleting.
        using var database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        database.Open();
        using SqliteCommand command = database.CreateCommand();
        // It is made anew each time, so it need not outlive a power cut.
        command.CommandText = "pragma synchronous = off";
        // SQLite does not change this setting inside a transaction, so it runs before one begins.
        command.ExecuteNonQuery();
        using SqliteTransaction all = command.Transaction = database.BeginTransaction();
        command.CommandText = "create table " + name + " (" + string.Join(", ", table.columns.Select(c => '"' + c.name + "\" " + TypeOf(c))) + ")";
        command.ExecuteNonQuery();
        command.CommandText = "insert into " + name + " values (" + string.Join(", ", table.columns.Select((_, i) => "$" + i)) + ")";
        foreach ((int line, string[] cells) in table.rows)
        {
            // The one command serves every row, so the values of the row before have to go first.
            command.Parameters.Clear();
            // TableText gives a row as many cells as there are columns, so each $ parameter gets a
            // value; a missing cell counts as empty.
            for (int i = 0; i < cells.Length; i++)
            {
                try { command.Parameters.AddWithValue("$" + i, TableWriter.ValueOf(table.columns[i], cells[i] ?? "")); }
                catch (FormatException e) { throw table.Wrong(line, e.Message); }
            }
            command.ExecuteNonQuery();
        }
        // A faulty cell leaves before this line, and disposing the transaction then rolls back the
        // table and its rows.
        all.Commit();
    }

    static bool IsName(string name) => name.Length > 0 && !char.IsDigit(name[0]) && name.All(c => char.IsAsciiLetterOrDigit(c) || c == '_');

    static string TypeOf(TableColumn column) => column.type switch { "string" => "text", "float" or "double" => "real", _ => "integer" };
}
