namespace SlidePoolEnter;

/// <summary>Somebody on the deck: where, how he looks, and what falls of him.</summary>
public class HumanController : Component
{
    /// <summary>Row and cell on the sheet.</summary>
    [NotStored] public int mapx, mapy;

    /// <summary>Fell into the pool.</summary>
    [NotStored] public bool isdead;
    [NotStored] public bool isGirl;

    /// <summary>Kinematic until he falls.</summary>
    public Body nodeRigidbody;
    public LimpFigure ragdoll;

    /// <summary>What may show above his head when he falls, one child each.</summary>
    public GameObject emojiNode, girlEmojiNode;
    public ParticleSystem hitPar;

    /// <summary>Has the states "Move", "Scared", "Idle" and "Idle2".</summary>
    public Animator animator;

    public SkinnedMeshRenderer face, body, clothing;
    public Mesh[] faces = [];
    public Mesh girlFace, girlClothing;

    /// <summary>The girl's, and those she has on a slide.</summary>
    public GameObject[] eyes = [];

    /// <summary>Percents of the forms that body and clothes can take, by face.</summary>
    static readonly (float[] body, float[] clothing)[] builds =
    [
        ([0, 0, 0], [0, 0]), ([100, 0, 100], [100, 100]), ([100, 0, 20], [20, 100]),
        ([0, 0, 0], [0, 0]), ([100, 0, 20], [100, 20]), ([100, 0, 100], [100, 100]),
    ];

    public bool IsGirl() => isGirl;

    public void ChangeFace(int index)
    {
        if (index >= faces.Length) return;
        face.sharedMesh = faces[index];
        if (index < builds.Length) Build(builds[index].body, builds[index].clothing);
    }

    public void ChangeGirl()
    {
        isGirl = true;
        face.sharedMesh = girlFace;
        clothing.sharedMesh = girlClothing;
        eyes[0].SetActive(true);
        Build([0, 100, 0], [0, 0]);
    }

    void Build(float[] bodyPercents, float[] clothingPercents)
    {
        Shape(body, bodyPercents);
        Shape(clothing, clothingPercents);
    }

    static void Shape(SkinnedMeshRenderer skin, float[] percents)
    {
        if (skin == null || skin.sharedMesh.morphCount < percents.Length) return;
        for (int i = 0; i < percents.Length; i++) skin.SetMorph(i, percents[i]);
    }
}
