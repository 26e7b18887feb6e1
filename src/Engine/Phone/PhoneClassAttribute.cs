namespace Engine;

/// <summary>
/// This class answers for a class of the phone, under its full name. Public methods and fields are called by the very names
/// they have here.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PhoneClassAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
