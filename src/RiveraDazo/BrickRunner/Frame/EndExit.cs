using System.Collections;

namespace BrickRunnerEnter;

/// <summary>The final stage: how a won run ends.</summary>
public class EndExit : Component
{
    public static EndExit instance;

    public GameObject endFx, endFx1;

    /// <summary>Seen from the entrance of the bonus lanes on.</summary>
    public GameObject boxFx;
    public MeshRenderer bottomMesh;

    public override void Awake() => instance = this;

    /// <summary>He has stacked the whole stage.</summary>
    public IEnumerator OnEnd()
    {
        bottomMesh.material.color = Color.white;
        yield return Wait.Seconds(0.5f);
        endFx.SetActive(true);
        endFx1.SetActive(true);
        yield return Wait.Seconds(1.5f);
        PlayerControl.instance.OnResult(true);
    }

    /// <summary>His boards have run out.</summary>
    public IEnumerator OnEndLittle()
    {
        yield return Wait.Seconds(0.01f);
        PlayerControl.instance.OnResult(true);
    }

    public void ShowBoxFx() => boxFx.SetActive(true);

    public void Reset()
    {
        boxFx.SetActive(false);
        endFx.SetActive(false);
        endFx1.SetActive(false);
        bottomMesh.material.color = Color.black;
    }
}
