namespace Engine;

/// <summary>A handle of a phone class, for its static methods and fields. Whatever the phone does not have throws with its name.</summary>
public class PhoneClass : IDisposable
{
    private protected readonly Type type;

    public PhoneClass(string name) : this(Phone.Find(name)) { }

    private protected PhoneClass(Type type) => this.type = type;

    public void CallStatic(string method, params object[] arguments) => PhoneMembers.Call(type, null, method, arguments, typeof(void));
    public T CallStatic<T>(string method, params object[] arguments) => (T)PhoneMembers.Call(type, null, method, arguments, typeof(T));
    public T GetStatic<T>(string field) => (T)PhoneMembers.Get(type, null, field, typeof(T));
    public void SetStatic(string field, object value) => PhoneMembers.Set(type, null, field, value);

    /// <summary>Handles hold nothing here; callers release them as on a phone, some of them twice.</summary>
    public void Dispose() => GC.SuppressFinalize(this);
}
