namespace vuskPimzoZadiEnter;

/// <summary>There is one for as long as the game is open; a second one removes itself.</summary>
public class SharedServices : Component
{
    public static SharedServices instance;

    public event Action<string> enteredScene;

    public override void Awake()
    {
        if (instance == null) instance = this;
        else Destroy(gameObject);
    }

    public override void OnDestroy()
    {
        if ((object)instance == this) instance = null;
    }

    public void OnEnterScene(string name) => enteredScene?.Invoke(name);
}
