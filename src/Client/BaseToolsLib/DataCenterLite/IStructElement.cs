/*
 * Describes a structure or base type, with its fields reachable by position or name.
 */
namespace basetools.DataCenterLite;

public interface IStructElement
{
    string GetName();
    int GetFieldCount();
    IStructFieldElement GetFieldByIndex(int iIndex);
    IStructFieldElement GetFieldByName(string strFieldName);
    bool IsBaseType();
    EN_DATATYPE_ID GetBaseTypeID();
}
