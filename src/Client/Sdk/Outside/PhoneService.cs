namespace Ostrel.Sdk;

/// <summary>A service of the phone that must be started first. Until then its calls are dropped; failures are logged.</summary>
sealed class PhoneService(string className)
{
    PhoneClass service;

    public void Start(string method)
    {
        try
        {
            var found = new PhoneClass(className);
            found.CallStatic(method);
            if (service is null) Host.ended += () => service = null;
            service = found;
        }
        catch (Exception e) { Log.Error(e); }
    }

    public void Tell(string method, params object[] arguments) => Ask<object>(null, method, arguments);

    public T Ask<T>(T otherwise, string method, params object[] arguments)
    {
        if (service is null) return otherwise;
        try { return service.CallStatic<T>(method, arguments); }
        catch (Exception e)
        {
            Log.Error(e);
            return otherwise;
        }
    }
}
