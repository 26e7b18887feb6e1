namespace vuskdazudevuvcn;

/// <summary>Blocks pop in, and rush out through their exits: what one hears and sees besides the steps.</summary>
public class BenchShow : Component
{
    const float LeaveSeconds = 0.4f;

    public ButtonListener bench;
    public SoundSource voice;
    public SoundClip pop, rush, win;
    public ParticleSystem sparks, confetti;

    public override void OnEnable()
    {
        bench.came += Come;
        bench.left += Leave;
        bench.solved += Cheer;
    }

    public override void OnDisable()
    {
        bench.came -= Come;
        bench.left -= Leave;
        bench.solved -= Cheer;
    }

    void Come(CubeClass block) => voice.PlayOnce(pop, 0.5f);

    void Leave(CubeClass block)
    {
        voice.PlayOnce(rush, 0.6f);
        MeshRenderer body = block.GetComponentInChildren<MeshRenderer>(true);
        var ghost = new GameObject("leaving").AddComponent<MeshRenderer>();
        (ghost.sharedMesh, ghost.sharedMaterial) = (body.sharedMesh, body.sharedMaterial);
        ghost.transform.SetPose(body.transform.position, body.transform.rotation);
        ghost.transform.TweenPosition(body.transform.position + WayOut(block.endData) * 3, LeaveSeconds).Ease(Ease.QuadIn);
        ghost.transform.TweenScale(0.1f, LeaveSeconds).Ease(Ease.QuadIn);
        Destroy(ghost.gameObject, LeaveSeconds);
        sparks.transform.position = block.transform.Find("99").position + Vector3.up;
        sparks.Play();
    }

    static Vector3 WayOut(EndPosData exit)
    {
        if (exit is null || exit.endDkList.Count == 0) return Vector3.up;
        (int row, int col) = CubeInfo.sides[exit.endDkList[0].endWallList[exit.endPosType]];
        return new Vector3(row, 0, col);
    }

    void Cheer()
    {
        voice.PlayOnce(win);
        confetti.Play();
    }
}
