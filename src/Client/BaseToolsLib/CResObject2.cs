/*
 * One node in the tree of a resource script: a name, an id, text properties and an ordered list of
 * children. The owning CResScript2 gives out ids and keeps the table of nodes, so SetScript must
 * have run before CreateChildObject. The XML accessors fill a node and create its children through
 * the same methods.
 */
using System.Globalization;

namespace basetools;

public class CResObject2 : IResObject2
{
    string m_strObjName = "";
    uint m_iID;
    CResObject2 m_oParentObj;
    CResScript2 m_oScript;
    readonly List<CResObject2> m_lsChildren = new();
    readonly Dictionary<string, string> m_mapProperty = new(StringComparer.Ordinal);

    public virtual string GetObjectName() => m_strObjName;
    public virtual uint GetID() => m_iID;
    public virtual int GetSubObjectCount() => m_lsChildren.Count;
    /// <summary>
    /// Looks at direct children only; the first of several with the same name wins, and without a
    /// match the result is null.
    /// </summary>
    public virtual IResObject2 GetSubObjectByName(string strObjectName) => m_lsChildren.Find(o => o.m_strObjName == strObjectName);
    public virtual IResObject2 GetSubObjectByIndex(int iIndex) => iIndex >= 0 && iIndex < m_lsChildren.Count ? m_lsChildren[iIndex] : null;
    public virtual string GetPropertyString(string strPropertyName, string strDefaultVal) => m_mapProperty.GetValueOrDefault(strPropertyName, strDefaultVal);

    /// <summary>
    /// The default stands in only for a missing property. Text that is present must parse: "-12"
    /// gives -12, while "" or "1.5" throws.
    /// </summary>
    public virtual int GetPropertyInt(string strPropertyName, int iDefaultValue)
    {
        if (!m_mapProperty.TryGetValue(strPropertyName, out string text)) return iDefaultValue;
        return int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value)
            ? value
            : throw new FormatException("'" + text + "' of the property " + strPropertyName + " in " + m_strObjName + " is not a whole number");
    }

    public virtual void SetObjectName(string strObjName) => m_strObjName = strObjName;

    public virtual CResObject2 CreateChildObject()
    {
        var child = new CResObject2();
        // The id is the next free one, so a script whose highest id is 5 gives 6. CXMLNodeAccessor
        // replaces it afterwards with the id from the document, which leaves the entry made below
        // under the older number.
        child.SetID(m_oScript.AllocNodeID());
        child.SetParentObj(this);
        child.SetScript(m_oScript);
        m_lsChildren.Add(child);
        m_oScript.RegisterNode(child.m_iID, child);
        return child;
    }

    /// <summary>
    /// False means a reserved name, which is not stored; for other names a later value replaces the
    /// earlier one.
    /// </summary>
    public virtual bool SetPropertyString(string strPropertyName, string strValue)
    {
        if (CReserveKey.IsReserveKey(strPropertyName)) return false;
        m_mapProperty[strPropertyName] = strValue;
        return true;
    }

    public virtual void ClearAllPropertys() => m_mapProperty.Clear();

    /// <summary>The script's table of ids keeps them.</summary>
    public virtual void ClearAllChildren() => m_lsChildren.Clear();

    public void SetScript(CResScript2 oScript) => m_oScript = oScript;
    public void SetParentObj(CResObject2 oParent) => m_oParentObj = oParent;
    public void SetID(uint iID) => m_iID = iID;
    public CResObject2 GetParentObj() => m_oParentObj;
}
