/*
 * Receives the areas of a data file from CDataChunk and turns them into nested script tables. Both
 * callbacks take a structure name from the file's settings and meet in __CreateLuaObject, which
 * pushes the target table and stores one table per entry in it. The Push helpers leave what they
 * find on the script stack; the two public callbacks bring the stack back to its former height
 * when the work returns. Entries stored before a failure stay in the table.
 */
namespace basetools.DataCenterLite;

/// <summary>
/// Writes a data file into a script table T: T[file][1][index] holds index entries, T[file][2] the records, and
/// T[file].iRecordLen their length.
/// </summary>
public class CExportDataToLua : IDataObjectCreator
{
    const int Indexes = 1, Records = 2;

    string m_strLastError = "";
    readonly ILuaInstance m_pLuaInstance;
    readonly int m_iTablePos;
    readonly CStructElementMgr m_pStructMgr;
    readonly CFileManager m_pDataFileMgr;

    public CExportDataToLua(CStructElementMgr pStructElementMgr, CFileManager pDataFileMgr, ILuaInstance pLuaInstance, int iTablePos)
    {
        m_pStructMgr = pStructElementMgr;
        m_pDataFileMgr = pDataFileMgr;
        m_pLuaInstance = pLuaInstance;
        // A position relative to the top would change its meaning with each push, so it is made
        // absolute here: with 5 values on the stack, -1 becomes 5 and -2 becomes 4.
        m_iTablePos = iTablePos < 0 ? iTablePos + pLuaInstance.lua_gettop() + 1 : iTablePos;
    }

    public virtual string GetLastError() => m_strLastError;

    bool Fail(string format, params object[] values)
    {
        m_strLastError = string.Format(format, values);
        return false;
    }

    public virtual bool OnCreateDataObject(int iFileID, IDataChunk pDataChunk, int iObjNums)
    {
        int top = m_pLuaInstance.lua_gettop();
        bool done = __OnCreateDataObject(iFileID, pDataChunk, iObjNums);
        m_pLuaInstance.lua_settop(top);
        return done;
    }

    public virtual bool OnCreateIndexObject(int iFileID, int iIndexID, IDataChunk pDataChunk, int iObjNums)
    {
        int top = m_pLuaInstance.lua_gettop();
        bool done = __OnCreateIndexObject(iFileID, iIndexID, pDataChunk, iObjNums);
        m_pLuaInstance.lua_settop(top);
        return done;
    }

    bool __OnCreateIndexObject(int file, int index, IDataChunk chunk, int count)
    {
        TDataFileInfo info = m_pDataFileMgr.GetFileInfo(file);
        if (info is null) return Fail("{0} 号文件对应的配置信息不存在, 请检查文件ID是否正确. ", file);
        // The data file's own index count decides how often this is called, so an index for which
        // the dataset names no structure is refused here.
        if (index >= info.arrIndexStruct.Length) return Fail("{0} 号文件对应的不存在{1}号索引, 请检查数据文件的索引项.  file:{2}", file, index, info.strBinFileName);
        return __CreateLuaObject(file, true, index, info.arrIndexStruct[index], chunk, count);
    }

    bool __OnCreateDataObject(int file, IDataChunk chunk, int count)
    {
        TDataFileInfo info = m_pDataFileMgr.GetFileInfo(file);
        if (info is null) return Fail("{0} 号文件对应的配置信息不存在, 请检查文件ID是否正确. ", file);
        if (!PushFile(file)) return false;
        ILuaInstance lua = m_pLuaInstance;
        // The file table is on top, so it stands at -3 once key and value are pushed. The length
        // comes from the dataset, not from the head of the data file.
        lua.lua_pushstring("iRecordLen");
        lua.lua_pushnumber((int)info.dwRecordLen);
        lua.lua_settable(-3);
        lua.lua_pop(1);
        return __CreateLuaObject(file, false, 0, info.strStructName, chunk, count);
    }

    bool __CreateLuaObject(int file, bool bBuildIndices, int index, string structName, IDataChunk chunk, int count)
    {
        IStructElement structure = m_pStructMgr.GetStructByName(structName);
        if (structure is null) return Fail("{0} 号文件对应的结构定义{1}不存在. ", file, structName);
        // Each call needs a new builder, since BuildRule adds to the steps already held.
        var builder = new CLuaRecordBuilder();
        if (!builder.BuildRule(structure)) return Fail("{0}", builder.GetLastError());
        if (!(bBuildIndices ? __PushIndicesArea(file, index) : __PushDataArea(file))) return false;
        int target = m_pLuaInstance.lua_gettop();
        for (int i = 1; i <= count; i++)
        {
            m_pLuaInstance.lua_pushnumber(i);
            // BuildRecord leaves the finished table above its key and settable pops both, so the
            // stack has the same height at each turn.
            builder.BuildRecord(m_pLuaInstance, chunk);
            m_pLuaInstance.lua_settable(target);
        }
        return true;
    }

    /// <summary>Pushes the entry of a whole-number key of the table at a position; a missing one can be made.</summary>
    void Push(int table, int key, bool make)
    {
        ILuaInstance lua = m_pLuaInstance;
        lua.lua_pushnumber(key);
        lua.lua_gettable(table);
        // Found or made, exactly one value is added to the stack. The table position must be
        // absolute, because the key is pushed before the table is used.
        if (!make || !lua.lua_isnil(-1)) return;
        lua.lua_pop(1);
        lua.lua_pushnumber(key);
        lua.lua_newtable();
        lua.lua_settable(table);
        lua.lua_pushnumber(key);
        lua.lua_gettable(table);
    }

    bool PushFile(int file)
    {
        ILuaInstance lua = m_pLuaInstance;
        // The first look makes nothing, so the two inner tables are added only when the file has
        // no entry yet; an existing entry is used as it is.
        Push(m_iTablePos, file, false);
        if (lua.lua_isnil(-1))
        {
            lua.lua_pop(1);
            Push(m_iTablePos, file, true);
            int made = lua.lua_gettop();
            Push(made, Indexes, true);
            Push(made, Records, true);
            lua.lua_settop(made);
        }
        return lua.lua_istable(-1) || Fail("创建文件时校验失败, 栈顶对象类型不是table");
    }

    bool __PushDataArea(int file)
    {
        if (!PushFile(file)) return false;
        Push(m_pLuaInstance.lua_gettop(), Records, false);
        return m_pLuaInstance.lua_istable(-1) || Fail("__PushDataArea失败, 栈顶对象类型不是table");
    }

    bool __PushIndicesArea(int file, int index)
    {
        if (!PushFile(file)) return false;
        Push(m_pLuaInstance.lua_gettop(), Indexes, false);
        if (!m_pLuaInstance.lua_istable(-1)) return Fail("__PushIndicesArea失败, 栈顶对象类型不是table");
        // The index table is made on first use. Its key is the index number counted from 0, while
        // the entries inside it count from 1.
        Push(m_pLuaInstance.lua_gettop(), index, true);
        return true;
    }
}
