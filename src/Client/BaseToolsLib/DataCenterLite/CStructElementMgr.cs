/*
 * Keeps one map from name to structure, filled in a fixed order: the constructor puts in the base
 * types, then the arrays built from them, and LoadStruct adds what a dataset declares. A field's
 * type is looked up in that same map while its structure is being read, so a declaration can use
 * only names that are already in it. LoadStruct and AddFields report trouble by returning false
 * through Fail, which leaves the text for GetLastError.
 */
namespace basetools.DataCenterLite;

/// <summary>All structures by name: the base types, ten dynamic arrays, and what the dataset declares.</summary>
public class CStructElementMgr
{
    readonly Dictionary<string, CStructElement> m_mapStructDef = new(StringComparer.Ordinal);
    string m_strLastError = "";

    public CStructElementMgr()
    {
        // Runs before the arrays below, which fetch their element types from the map by name. The
        // end value is left out; it names no base type.
        for (EN_DATATYPE_ID id = EN_DATATYPE_ID.en_DATATYPE_MIN; id < EN_DATATYPE_ID.en_DATATYPE_MAX; id++)
        {
            var type = new CStructElement();
            type.SetName(CBasetype.GetOrmTypeName(id));
            type.SetBaseTypeID(id);
            m_mapStructDef[CBasetype.GetOrmTypeName(id)] = type;
        }
        foreach ((string name, string data) in new[]
        {
            ("TInt8Array", "int8"), ("TUint8Array", "uint8"), ("TInt16Array", "int16"), ("TUint16Array", "uint16"), ("TInt32Array", "int32"),
            ("TUint32Array", "uint32"), ("TInt64Array", "int64"), ("TUint64Array", "uint64"), ("TFloatArray", "float"), ("TDoubleArray", "double"),
        })
        {
            var array = new CStructElement();
            array.SetName(name);
            // A count of 0 marks a single value, as AddFields does for declared fields; the length
            // of "data" is carried by "count" at run time.
            array.AddField(Field("count", m_mapStructDef["int32"], 0, false));
            array.AddField(Field("data", m_mapStructDef[data], 0, true));
            m_mapStructDef[name] = array;
        }
    }

    static CStructFieldElement Field(string name, IStructElement type, int count, bool pointer)
    {
        var field = new CStructFieldElement();
        field.SetName(name);
        field.SetFieldTypeElement(type);
        field.SetCountProperty(count);
        field.SetAsPointer(pointer);
        return field;
    }

    /// <summary>
    /// Gives null for an unknown name instead of throwing, which AddFields relies on; a null name
    /// is looked up as empty text.
    /// </summary>
    public IStructElement GetStructByName(string strStructName) => m_mapStructDef.GetValueOrDefault(strStructName ?? "");
    public string GetLastError() => m_strLastError;

    bool Fail(string format, params object[] values)
    {
        m_strLastError = string.Format(format, values);
        return false;
    }

    public bool LoadStruct(IResObject2 pStructInfoNode)
    {
        if (pStructInfoNode is null) return Fail("pStructInfoNode == null");
        for (int i = 0; i < pStructInfoNode.GetSubObjectCount(); i++)
        {
            IResObject2 node = pStructInfoNode.GetSubObjectByIndex(i);
            string name = node.GetObjectName();
            // Refuses built-in names as well as declared ones. Structures loaded before a failure
            // stay in the map, so loading the same node again on this object stops at the first of
            // them.
            if (m_mapStructDef.ContainsKey(name)) return Fail("{0}  定义已经存在", name);
            var structure = new CStructElement();
            structure.SetName(name);
            if (!AddFields(structure, name, node)) return false;
            // Entered only after its fields are resolved, so a structure that names itself as a
            // field type fails in AddFields.
            m_mapStructDef[name] = structure;
        }
        return true;
    }

    bool AddFields(CStructElement structure, string name, IResObject2 node)
    {
        for (int i = 0; i < node.GetSubObjectCount(); i++)
        {
            IResObject2 field = node.GetSubObjectByIndex(i);
            string fieldName = field.GetPropertyString("NAME", "");
            // The position in this message counts from 0.
            if (fieldName.Length == 0) return Fail("{0} 结构中, 第{1}个字段的名称为空", name, i);
            int count = field.GetPropertyInt("FIELD_COUNT", 1);
            string type = field.GetPropertyString("FIELD_TYPE", "");
            IStructElement fieldType = GetStructByName(type);
            if (fieldType is null) return Fail("{0}.{1} 数据类型异常,  Type:{2}  ", name, fieldName, type);
            bool pointer = field.GetPropertyInt("IS_POINTER", 0) != 0;
            // A count of 1, also the default when FIELD_COUNT is absent, is stored as 0; a count
            // of 4 stays 4 and means a static array.
            if (!structure.AddField(Field(fieldName, fieldType, count == 1 ? 0 : count, pointer)))
                return Fail("{0}.{1} ({2})无法添加到结构定义中, 请联系开发人员查证.", name, fieldName, type);
        }
        return true;
    }
}
