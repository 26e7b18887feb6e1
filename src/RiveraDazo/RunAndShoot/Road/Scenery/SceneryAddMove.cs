namespace RunAndShootEnter;

/// <summary>Lets some of its children bob: every fifth unless told otherwise.</summary>
public class SceneryAddMove : Component
{
    public int stepN = 5, tempNum;

    public override void Start()
    {
        foreach (Transform child in transform)
        {
            if (++tempNum < stepN) continue;
            tempNum -= stepN;
            child.gameObject.AddComponent<SceneBoxMove>().totalTime = Chance.Range(1f, 3f);
        }
    }
}
