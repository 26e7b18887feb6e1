namespace Ostrel.Base;

/// <summary>Goes with every callback operation of one connection.</summary>
[ScriptSlots]
public class WebRequestAsyncObject
{
    public Uri Uri;

    /// <summary>The caller's, for the running operation.</summary>
    public AsyncCallback Callback;

    /// <summary>Bytes sent or received by the operation that ended.</summary>
    public int RetLength;
}
