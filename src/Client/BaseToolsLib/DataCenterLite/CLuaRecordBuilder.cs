/*
 * Turns the fields of a structure into a list of steps and runs them to build one script table per
 * record. BuildRule comes first and picks a reader for each field by its type and by its form:
 * single value, static array or dynamic array. BuildRecord then stores the script and the data
 * source in fields, makes the record table and runs the steps, which read the next value from the
 * source and set it under the field's name. After BuildRule has returned false the step list is
 * incomplete and GetLastError tells why.
 */
namespace basetools.DataCenterLite;

/// <summary>Builds script tables for records of one structure: the steps are chosen once and run for each record.</summary>
public class CLuaRecordBuilder
{
    readonly List<TBuildEnclosure> m_arrBuildSteps = new();
    /// <summary>
    /// This, the record position and the data source are set by BuildRecord and read by the steps
    /// as they run, so one builder can work on only one record at a time.
    /// </summary>
    ILuaInstance m_pLuaInst;
    int m_iRecordPos;
    IDataChunk m_pDataSource;
    string m_strLastError = "";

    public string GetLastError() => m_strLastError;

    public bool BuildRule(IStructElement pStructElement)
    {
        // Each step reads on from where the one before it stopped, so the field order must match
        // the byte layout of the record.
        for (int i = 0; i < pStructElement.GetFieldCount(); i++)
        {
            IStructFieldElement field = pStructElement.GetFieldByIndex(i);
            TBuildMethod method = __SelectMethod(field);
            if (method is null) return false;
            m_arrBuildSteps.Add(new TBuildEnclosure { strFieldName = field.GetName(), iStaticArrayLen = field.GetCountProperty(), fnValueBuilder = method });
        }
        return true;
    }

    public bool BuildRecord(ILuaInstance pLua, IDataChunk pDataChunk)
    {
        m_pLuaInst = pLua;
        m_pDataSource = pDataChunk;
        pLua.lua_newtable();
        // The position is absolute because the steps push keys and values above the record table.
        // The table itself stays on top for the caller to store.
        m_iRecordPos = pLua.lua_gettop();
        foreach (TBuildEnclosure step in m_arrBuildSteps) step.fnValueBuilder(step.strFieldName, step.iStaticArrayLen);
        return true;
    }

    /// <summary>A pointer to small numbers is a text.</summary>
    static EN_DATATYPE_ID EffectiveType(IStructFieldElement field)
    {
        EN_DATATYPE_ID id = field.GetFieldTypeElement().GetBaseTypeID();
        return id == EN_DATATYPE_ID.en_DATATYPE_INT8 && field.IsPointerType() ? EN_DATATYPE_ID.en_DATATYPE_STRING : id;
    }

    TBuildMethod __SelectMethod(IStructFieldElement field)
    {
        IStructElement type = field.GetFieldTypeElement();
        EN_DATATYPE_ID id = EffectiveType(field);
        // A count of 0 or 1 means no static array. With a count of 4, an INT32 field reads 16
        // bytes in place from the main area.
        if (field.GetCountProperty() > 1)
            return Reader(id, 1) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的静态数组 pFieldType={0}", type);
        if (type.IsBaseType())
            return Reader(id, 0) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的动态数组 pFieldType={0}", type);
        // A structure stands for a dynamic array, and its data field gives the element type: if
        // data is INT32, the field is read as an INT32 array in form 2. No other field of the
        // structure is looked at.
        IStructFieldElement data = type.GetFieldByName("data");
        if (data is null) return Refuse("__SelectMethod 类型发生未预期情况. 预期的动态数组类型不带data字段.  pFieldType={0}", type);
        return Reader(EffectiveType(data), 2) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的动态数组 pFieldType={0}", type);
    }

    /// <summary>
    /// Returning null lets the callers record the error and stop BuildRule in one expression.
    /// </summary>
    TBuildMethod Refuse(string message, IStructElement type)
    {
        m_strLastError = string.Format(message, type.GetName());
        return null;
    }

