/*
 * Adds to the scene's Init a coroutine that loads the common atlas and then calls OnLoaded, where
 * subclasses can continue.
 */
using System.Collections;

namespace GoodMiner;

/// <summary>Brings the sprites that the windows share.</summary>
public class MainScene : UniformScene
{
    public override void Init()
    {
        base.Init();
        GI.CoroutineMgr.StartCoroutine(InitSceneAsset());
    }

    IEnumerator InitSceneAsset()
    {
        GI.SpriteMgr.LoadAtlas(ABConfig.Atlas, "Common");
        OnLoaded();
        yield break;
    }

    protected virtual void OnLoaded() { }
}
