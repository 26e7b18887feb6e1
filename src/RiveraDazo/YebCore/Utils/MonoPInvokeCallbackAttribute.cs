namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Marks a static method that native code calls back.</summary>
[AttributeUsage(AttributeTargets.Method)]
public class MonoPInvokeCallbackAttribute : Attribute
{
    public MonoPInvokeCallbackAttribute(Type type) { }
}
