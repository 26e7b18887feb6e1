namespace RunAndShootEnter;

/// <summary>The depths keep their distance: ground and fog follow the hero's height.</summary>
public class SceneBackGround : Component
{
    const float Below = 100;

    public Transform planeTrans;
    public Material sceneFogMat;

    /// <summary>Below the first the fog hides all, above the second nothing; from the hero.</summary>
    public float heightFogStart = -47.5f, heightFogEnd = 47.5f;
    public Vector3 tempPos;

    /// <summary>(The names are fixed.)</summary>
    public Vector3 velcityY;
    public float smoothes = 0.2f;

    public override void Start()
    {
        if (sceneFogMat == null && planeTrans.GetComponent<Renderer>().Exists(out Renderer plane)) sceneFogMat = plane.sharedMaterial;
    }

    public override void Update()
    {
        float height = PlayerController.Instance.mTrans.position.y;
        Vector3 at = planeTrans.position;
        tempPos = new Vector3(at.x, height - Below, at.z);
        planeTrans.position = Follow.Value(at, tempPos, ref velcityY, smoothes);
        if (sceneFogMat == null) return;
        sceneFogMat.SetFloat("_HeightFogStart", heightFogStart + height);
        sceneFogMat.SetFloat("_HeightFogEnd", heightFogEnd + height);
    }
}