    /// <summary>The reader of a single value (0), a static array (1) or a dynamic array (2).</summary>
    TBuildMethod Reader(EN_DATATYPE_ID id, int form) => id switch
    {
        EN_DATATYPE_ID.en_DATATYPE_INT8 => Reader(form, static d => d.ReadINT8(), static (d, n) => d.ReadINT8_Array(n), static (lua, v) => lua.lua_pushnumber((int)v)),
        EN_DATATYPE_ID.en_DATATYPE_INT16 => Reader(form, static d => d.ReadINT16(), static (d, n) => d.ReadINT16_Array(n), static (lua, v) => lua.lua_pushnumber((int)v)),
        EN_DATATYPE_ID.en_DATATYPE_INT32 => Reader(form, static d => d.ReadINT32(), static (d, n) => d.ReadINT32_Array(n), static (lua, v) => lua.lua_pushnumber(v)),
        EN_DATATYPE_ID.en_DATATYPE_INT64 => Reader(form, static d => d.ReadINT64(), static (d, n) => d.ReadINT64_Array(n), static (lua, v) => lua.lua_pushnumber((double)v)),
        EN_DATATYPE_ID.en_DATATYPE_UINT8 => Reader(form, static d => d.ReadUINT8(), static (d, n) => d.ReadUINT8_Array(n), static (lua, v) => lua.lua_pushnumber((int)v)),
        EN_DATATYPE_ID.en_DATATYPE_UINT16 => Reader(form, static d => d.ReadUINT16(), static (d, n) => d.ReadUINT16_Array(n), static (lua, v) => lua.lua_pushnumber((int)v)),
        EN_DATATYPE_ID.en_DATATYPE_UINT32 => Reader(form, static d => d.ReadUINT32(), static (d, n) => d.ReadUINT32_Array(n), static (lua, v) => lua.lua_pushnumber((double)v)),
        EN_DATATYPE_ID.en_DATATYPE_UINT64 => Reader(form, static d => d.ReadUINT64(), static (d, n) => d.ReadUINT64_Array(n), static (lua, v) => lua.lua_pushnumber((double)v)),
        EN_DATATYPE_ID.en_DATATYPE_FLOAT => Reader(form, static d => d.ReadFLOAT(), static (d, n) => d.ReadFLOAT_Array(n), static (lua, v) => lua.lua_pushnumber((double)v)),
        EN_DATATYPE_ID.en_DATATYPE_DOUBLE => Reader(form, static d => d.ReadDOUBLE(), static (d, n) => d.ReadDOUBLE_Array(n), static (lua, v) => lua.lua_pushnumber(v)),
        EN_DATATYPE_ID.en_DATATYPE_STRING => Reader(form, static d => d.ReadSTRING(), static (d, n) => d.ReadSTRING_Array(n), static (lua, v) => lua.lua_pushstring(v)),
        _ => null,
    };

    /// <summary>
    /// Only the delegates are chosen here; the data is read when a step runs, once for each record.
    /// A count of -1 sends the importer to the variable area, where the length stands before the
    /// elements. 64-bit integers are pushed as double, which is exact up to 2^53: 9007199254740993
    /// arrives as 9007199254740992.
    /// </summary>
    TBuildMethod Reader<T>(int form, Func<IDataChunk, T> one, Func<IDataChunk, int, T[]> many, Action<ILuaInstance, T> push) => form switch
    {
        0 => (name, _) => Single(name, one(m_pDataSource), push),
        1 => (name, count) => StaticArray(name, many(m_pDataSource, count), push),
        _ => (name, _) => DynamicArray(name, many(m_pDataSource, -1), push),
    };

    void Single<T>(string name, T value, Action<ILuaInstance, T> push)
    {
        m_pLuaInst.lua_pushstring(name);
        push(m_pLuaInst, value);
        m_pLuaInst.lua_settable(m_iRecordPos);
    }

    /// <summary>
    /// Leaves the new table on top of the stack. Keys start at 0, unlike the record numbers, so a
    /// script loop with ipairs would miss the first element.
    /// </summary>
    void PushElements<T>(T[] values, Action<ILuaInstance, T> push)
    {
        m_pLuaInst.lua_newtable();
        for (int i = 0; i < values.Length; i++)
        {
            m_pLuaInst.lua_pushnumber(i);
            push(m_pLuaInst, values[i]);
            m_pLuaInst.lua_settable(-3);
        }
    }

    void StaticArray<T>(string name, T[] values, Action<ILuaInstance, T> push)
    {
        m_pLuaInst.lua_pushstring(name);
        PushElements(values, push);
        m_pLuaInst.lua_settable(m_iRecordPos);
    }

    /// <summary>
    /// The values 5, 6 and 7 become { count = 3, data = { [0] = 5, [1] = 6, [2] = 7 } }. The first
    /// settable after the elements puts them into the inner table, the second puts that table into
    /// the record.
    /// </summary>
    void DynamicArray<T>(string name, T[] values, Action<ILuaInstance, T> push)
    {
        m_pLuaInst.lua_pushstring(name);
        m_pLuaInst.lua_newtable();
        m_pLuaInst.lua_pushstring("count");
        m_pLuaInst.lua_pushnumber(values.Length);
        m_pLuaInst.lua_settable(-3);
        m_pLuaInst.lua_pushstring("data");
        PushElements(values, push);
        m_pLuaInst.lua_settable(-3);
        m_pLuaInst.lua_settable(m_iRecordPos);
    }
}
