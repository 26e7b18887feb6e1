namespace basetools.DataCenterLite;

/// <summary>Builds script tables for records of one structure: the steps are chosen once and run for each record.</summary>
public class CLuaRecordBuilder
{
    readonly List<TBuildEnclosure> m_arrBuildSteps = new();
    ILuaInstance m_pLuaInst;
    int m_iRecordPos;
    IDataChunk m_pDataSource;
    string m_strLastError = "";

    public string GetLastError() => m_strLastError;

    public bool BuildRule(IStructElement pStructElement)
    {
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
        if (field.GetCountProperty() > 1)
            return Reader(id, 1) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的静态数组 pFieldType={0}", type);
        if (type.IsBaseType())
            return Reader(id, 0) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的动态数组 pFieldType={0}", type);
        IStructFieldElement data = type.GetFieldByName("data");
        if (data is null) return Refuse("__SelectMethod 类型发生未预期情况. 预期的动态数组类型不带data字段.  pFieldType={0}", type);
        return Reader(EffectiveType(data), 2) ?? Refuse("__SelectMethod 类型发生未预期情况. 发现非基础类型的动态数组 pFieldType={0}", type);
    }

    TBuildMethod Refuse(string message, IStructElement type)
    {
        m_strLastError = string.Format(message, type.GetName());
        return null;
    }

