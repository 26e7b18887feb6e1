/*
 * At Start, gives its materials to each Stage item under its parent, inactive ones included.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Dresses the stage.</summary>
public class SceneResManager : Component
{
    public Material[] mStageMats = [];

    public override void Start()
    {
        foreach (SceneResItem item in transform.parent.GetComponentsInChildren<SceneResItem>(true))
            if (item.ResType == EResType.Stage) item.UpdateMats(mStageMats);
    }
}
