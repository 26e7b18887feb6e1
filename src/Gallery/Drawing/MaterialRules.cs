namespace Gallery;

/// <summary>Three boxes share one material: the first changes its own copy, the second has a block, the third keeps what is shared.</summary>
public sealed class MaterialRules : Demo
{
    public MeshRenderer[] boxes { get; private set; }

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.position = new Vector3(0, 3, -9);
        camera.transform.LookAt(new Vector3(0, 0, 0));

        Mesh box = Shapes.Get(ShapeKind.RoundedBox);
        var shared = new Material("Lit") { color = new Color(0.95f, 0.8f, 0.35f) };
        boxes = new MeshRenderer[3];
        for (int i = 0; i < 3; i++)
        {
            boxes[i] = new GameObject("box " + (i + 1)).AddComponent<MeshRenderer>();
            boxes[i].sharedMesh = box;
            boxes[i].sharedMaterial = shared;
            boxes[i].transform.position = new Vector3(i * 1.8f - 1.8f, 0.6f, 0);
            boxes[i].transform.eulerAngles = new Vector3(0, 25, 0);
        }
        boxes[0].material.color = new Color(0.9f, 0.3f, 0.3f);
        var block = new MaterialBlock();
        block.SetColor("_Color", new Color(0.3f, 0.5f, 0.9f));
        boxes[1].SetBlock(block);
        Shader.global.SetColor("_Color", Color.green);
    }
}
