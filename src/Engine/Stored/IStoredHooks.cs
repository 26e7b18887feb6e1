namespace Engine;

/// <summary>For a component or record that keeps its data in another form than the stored one, a dictionary for example.</summary>
public interface IStoredHooks
{
    /// <summary>Write the stored fields; called before they are read.</summary>
    void BeforeStore();

    /// <summary>Take over the stored fields; called after they are filled and before <c>Awake</c>, on copies too.</summary>
    void AfterFill();
}
