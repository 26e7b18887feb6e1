using System.Globalization;
using System.Xml;

namespace basetools;

/// <summary>An element of a document whose objects carry their names and ids as attributes.</summary>
public class CXMLNodeAccessor(XmlElement oElement)
{
    public bool IsResScriptXML() => oElement.GetAttribute("magic") == "qm382";

    /// <summary>The first child node when it is an element, else null.</summary>
    public CXMLNodeAccessor GetFirstChild() => oElement.FirstChild is XmlElement child ? new CXMLNodeAccessor(child) : null;

    public uint GetMaxNodeID() => oElement.HasAttribute("maxobjid") ? Number("maxobjid") : 0;

    uint Number(string attribute) => uint.TryParse(oElement.GetAttribute(attribute), NumberStyles.Integer, CultureInfo.InvariantCulture, out uint value)
        ? value
        : throw new FormatException("'" + oElement.GetAttribute(attribute) + "' of the attribute " + attribute + " in " + oElement.Name + " is not a whole number");

    IEnumerable<XmlAttribute> Attributes()
    {
        foreach (XmlAttribute attribute in oElement.Attributes) yield return attribute;
    }

    // Kept: a comment between two elements ends the children.
    IEnumerable<XmlElement> Children()
    {
        for (XmlNode node = oElement.FirstChild; node is XmlElement child; node = node.NextSibling) yield return child;
    }

    public void AssignToResObject(CResObject2 oDstResObject)
    {
        oDstResObject.SetObjectName(oElement.GetAttribute(CReserveKey.NodeName));
        oDstResObject.SetID(Number(CReserveKey.NodeId));
        foreach (XmlAttribute attribute in Attributes()) oDstResObject.SetPropertyString(attribute.Name, attribute.Value);
        foreach (XmlElement child in Children()) new CXMLNodeAccessor(child).AssignToResObject(oDstResObject.CreateChildObject());
    }
}
