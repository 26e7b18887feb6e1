using System.Reflection;
using Ostrel.Script;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Tries a mini-game without the client's own screens: a button for each level, and a log of what the game says.</summary>
public class LevelManager : Component
{
    const float SecondsToClose = 3;

    public int levelNum = 40;

    /// <summary>A button whose second child is its text.</summary>
    public GameObject levelItem;
    public Transform levelRoot;

    /// <summary>What the game is given.</summary>
    public List<GameObject> list;

    /// <summary>The game; the brain-teasers when nobody sets another.</summary>
    public vusk.IFGame miniGameCtr;

    public override void Awake() => Init();

    public void Init()
    {
        if (levelItem == null) return;
        for (int i = 0; i < levelNum; i++)
        {
            int level = i + 1;
            GameObject item = levelRoot.childCount > i ? levelRoot.GetChild(i).gameObject : Copy(levelItem, levelItem.transform.parent);
            item.transform.GetChild(1).GetComponent<Label>().text = level.ToString();
            BoundEvent onClick = item.GetComponent<Button>().onClick;
            onClick.RemoveAllListeners();
            onClick.AddListener(() => Open(level));
        }
        miniGameCtr ??= FindBrainTeasers();
    }

    void Open(int level)
    {
        gameObject.SetActive(false);
        if (miniGameCtr is not null) MiniGames.Open(miniGameCtr, level, Load, OnMessage);
    }

    /// <summary>They stand upon this framework, so it knows them by name only.</summary>
    vusk.IFGame FindBrainTeasers()
    {
        Type entry = ContentTypes.Find("vuskVuduzUzizo.Scripts.Vusk.VuduzUzizoEnter", "riveradazo/vuduzuzizo/");
        object game = entry?.GetProperty("Instance", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy).GetValue(null);
        entry?.GetMethod("SetList").Invoke(game, [list]);
        return (vusk.IFGame)game;
    }

    /// <summary>Kept: it never answers, so games bring what they need in <see cref="list"/>.</summary>
    public void Load(string assetBundleName, Action<EngineObject> cb) { }

    public void OnMessage(string eventname, object[] args)
    {
        Print("OnMessage", eventname);
        Print(args);
        if (eventname == "Close") gameObject.SetActive(true);
        if (eventname != "Finish") return;
        if (args is [var won, var number, ..])
        {
            Print("Finish", won, number);
            CallLater(nameof(DelayCallClose), SecondsToClose);
        }
        else Log.Error("Finish ?????????");
    }

    public void DelayCallClose()
    {
        if (miniGameCtr is not null) MiniGames.Close(miniGameCtr);
    }

    public void Print(params object[] args) => ObjEx.Print(this, args);
}
