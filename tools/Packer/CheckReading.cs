namespace Packer;

/// <summary>Reads as the client does, and looks closer at everything it meets.</summary>
sealed class CheckReading(CheckedFile file, CheckedContent content) : ContentReading(file.packed.path)
{
    public override void Fault(string text)
    {
        // What is wrong in a template is told where it is read itself, not for each of its copies.
        foreach (string template in file.madeFrom)
            if (text.StartsWith(template + ":", StringComparison.OrdinalIgnoreCase)) return;
        content.Fault(text);
    }

    protected override LoadedAsset Load(string path)
    {
        if (content.Read(path) is not { } other) return null;
        file.needs.Add(other.packed.path);
        return other.loaded;
    }

    protected override string Suggest(string path) => Nearest.Hint(path, content.paths);

    public override void Filled(StoredField field, ContentNode node, object value)
    {
        foreach (Rule rule in content.rules) rule.Field(field, node, value, Fault);
    }

    public override void Added(Component component, ContentNode node)
    {
        foreach (Rule rule in content.rules) rule.Component(component, node, Fault);
    }
}
