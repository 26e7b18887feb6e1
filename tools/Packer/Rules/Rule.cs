namespace Packer;

/// <summary>
/// One thing that is proved about content, beyond what reading it proves already: that classes, fields, values and
/// references exist and fit. Every class that derives from this takes part.
/// </summary>
abstract class Rule
{
    /// <summary>A stored field got this value.</summary>
    public virtual void Field(StoredField field, ContentNode node, object value, Action<string> fault) { }

    /// <summary>A component stands on its object with all others; no field is filled yet.</summary>
    public virtual void Component(Component component, ContentNode node, Action<string> fault) { }

    /// <summary>A file was read whole.</summary>
    public virtual void File(CheckedFile file, CheckedContent content, Action<string> fault) { }
}
