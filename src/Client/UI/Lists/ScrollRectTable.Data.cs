using Ostrel.Script;

public partial class ScrollRectTable
{
    public static string DataInsertStr = string.Join("\r\n",
        "return function(data,index,script)", "      if script.data==nil then script.data={} end", "      table.insert(script.data,index,data)", "  end");
    public static string DataRemoveStr = string.Join("\r\n", "return function(data,index,script)", "      table.remove(data,index)", "  end");
    public static string DataGetLenStr = string.Join("\r\n", "onGetLen = function(data)", "      return data and #data", "  end");

    // All tables share these; the first one that needs them has the scripts make them.
    public static ScriptFunction onDataRemove, onDataInsert;
    public static Func<object, int> onGetLen;

    /// <summary>Called after each <see cref="ScrollTo"/> of any table.</summary>
    public static ScriptFunction onScrollToComplete;

    /// <summary>What the shared functions belong to: none outlives its scripts.</summary>
    static ScriptRuntime madeIn;

    ScriptTable _data;

    /// <summary>The records, from 1. New ones show after the next <see cref="Refresh(int, int)"/>.</summary>
    public ScriptTable data
    {
        get => _data;
        set
        {
            Take(value);
            CalcPage();
        }
    }

    /// <summary>The scripts' runtime, or null before they run.</summary>
    public ScriptRuntime luaEnv => LuaManager.Instance != null ? LuaManager.Instance.luaEnv : null;

    /// <summary>Takes records whose number the caller knows.</summary>
    public void SetData(ScriptTable data, int length)
    {
        Take(data);
        recordCount = length;
        SetRangeSymbol(recordCount);
    }

    void Take(ScriptTable next)
    {
        if (!ReferenceEquals(next, _data)) Release(ref _data);
        _data = next;
        Clear();
        CalcBounds();
    }

    /// <summary>The record that the tile shows, or -1.</summary>
    public int GetIndex(ScrollRectItem item)
    {
        int place = repositionTileList.IndexOf(item);
        return place < 0 ? -1 : repositionTileIndexList[place];
    }

    public ScriptTable GetDataFromIndex(int index) => _data.Get<ScriptTable>(index + 1);

    /// <summary>Removes the record that the tile shows.</summary>
    /// <returns>Its index, or -1.</returns>
    public int RemoveChild(ScrollRectItem item) => RemoveDataAt(GetIndex(item));

    /// <summary>Puts a record in, outside the list at its end. It shows after the next <see cref="Refresh(int, int)"/>.</summary>
    /// <returns>Where it stands.</returns>
    public int InsertData(object data, int index)
    {
        if (index < 0 || index >= recordCount) index = recordCount;
        if (Prepare()) (onDataInsert ??= Make(DataInsertStr, "onDataInsert")).Run(data, index + 1, this);
        CalcPage();
        return index;
    }

    /// <returns>The index, or -1 when there is no such record.</returns>
    public int RemoveDataAt(int index)
    {
        if (index < 0 || index >= recordCount) return -1;
        if (Prepare()) (onDataRemove ??= Make(DataRemoveStr, "onDataRemove")).Run(_data, index + 1, this);
        CalcPage();
        return index;
    }

    /// <summary>Counts the records and sizes the content for them.</summary>
    public void CalcPage()
    {
        recordCount = _data is null ? 0 : CountRecords();
        SetRangeSymbol(recordCount);
    }

    int CountRecords()
    {
        Prepare();
        if (onGetLen is null)
        {
            luaEnv.Run(DataGetLenStr, "Init");
            onGetLen = luaEnv.Global<Func<object, int>>("onGetLen");
        }
        return onGetLen(_data);
    }

    /// <summary>Drops shared functions of scripts that have ended.</summary>
    /// <returns>False when no scripts run.</returns>
    bool Prepare()
    {
        ScriptRuntime now = luaEnv;
        if (now == madeIn) return now is not null;
        Release(ref onDataInsert);
        Release(ref onDataRemove);
        onGetLen = null;
        madeIn = now;
        return now is not null;
    }

    ScriptFunction Make(string text, string chunkName) => (ScriptFunction)luaEnv.Run(text, chunkName)[0];
}
