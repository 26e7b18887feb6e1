/// <summary>Starts the first animation of an <see cref="AnimationInstancing"/>, and the others for buttons.</summary>
public class AniInstancingAnim : Component
{
    bool initialize;
    AnimationInstancing instance;

    public override void Awake()
    {
        // A second Awake must not start animation 0 again over one that was chosen since.
        if (initialize) return;
        initialize = true;
        instance = GetComponent<AnimationInstancing>();
        if (instance == null) Log.Error(name + "没有挂载AnimationInstancing组件");
        else PlayAnimation(0);
    }

    public void PlayAnimation(int animIndex)
    {
        // A missing component counts as zero animations, so a button pressed after Awake has
        // logged the lack does nothing instead of failing.
        int count = instance == null ? 0 : instance.count;
        if (count == 0) return;
        // As uint, -1 becomes 4294967295, so one comparison refuses numbers below zero as well as
        // those past the end; with 3 animations only 0, 1 and 2 pass.
        if ((uint)animIndex < (uint)count) instance.PlayAnimation(animIndex);
        else Log.Error("animIndex越界！animIndex:" + animIndex + ",count:" + count);
    }

    public void TestAnim0() => PlayAnimation(0);
    public void TestAnim1() => PlayAnimation(1);
    public void TestAnim2() => PlayAnimation(2);
    public void TestAnim3() => PlayAnimation(3);
    public void TestAnim4() => PlayAnimation(4);
    public void TestAnim5() => PlayAnimation(5);
    public void TestAnim6() => PlayAnimation(6);
    public void TestAnim7() => PlayAnimation(7);
    public void TestAnim8() => PlayAnimation(8);
    public void TestAnim9() => PlayAnimation(9);
    public void TestAnim10() => PlayAnimation(10);
}
