namespace vuskVuduzUzizo.Scripts;

/// <summary>Keys below a field, for whoever has only a finger.</summary>
public class ScreenKeys : Component
{
    public InputField field;

    public void Type(string characters) => field.text += characters;
    public void Erase() => field.text = field.text[..Math.Max(0, field.text.Length - 1)];
}
