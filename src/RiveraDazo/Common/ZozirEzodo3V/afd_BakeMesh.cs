namespace ZozirEzodo3V;

/// <summary>Shows a figure as a cloud of balls, one at each point of its mesh, until it bursts.</summary>
public class afd_BakeMesh
{
    /// <summary>The ball that carries the template itself.</summary>
    const int Carrier = 10;

    public List<GameObject> list_Obj;
    public GameObject game;
    public SkinnedMeshRenderer male;

    readonly Mesh pose = new();

    public void GeneratePoint(GameObject sphere, GameObject maleObj, Transform parent)
    {
        game = maleObj;
        male = maleObj.GetComponent<SkinnedMeshRenderer>();
        if (male == null) return;
        list_Obj ??= new();
        foreach (Vector3 point in male.sharedMesh.vertices)
        {
            GameObject ball = Copy(sphere, maleObj.transform.TransformPoint(point), Rotation.identity);
            ball.transform.SetParent(parent);
            list_Obj.Add(ball);
        }
        sphere.transform.SetParent(list_Obj[Carrier].transform);
        sphere.transform.localPosition = Vector3.zero;
    }

    /// <summary>Moves the balls to the present pose.</summary>
    public void RefreshPoint()
    {
        male.BakeMesh(pose);
        Vector3[] points = pose.vertices;
        // The pose has the figure's scale in it already.
        for (int i = 0; i < points.Length; i++) list_Obj[i].transform.position = male.transform.position + male.transform.rotation * points[i];
    }

    public void Boom()
    {
        foreach (GameObject ball in list_Obj)
        {
            var body = ball.GetComponent<Body>();
            body.useGravity = true;
            body.isKinematic = false;
        }
    }
}
