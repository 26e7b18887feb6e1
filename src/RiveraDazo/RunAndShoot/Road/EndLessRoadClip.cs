namespace RunAndShootEnter;

/// <summary>Lays one segment after the other.</summary>
public class EndLessRoadClip : Component
{
    public static EndLessRoadClip Instance;

    public static string Key_RunAndShooting_4_0_GuideStr = "Key_RunAndShooting_4_0_GuideStr";

    public override void Awake() => Instance = this;

    public void CreateRoadItem(Transform createTrans, bool isPassGuide) { }
}
