namespace SlidePoolEnter;

/// <summary>Lists the templates that a file brings.</summary>
public class LoadBehaviour : Component
{
    public List<GameObject> loadList = new();

    Dictionary<string, GameObject> _dic = new();
    bool isInit;

    /// <summary>The templates by name; the later one where two share it.</summary>
    public Dictionary<string, GameObject> dic
    {
        get
        {
            if (isInit) return _dic;
            isInit = true;
            foreach (GameObject template in loadList) _dic[template.name] = template;
            return _dic;
        }
        set => (_dic, isInit) = (value, true);
    }
}
