namespace RunAndShootEnter.Params;

/// <summary>What a dialog or tip is opened with. Each kind answers to one of these.</summary>
public class Params
{
    public virtual int GetInt() => throw new NotImplementedException();
    public virtual bool GetBool() => throw new NotImplementedException();
    public virtual string GetString() => throw new NotImplementedException();
    public virtual Vector3 GetVector3() => throw new NotImplementedException();
    public virtual object Getobject() => throw new NotImplementedException();
    public virtual Action GetDel() => throw new NotImplementedException();
    public virtual Sprite GetSprite() => throw new NotImplementedException();
}
