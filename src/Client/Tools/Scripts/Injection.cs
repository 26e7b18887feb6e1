/// <summary>A scene object that a script finds under a name.</summary>
[Serializable]
public class Injection
{
    public string name = "";
    public GameObject value;
}
