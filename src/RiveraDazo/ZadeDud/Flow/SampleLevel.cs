namespace RiveraDazo.ZadeDud;

/// <summary>The root of a level. Each game derives its own.</summary>
public class SampleLevel : VorqLevel
{
    const int Field = 12;

    /// <summary>Above the level's end.</summary>
    public Transform EndPosTrans;
    public VorqLevel vorqLevel;
    public Transform BossPos;
    public bool isRunning;

    public Vector3 GetLevelEndPos()
    {
        if (Physics.Raycast(EndPosTrans.position, Vector3.down, out RayHit hit, layers: Utilities.LayerUtils.GetGroundLayerMask())) return hit.point;
        Log.Error("do not ray the ground!");
        return Vector3.zero;
    }

    /// <summary>For the tools: a ground for all of the level.</summary>
    public void SetLevel()
    {
        float middle = 4;
        if (!TryGetComponent(out BoxCollider box)) (box, middle) = (gameObject.AddComponent<BoxCollider>(), 2);
        (box.center, box.size) = (new Vector3(middle, -6, 8.5f), new Vector3(25, 1, 100));
        gameObject.layer = Field;
    }

    /// <summary>For the tools: what is called "Under" takes no part.</summary>
    public void SetLayer()
    {
        foreach (Transform one in GetComponentsInChildren<Transform>()) one.gameObject.layer = one.name.Contains("Under") ? 0 : Field;
    }
}
