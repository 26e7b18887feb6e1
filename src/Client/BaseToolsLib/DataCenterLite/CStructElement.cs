/*
 * Describes a type by a base type id or by a list of fields, which the record builder walks to
 * choose its readers. The id alone decides which of the two it is: while it is en_DATATYPE_MAX the
 * type is a structure, and otherwise the name set by SetName is ignored.
 */
namespace basetools.DataCenterLite;

/// <summary>A base type, or a structure with fields.</summary>
public class CStructElement : IStructElement
{
    string m_strName = "";
    readonly List<CStructFieldElement> m_arrField = new();
    EN_DATATYPE_ID m_enBaseTypeID = EN_DATATYPE_ID.en_DATATYPE_MAX;

    public virtual string GetName() => IsBaseType() ? CBasetype.GetCSTypeName(m_enBaseTypeID) : m_strName;
    public virtual int GetFieldCount() => m_arrField.Count;
    public virtual IStructFieldElement GetFieldByIndex(int iIndex) => iIndex >= 0 && iIndex < m_arrField.Count ? m_arrField[iIndex] : null;
    public virtual IStructFieldElement GetFieldByName(string strFieldName) => m_arrField.Find(f => f.GetName() == strFieldName);
    public virtual bool IsBaseType() => m_enBaseTypeID != EN_DATATYPE_ID.en_DATATYPE_MAX;
    public virtual EN_DATATYPE_ID GetBaseTypeID() => m_enBaseTypeID;

    /// <summary>
    /// Refuses a second field of the same name, so a search by name has one answer. Indexes follow
    /// the order of adding.
    /// </summary>
    public bool AddField(CStructFieldElement field)
    {
        if (GetFieldByName(field.GetName()) is not null) return false;
        m_arrField.Add(field);
        return true;
    }

    public void SetName(string strName) => m_strName = strName;
    public void SetBaseTypeID(EN_DATATYPE_ID enID) => m_enBaseTypeID = enID;
}
