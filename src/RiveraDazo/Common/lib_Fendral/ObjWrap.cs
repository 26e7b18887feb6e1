namespace RiveraDazo.lib_Fendral;

/// <summary>Holds one value: for JSON, which needs an object around it, and for scripts that get the same object at each call.</summary>
[Serializable]
public class ObjWrap<T> : IObjWrap
{
    public T obj;

    public object GetObj() => obj;
    public void SetObj(object value) => obj = (T)value;
}
