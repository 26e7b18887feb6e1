using System;
using RiveraDazo.Kits;
using vusk;

namespace Sample;

/// <summary>Tower: tap to drop the sliding block; what hangs over is cut off, and a miss loses.</summary>
public class SampleEnter : LazySingleton<SampleEnter>, IFGame
{
    const string Folder = "riveradazo/sample/";

    GAME_STATE state;
    int levelId;
    Action<string, Action<EngineObject>> loader;
    Action<string, object[]> messager;
    GameObject root;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        state = GAME_STATE.LOADING;
        Clock.timeScale = 1;
        loader(Folder + "game.prefab", template =>
        {
            if (template is not GameObject game)
            {
                Log.Error("The template of the game is missing: " + Folder + "game.prefab");
                return;
            }
            if (root != null) DestroyNow(root);
            root = Copy(game);
            loader(Folder + "level" + levelId + ".asset", Begin);
        });
    }

    void Begin(EngineObject asset)
    {
        state = GAME_STATE.PLAYING;
        if (asset is SampleLevel level)
        {
            root.GetComponent<TowerGame>().Begin(level, Finish);
            return;
        }
        Log.Error("There is no level " + levelId);
        Finish(false);
    }

    void Finish(bool won)
    {
        if (state == GAME_STATE.FINISH) return;
        state = GAME_STATE.FINISH;
        messager("Finish", [won, 51]);
    }

    public GAME_STATE State() => state;
    public void Reset() => Open(levelId, loader, messager);

    public void Pause()
    {
        state = GAME_STATE.PAUSE;
        Clock.timeScale = 0;
    }

    public void Resume()
    {
        state = GAME_STATE.PLAYING;
        Clock.timeScale = 1;
    }

    public void Fail() => Finish(false);

    public void Close()
    {
        if (root != null) DestroyNow(root);
        state = GAME_STATE.NONE;
        messager("Close", null);
    }
}
