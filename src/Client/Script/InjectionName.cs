/// <summary>A name under which scripts find something.</summary>
public abstract class InjectionName
{
    public string name;
}
