namespace Engine;

/// <summary>
/// Stands for an interface of the phone: derive it, and the phone calls the public methods by name. Give it as an argument;
/// answers come on a worker thread.
/// </summary>
public abstract class PhoneCallback(string interfaceName)
{
    public string interfaceName { get; } = interfaceName;

    /// <summary>Calls one of the methods by name, as the phone does.</summary>
    public void Invoke(string method, params object[] arguments) => PhoneMembers.Call(GetType(), this, method, arguments, typeof(void));
}
