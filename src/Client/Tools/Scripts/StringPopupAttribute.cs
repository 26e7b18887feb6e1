using System.Reflection;

/// <summary>The texts that a field may have, as a list or from a method.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class StringPopupAttribute : Attribute
{
    public string[] _displayedOptions;
    public MethodInfo displayedGetFnc;
    public string methodOwnPath;

    public StringPopupAttribute(params string[] list) => _displayedOptions = list;

    public StringPopupAttribute(Type type, string methodOwnPath, string methodName)
    {
        this.methodOwnPath = methodOwnPath;
        displayedGetFnc = type.GetMethod(methodName);
        if (displayedGetFnc is null) Log.Error("No Such Method :" + methodName + " for " + type);
    }
}
