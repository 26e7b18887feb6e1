namespace BrickRunnerEnter;

/// <summary>On the home screen he already stands on the boards that he takes along. The run itself gives him his own.</summary>
public class HomePile : Component
{
    /// <summary>Units a second in which he rises onto a new one.</summary>
    const float Rise = 2;

    public GameObject board;
    readonly List<GameObject> pile = new();

    public override void LateUpdate()
    {
        PlayerControl he = PlayerControl.instance;
        int count = MainLayer.isHome ? AppData.instance.curTankCount : 0;
        for (; pile.Count > count; pile.RemoveAt(pile.Count - 1)) Destroy(pile[^1]);
        while (pile.Count < count)
        {
            GameObject one = Copy(board, he.dimianObj);
            one.GetComponent<Collider>().enabled = false;
            one.transform.localPosition = new Vector3(0, PlayerControl.Thickness * pile.Count, 0);
            one.transform.PunchScale(Vector3.one * 0.5f, 0.5f, 3);
            pile.Add(one);
        }
        if (MainLayer.isHome) he.dimianOnAvator.localPosition = Vector3.MoveTowards(he.dimianOnAvator.localPosition, new Vector3(0, PlayerControl.Thickness * count, 0), Rise * Clock.deltaTime);
    }
}
