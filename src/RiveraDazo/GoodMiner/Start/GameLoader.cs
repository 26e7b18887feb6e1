using System.Globalization;
using Quenmoor;

namespace GoodMiner;

/// <summary>Starts the game when its root is made. It stands on a child of the root, because it destroys its own object.</summary>
public class GameLoader : Component
{
    public override void Awake()
    {
        string engineScene = Scenes.active.name;
        Engine.Log.Info("[Scene] GameLoader : " + engineScene);
        SceneController.Instance.AttachScene(SceneController.SceneClass(engineScene));
        var runner = new GameObject("SceneCoroutine");
        // Below the root, so that it goes with the game.
        runner.transform.SetParent(transform.parent);
        SceneController.Instance.CurScene.SceneCoroutine = runner.AddComponent<SceneCoroutineMono>();
        QuenmoorFrameworkLog.SetLogHelper(new DefaultLogHelper());
        if (GameObject.Find("GameManager") == null)
        {
            new GameObject("GameManager").AddComponent<GameManager>();
            new GameObject("AudioManager").AddComponent<AudioManager>();
            // Thai dates and numbers are written in a way that the game cannot read back.
            if (Application.systemLanguage == Engine.Language.Thai) CultureInfo.CurrentCulture = new CultureInfo("en");
        }
        _ = GI.Data;
        Destroy(gameObject);
    }

    /// <summary>Kept: the client sets the pace.</summary>
    public void SetTargetFrame() { }
}