    /// <summary>The reader of a single value (0), a static array (1) or a dynamic array (2).</summary>
    TBuildMethod Reader(EN_DATATYPE_ID id, int form) => (id, form) switch
    {
        (EN_DATATYPE_ID.en_DATATYPE_INT8, 0) => __Read_Int8,
        (EN_DATATYPE_ID.en_DATATYPE_INT8, 1) => __Read_Int8_SA,
        (EN_DATATYPE_ID.en_DATATYPE_INT8, 2) => __Read_Int8_DA,
        (EN_DATATYPE_ID.en_DATATYPE_INT16, 0) => __Read_Int16,
        (EN_DATATYPE_ID.en_DATATYPE_INT16, 1) => __Read_Int16_SA,
        (EN_DATATYPE_ID.en_DATATYPE_INT16, 2) => __Read_Int16_DA,
        (EN_DATATYPE_ID.en_DATATYPE_INT32, 0) => __Read_Int32,
        (EN_DATATYPE_ID.en_DATATYPE_INT32, 1) => __Read_Int32_SA,
        (EN_DATATYPE_ID.en_DATATYPE_INT32, 2) => __Read_Int32_DA,
        (EN_DATATYPE_ID.en_DATATYPE_INT64, 0) => __Read_Int64,
        (EN_DATATYPE_ID.en_DATATYPE_INT64, 1) => __Read_Int64_SA,
        (EN_DATATYPE_ID.en_DATATYPE_INT64, 2) => __Read_Int64_DA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT8, 0) => __Read_Uint8,
        (EN_DATATYPE_ID.en_DATATYPE_UINT8, 1) => __Read_Uint8_SA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT8, 2) => __Read_Uint8_DA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT16, 0) => __Read_Uint16,
        (EN_DATATYPE_ID.en_DATATYPE_UINT16, 1) => __Read_Uint16_SA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT16, 2) => __Read_Uint16_DA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT32, 0) => __Read_Uint32,
        (EN_DATATYPE_ID.en_DATATYPE_UINT32, 1) => __Read_Uint32_SA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT32, 2) => __Read_Uint32_DA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT64, 0) => __Read_Uint64,
        (EN_DATATYPE_ID.en_DATATYPE_UINT64, 1) => __Read_Uint64_SA,
        (EN_DATATYPE_ID.en_DATATYPE_UINT64, 2) => __Read_Uint64_DA,
        (EN_DATATYPE_ID.en_DATATYPE_FLOAT, 0) => __Read_Float,
        (EN_DATATYPE_ID.en_DATATYPE_FLOAT, 1) => __Read_Float_SA,
        (EN_DATATYPE_ID.en_DATATYPE_FLOAT, 2) => __Read_Float_DA,
        (EN_DATATYPE_ID.en_DATATYPE_DOUBLE, 0) => __Read_Double,
        (EN_DATATYPE_ID.en_DATATYPE_DOUBLE, 1) => __Read_Double_SA,
        (EN_DATATYPE_ID.en_DATATYPE_DOUBLE, 2) => __Read_Double_DA,
        (EN_DATATYPE_ID.en_DATATYPE_STRING, 0) => __Read_String,
        (EN_DATATYPE_ID.en_DATATYPE_STRING, 1) => __Read_String_SA,
        (EN_DATATYPE_ID.en_DATATYPE_STRING, 2) => __Read_String_DA,
        _ => null,
    };

    void Single<T>(string name, T value, Action<ILuaInstance, T> push)
    {
        m_pLuaInst.lua_pushstring(name);
        push(m_pLuaInst, value);
        m_pLuaInst.lua_settable(m_iRecordPos);
    }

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

    void __Read_Int8(string name, int count) => Single(name, m_pDataSource.ReadINT8(), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Int8_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadINT8_Array(count), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Int8_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadINT8_Array(-1), static (lua, v) => lua.lua_pushnumber((int)v));

    void __Read_Int16(string name, int count) => Single(name, m_pDataSource.ReadINT16(), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Int16_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadINT16_Array(count), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Int16_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadINT16_Array(-1), static (lua, v) => lua.lua_pushnumber((int)v));

    void __Read_Int32(string name, int count) => Single(name, m_pDataSource.ReadINT32(), static (lua, v) => lua.lua_pushnumber(v));
    void __Read_Int32_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadINT32_Array(count), static (lua, v) => lua.lua_pushnumber(v));
    void __Read_Int32_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadINT32_Array(-1), static (lua, v) => lua.lua_pushnumber(v));

    void __Read_Int64(string name, int count) => Single(name, m_pDataSource.ReadINT64(), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Int64_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadINT64_Array(count), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Int64_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadINT64_Array(-1), static (lua, v) => lua.lua_pushnumber((double)v));

    void __Read_Uint8(string name, int count) => Single(name, m_pDataSource.ReadUINT8(), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Uint8_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadUINT8_Array(count), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Uint8_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadUINT8_Array(-1), static (lua, v) => lua.lua_pushnumber((int)v));

    void __Read_Uint16(string name, int count) => Single(name, m_pDataSource.ReadUINT16(), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Uint16_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadUINT16_Array(count), static (lua, v) => lua.lua_pushnumber((int)v));
    void __Read_Uint16_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadUINT16_Array(-1), static (lua, v) => lua.lua_pushnumber((int)v));

    void __Read_Uint32(string name, int count) => Single(name, m_pDataSource.ReadUINT32(), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Uint32_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadUINT32_Array(count), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Uint32_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadUINT32_Array(-1), static (lua, v) => lua.lua_pushnumber((double)v));

    void __Read_Uint64(string name, int count) => Single(name, m_pDataSource.ReadUINT64(), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Uint64_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadUINT64_Array(count), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Uint64_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadUINT64_Array(-1), static (lua, v) => lua.lua_pushnumber((double)v));

    void __Read_Float(string name, int count) => Single(name, m_pDataSource.ReadFLOAT(), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Float_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadFLOAT_Array(count), static (lua, v) => lua.lua_pushnumber((double)v));
    void __Read_Float_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadFLOAT_Array(-1), static (lua, v) => lua.lua_pushnumber((double)v));

    void __Read_Double(string name, int count) => Single(name, m_pDataSource.ReadDOUBLE(), static (lua, v) => lua.lua_pushnumber(v));
    void __Read_Double_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadDOUBLE_Array(count), static (lua, v) => lua.lua_pushnumber(v));
    void __Read_Double_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadDOUBLE_Array(-1), static (lua, v) => lua.lua_pushnumber(v));

    void __Read_String(string name, int count) => Single(name, m_pDataSource.ReadSTRING(), static (lua, v) => lua.lua_pushstring(v));
    void __Read_String_SA(string name, int count) => StaticArray(name, m_pDataSource.ReadSTRING_Array(count), static (lua, v) => lua.lua_pushstring(v));
    void __Read_String_DA(string name, int count) => DynamicArray(name, m_pDataSource.ReadSTRING_Array(-1), static (lua, v) => lua.lua_pushstring(v));
}
