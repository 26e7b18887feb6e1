namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The nut at a rope's fixed end: it turns while the rope is reeled in.</summary>
public class NutController : Component
{
    public bool turn;
    public float moveSpeed = 2;
    MeshRenderer conveyorMeshRenderer;
    float curY;

    public override void Start() => conveyorMeshRenderer = GetComponent<MeshRenderer>();

    public void TurnNut() => turn = true;

    public override void Update()
    {
        if (!turn) return;
        curY += Clock.fixedDeltaTime * moveSpeed;
        transform.Rotate(0, 0, Clock.deltaTime * moveSpeed * 360);
        conveyorMeshRenderer.material.SetTextureOffset("_MainTex", new Vector2(curY, 0));
    }
}
