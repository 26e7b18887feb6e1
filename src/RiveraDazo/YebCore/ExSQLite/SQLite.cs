using SQLitePCL;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

/// <summary>A database file that is open for reading, with one statement at a time. Whoever opens the same name again shares it.</summary>
public partial class SQLite
{
    static readonly HashSet<SQLite> s_allSQLite = new();
    static readonly Dictionary<string, SQLite> s_allMapSQLite = new();

    sqlite3 m_sqlite;
    sqlite3_stmt m_stmt;
    int m_openFlag;
    bool m_isPause;
    string m_pathOrName;

    static SQLite() => Batteries_V2.Init();

    /// <returns>Null when there is no such file, or it cannot be opened.</returns>
    public static SQLite Create(string pathOrName)
    {
        if (s_allMapSQLite.TryGetValue(pathOrName, out SQLite open)) return open;
        var made = new SQLite();
        return made.Init(pathOrName) ? made : null;
    }

    public bool Init(string pathOrName)
    {
        m_openFlag = SQLITE_OPEN_READONLY;
        m_pathOrName = pathOrName;
        string path = FileUtils.Instance.FullPathForFilename(pathOrName);
        if (path.Length == 0) return false;
        if (raw.sqlite3_open_v2(path, out m_sqlite, m_openFlag, null) != SQLITE_OK)
        {
            Dispose();
            Log.Warning(string.Format("SQLite can not open {0}", pathOrName));
            return false;
        }
        s_allSQLite.Add(this);
        s_allMapSQLite.TryAdd(pathOrName, this);
        return true;
    }

    /// <summary>Lets go of the file. The connection stays known under its name.</summary>
    public void Dispose()
    {
        Finalized();
        // Never busy: it ends with the last statement.
        if (m_sqlite is not null) raw.sqlite3_close_v2(m_sqlite);
        m_sqlite = null;
    }

    public void Close()
    {
        Dispose();
        s_allSQLite.Remove(this);
        s_allMapSQLite.Remove(m_pathOrName);
    }

    /// <summary>Ends the current statement.</summary>
    public void Finalized()
    {
        if (m_stmt is not null) raw.sqlite3_finalize(m_stmt);
        m_stmt = null;
    }

    public int Excute(string szSQL) => Wake() ? raw.sqlite3_exec(m_sqlite, szSQL) : SQLITE_MISUSE;

    /// <param name="szSQL">Callers end the statement before it.</param>
    /// <param name="values">For its question marks, in order.</param>
    public int Prepare(string szSQL, params string[] values)
    {
        if (!Wake()) return SQLITE_MISUSE;
        int result = raw.sqlite3_prepare_v2(m_sqlite, szSQL, out m_stmt);
        for (int i = 0; i < values.Length && result == SQLITE_OK; i++) result = raw.sqlite3_bind_text(m_stmt, i + 1, values[i]);
        return result;
    }

    /// <summary>On a desktop frames go on while the window is minimised, and with them what reads tables.</summary>
    bool Wake()
    {
        Resume();
        return m_sqlite is not null;
    }

    public int Step() => m_stmt is null ? SQLITE_MISUSE : raw.sqlite3_step(m_stmt);
    public int ColumnCount() => m_stmt is null ? 0 : raw.sqlite3_column_count(m_stmt);
    public int ColumnInt(int index) => m_stmt is null ? 0 : raw.sqlite3_column_int(m_stmt, index);
    public double ColumnDouble(int index) => m_stmt is null ? 0 : raw.sqlite3_column_double(m_stmt, index);
    public long ColumnLong(int index) => m_stmt is null ? 0 : raw.sqlite3_column_int64(m_stmt, index);
    public string ColumnText(int index) => m_stmt is null ? null : raw.sqlite3_column_text(m_stmt, index).utf8_to_string();

    public void Pause()
    {
        Dispose();
        m_isPause = true;
    }

    public void Resume()
    {
        if (!m_isPause) return;
        m_isPause = false;
        Init(m_pathOrName);
    }

    public static void PauseAll() { foreach (SQLite one in s_allSQLite) one.Pause(); }
    public static void ResumAll() { foreach (SQLite one in s_allSQLite) one.Resume(); }

    public static void CloseAll()
    {
        foreach (SQLite one in s_allSQLite) one.Dispose();
        s_allSQLite.Clear();
        s_allMapSQLite.Clear();
    }

    /// <summary>The next to open its name gets a connection of his own.</summary>
    public static void RemoveSingleDB(SQLite db) => s_allMapSQLite.Remove(db.m_pathOrName);
}
