namespace Engine;

/// <summary>A handle of an object on the phone: made by its class name, or come as a result.</summary>
public sealed class PhoneObject : PhoneClass
{
    internal readonly object target;

    public PhoneObject(string className, params object[] arguments) : this(PhoneMembers.Make(className, arguments)) { }

    internal PhoneObject(object target) : base(target.GetType()) => this.target = target;

    public void Call(string method, params object[] arguments) => PhoneMembers.Call(type, target, method, arguments, typeof(void));
    public T Call<T>(string method, params object[] arguments) => (T)PhoneMembers.Call(type, target, method, arguments, typeof(T));
    public T Get<T>(string field) => (T)PhoneMembers.Get(type, target, field, typeof(T));
    public void Set(string field, object value) => PhoneMembers.Set(type, target, field, value);
}
