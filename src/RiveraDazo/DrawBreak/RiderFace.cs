namespace DrawBreak;

/// <summary>A racer's head. It looks at the player while one draws and after the race, and then shows how that went.</summary>
public class RiderFace : Component
{
    const float TurnSpeed = 7;

    public GameObject calm, glad, sad;

    bool isRival;
    bool? isGlad;

    static GameManager race => GameManager.instance;

    public override void Start() => isRival = GetComponentInParent<EnemyCtrl>() != null;

    public override void Update()
    {
        Vector3 way = race.isDrawing || race.gameOver ? CameraManager.instance.main.transform.position - transform.position : transform.parent.forward;
        transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(way), Clock.deltaTime * TurnSpeed);
        if (!race.gameOver || isGlad is not null) return;
        isGlad = race.isVictory1 != isRival;
        calm.SetActive(false);
        (isGlad.Value ? glad : sad).SetActive(true);
        if (isGlad.Value) transform.TweenLocalPosition(transform.localPosition + Vector3.up * 0.16f, 0.18f).Loop(8, backAndForth: true);
    }
}
