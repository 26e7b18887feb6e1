/*
 * Holds the name, type, array length and pointer flag of one field; CStructElementMgr fills it
 * through the setters before adding it to a structure, and readers use the getters of
 * IStructFieldElement.
 */
namespace basetools.DataCenterLite;

public class CStructFieldElement : IStructFieldElement
{
    string m_strName = "";
    /// <summary>
    /// Null until SetFieldTypeElement is called.
    /// </summary>
    IStructElement m_pFieldType;
    int m_iCountProperty;
    bool m_bIsPointer;

    public virtual string GetName() => m_strName;
    public virtual IStructElement GetFieldTypeElement() => m_pFieldType;
    public virtual int GetCountProperty() => m_iCountProperty;
    public virtual bool IsPointerType() => m_bIsPointer;

    public void SetName(string strName) => m_strName = strName;
    public void SetFieldTypeElement(IStructElement pType) => m_pFieldType = pType;
    public void SetCountProperty(int iCount) => m_iCountProperty = iCount;
    public void SetAsPointer(bool bPointer) => m_bIsPointer = bPointer;
}
