namespace GoodMiner;

/// <summary>A pattern for components that show data; it shows none itself.</summary>
public class LogicViewTemplate : Component
{
    public LogicViewData data;

    public virtual void BuildData() { }
}
