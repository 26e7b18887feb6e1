using System.Xml;

namespace basetools;

/// <summary>An element of a plain document, where the element names are the object names.</summary>
public class CRawXMLNodeAccessor(XmlElement pElement)
{
    public void AssignToResObject(CResObject2 oDstResObject)
    {
        oDstResObject.SetObjectName(pElement.Name);
        foreach (XmlAttribute attribute in pElement.Attributes) oDstResObject.SetPropertyString(attribute.Name, attribute.Value);
        foreach (XmlNode node in pElement.ChildNodes)
            if (node is XmlElement child) new CRawXMLNodeAccessor(child).AssignToResObject(oDstResObject.CreateChildObject());
    }
}
