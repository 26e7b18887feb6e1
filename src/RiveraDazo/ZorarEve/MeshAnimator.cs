namespace ZorarEve;

/// <summary>A burst of paint as a row of meshes, in a team's colour.</summary>
public class MeshAnimator : Component
{
    /// <summary>Whose colour it has; -1 before the first.</summary>
    public int SelfTeam = -1;
    public MeshRenderer myMeshRenderer;

    /// <summary>The frames, at least one.</summary>
    public List<Mesh> allBuleltMesh = new();
    public int currentMeshIndex;
    public bool isPlaying;
    [NotStored] public Action OnPlayComplete;

    /// <summary>Seconds a frame; no more than one mesh is shown in each frame of the game.</summary>
    public float changeOneMeshTime = 0.01f;
    public float time;

    public void Init(int team)
    {
        (currentMeshIndex, isPlaying) = (0, false);
        myMeshRenderer.sharedMesh = allBuleltMesh[0];
        if (team == SelfTeam) return;
        SelfTeam = team;
        Color color = GameManager.Instance.GetTeamColor(team);
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>())
        {
            part.material.SetColor("_Color", color);
            part.material.SetColor("_EmissionColor", color);
        }
    }

    public void Play() => (currentMeshIndex, isPlaying, time) = (0, true, 0);

    /// <summary>From a button, for nobody who waits for the end.</summary>
    public void PlayByBtn()
    {
        Play();
        OnPlayComplete = null;
    }

    public override void Update()
    {
        time += Clock.deltaTime;
        if (!isPlaying || time <= changeOneMeshTime) return;
        time = 0;
        myMeshRenderer.sharedMesh = allBuleltMesh[currentMeshIndex++];
        if (currentMeshIndex < allBuleltMesh.Count) return;
        OnPlayComplete?.Invoke();
        isPlaying = false;
    }
}
