namespace basetools.DataCenterLite;

public interface IStructFieldElement
{
    string GetName();
    IStructElement GetFieldTypeElement();

    /// <summary>Above 1: the length of a static array.</summary>
    int GetCountProperty();
    bool IsPointerType();
}
