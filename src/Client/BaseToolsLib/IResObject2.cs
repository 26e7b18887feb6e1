namespace basetools;

/// <summary>A named object of a resource script, with text properties and children.</summary>
public interface IResObject2
{
    string GetObjectName();
    uint GetID();
    int GetSubObjectCount();
    IResObject2 GetSubObjectByName(string strObjectName);
    IResObject2 GetSubObjectByIndex(int iIndex);
    string GetPropertyString(string strPropertyName, string strDefaultVal);

    /// <summary>A present value that is not a whole number is an error.</summary>
    int GetPropertyInt(string strPropertyName, int iDefaultValue);
}
