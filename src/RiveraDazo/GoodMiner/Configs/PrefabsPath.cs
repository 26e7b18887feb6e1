namespace GoodMiner;

/// <summary>Names of example templates.</summary>
public static class PrefabsPath
{
    public const string ExampleUIPanel = "Example_UIPanel2", Example_Language = "Example_Language";
}
