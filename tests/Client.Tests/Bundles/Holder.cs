namespace Client.Tests.Bundles;

/// <summary>Refers to another template, and with it to its bundle.</summary>
public sealed class Holder : Component
{
    public GameObject part;
}
