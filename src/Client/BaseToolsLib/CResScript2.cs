/*
 * Loads a resource script into a tree of CResObject2 and keeps the nodes by id. LoadResScript gets
 * the document from CResScriptSerializer, and Assign fills the existing root from it, by
 * attributes when the document carries the mark and by element names otherwise. Failures come back
 * as false with a text in m_strLastError, which a later success does not clear.
 */
using System.Xml;

namespace basetools;

public class CResScript2 : IResScript2
{
    uint m_dwMaxNodeID;
    readonly Dictionary<uint, CResObject2> m_mapAllObjects = new();
    string m_strLastError = "";
    readonly CResObject2 m_pRootObject = new();

    public CResScript2(uint dwStartID)
    {
        m_dwMaxNodeID = dwStartID;
        m_pRootObject.SetID(dwStartID);
        m_pRootObject.SetObjectName("root");
        m_pRootObject.SetScript(this);
        RegisterNode(dwStartID, m_pRootObject);
    }

    /// <summary>
    /// A file that can't be read or parsed leaves the old tree alone, but once Assign has begun the
    /// old content is gone, also when it then fails.
    /// </summary>
    public virtual bool LoadResScript(string strFileName, IExternalFileSystem pFileSystem = null)
    {
        var serializer = new CResScriptSerializer();
        XmlDocument document = serializer.LoadFromFile(strFileName, pFileSystem ?? new CDefaultFileSystem(), out _);
        if (document is null)
        {
            m_strLastError = serializer.GetLastError();
            return false;
        }
        // The accessor throws this for an id or maxobjid that is not a whole number.
        try { return Assign(document); }
        catch (FormatException e)
        {
            m_strLastError = e.Message;
            return false;
        }
    }

    bool Assign(XmlDocument document)
    {
        m_pRootObject.ClearAllChildren();
        m_pRootObject.ClearAllPropertys();
        var marked = new CXMLNodeAccessor(document.DocumentElement);
        if (!marked.IsResScriptXML())
        {
            // Plain documents have no ids, so the children get fresh ones counting on from
            // m_dwMaxNodeID.
            new CRawXMLNodeAccessor(document.DocumentElement).AssignToResObject(m_pRootObject);
            return true;
        }
        CXMLNodeAccessor root = marked.GetFirstChild();
        if (root is null)
        {
            m_strLastError = "RootElement 结点为null, 脚本文件已经损坏. 如果不是手工编辑文件, 请联系开发人员.";
            return false;
        }
        root.AssignToResObject(m_pRootObject);
        // Set only after the tree is built, since each created child has moved the counter, and
        // the table is rebuilt because it holds those interim ids. With maxobjid 7 an id of 9 is
        // refused, and the next new node gets 8.
        m_dwMaxNodeID = marked.GetMaxNodeID();
        m_mapAllObjects.Clear();
        return RegisterTree(m_pRootObject);
    }

    /// <summary>
    /// Goes down depth first and stops at the first duplicate or too high id, with the nodes before
    /// it already registered.
    /// </summary>
    bool RegisterTree(CResObject2 o)
    {
        uint id = o.GetID();
        if (m_mapAllObjects.ContainsKey(id))
        {
            m_strLastError = string.Format("注册结点时发现重复的ObjID: {0}", id);
            return false;
        }
        if (id > m_dwMaxNodeID)
        {
            m_strLastError = string.Format("注册结点时ID产生异常,  ObjID: {0}     MaxObjID:{1} ", id, m_dwMaxNodeID);
            return false;
        }
        RegisterNode(id, o);
        for (int i = 0; i < o.GetSubObjectCount(); i++)
            if (!RegisterTree((CResObject2)o.GetSubObjectByIndex(i))) return false;
        return true;
    }

    public virtual IResObject2 GetResObjectRoot() => m_pRootObject;
    public virtual string GetLastError() => m_strLastError;

    /// <summary>
    /// Counts up first, because the start id belongs to the root: a script started at 0 gives its
    /// first child 1.
    /// </summary>
    public uint AllocNodeID() => ++m_dwMaxNodeID;
    public void RegisterNode(uint dwNodeID, CResObject2 oResObj) => m_mapAllObjects[dwNodeID] = oResObj;
}
