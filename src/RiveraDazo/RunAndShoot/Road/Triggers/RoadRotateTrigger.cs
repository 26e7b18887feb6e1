/*
 * Turns towerTrans around the vertical axis through rotateCenter once the hero enters. Reach only
 * sets isRotate; Update then turns the tower a little each frame and at last puts it exactly into
 * the end pose that FindEnd worked out beforehand.
 */
namespace RunAndShootEnter;

/// <summary>Turns something tall around a centre when the hero comes: a bridge into his way.</summary>
public class RoadRotateTrigger : OnceTrigger
{
    public Transform towerTrans, rotateCenter;

    /// <summary>Degrees, and degrees a second.</summary>
    public float rotateAngle = 60, rotateSpeed = 60;
    public bool isRotate;

    /// <summary>Hold the pose in which it ends. (The names are fixed.)</summary>
    GameObject tempTowerGo, centerGo;
    float curTime;

    protected override void Reach() => (isRotate, curTime) = (true, 0);

    public override void Update()
    {
        if (!isRotate) return;
        // Must come before the first turn, since the end is reckoned from the untouched pose.
        if (tempTowerGo == null) FindEnd();
        curTime += Clock.deltaTime;
        Vector3 centre = rotateCenter.position;
        Rotation turn = Rotation.AngleAxis(rotateSpeed * Clock.deltaTime, Vector3.up);
        towerTrans.position = centre + turn * (towerTrans.position - centre);
        towerTrans.rotation = turn * towerTrans.rotation;
        // 60 degrees at 60 a second take 1 s. Frames of 0.3 s turn 18 degrees each, so the fourth
        // reaches 72, and the stored pose brings it back to 60.
        if (curTime < rotateAngle / rotateSpeed) return;
        isRotate = false;
        (towerTrans.position, towerTrans.rotation) = (tempTowerGo.transform.position, tempTowerGo.transform.rotation);
        Destroy(tempTowerGo);
        Destroy(centerGo);
    }

    void FindEnd()
    {
        (tempTowerGo, centerGo) = (new GameObject("tempTowerGo"), new GameObject("centerGo"));
        Transform tower = tempTowerGo.transform, centre = centerGo.transform;
        (tower.position, tower.rotation) = (towerTrans.position, towerTrans.rotation);
        (centre.position, centre.rotation) = (rotateCenter.position, rotateCenter.rotation);
        tower.SetParent(centre);
        centre.rotation = Rotation.AngleAxis(rotateAngle, Vector3.up) * centre.rotation;
        tower.SetParent(null);
    }
}
