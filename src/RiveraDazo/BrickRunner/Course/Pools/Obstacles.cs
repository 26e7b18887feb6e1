/*
 * A pooled obstacle that carries its settings and can start a randomly drawn animation.
 */
using Pellmark.Pool;

namespace BrickRunnerEnter;

public class Obstacles : Pooled_BehaviorUnit
{
    public ObstaclesInfo obstaclesInfo = new();
    public Animator huapanAnim;
    public int randomNum;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init(int index) { }

    public void PlayHuaPanAnim()
    {
        if (huapanAnim == null) return;
        // A draw of 2 plays "huapen3", as the names count from 1.
        randomNum = Chance.Range(0, 4);
        huapanAnim.Play("huapen" + (randomNum + 1));
    }
}
