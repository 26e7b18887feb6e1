using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>Loads what is behind the stage, and colours it for the episodes.</summary>
[ScriptSlots]
public class BattleBackgroundLoader : LoadingTask
{
    public BattlePlayer player;

    /// <summary>What is shown, or none.</summary>
    public GameObject background;
    public LoadingState loadingState;

    /// <summary>Without one the player's directory chooses.</summary>
    public string path;

    /// <summary>Metres above where its template places it.</summary>
    public float Yoffset;

    /// <summary>None for backgrounds that cannot turn grey.</summary>
    public ImageGray gray;
    public SpriteRenderer renderer;

    readonly PooledHold picture = new();

    /// <summary>How the template has it. Backgrounds are pooled, so they go back like that.</summary>
    (Vector3 place, Color color) own;
    bool isGray;

    public void SetGray(bool _flag)
    {
        if (gray == null) return;
        gray.SetSpriteRendererGrayEnable(_flag);
        isGray = _flag;
    }

    public void SetColor(Color _color) { if (renderer != null) renderer.color = _color; }

    public void Load()
    {
        path ??= player.backgroundDirectory.SelectBackround() ?? "";
        if (loadingState != LoadingState.Unloaded) return;
        if (path.Length == 0)
        {
            Log.Error("The battle plays without a background: there is none to choose");
            loadingState = LoadingState.Loaded;
            return;
        }
        loadingState = LoadingState.Loading;
        picture.Load(path, Install);
    }

    void Install(GameObject arrived)
    {
        loadingState = LoadingState.Loaded;
        if (arrived == null) return;
        background = arrived;
        Transform place = arrived.transform;
        place.SetParent(player.hub != null ? player.hub.BackGroundRoot : player.transform, false);
        own.place = place.localPosition;
        arrived.SetActive(true);
        place.position += Vector3.up * Yoffset;
        gray = arrived.GetComponent<ImageGray>();
        renderer = arrived.GetComponent<SpriteRenderer>();
        if (renderer != null) own.color = renderer.color;
    }

    public void Unload()
    {
        if (background != null)
        {
            background.transform.localPosition = own.place;
            SetColor(own.color);
            if (isGray) SetGray(false);
        }
        (background, gray, renderer) = (null, null, null);
        picture.Release();
        loadingState = LoadingState.Unloaded;
    }

    public bool IsLoaded() => loadingState == LoadingState.Loaded;

    /// <summary>Without a directory there is no background, whatever <see cref="path"/> says.</summary>
    public void CollectLoadingTask(List<LoadingTask> taskList) { if (player.backgroundDirectory != null) taskList.Add(this); }
    public string GetResourceName() => path;
}
