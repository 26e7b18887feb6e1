using System.Globalization;

namespace RuduvOdururoEnter;

/// <summary>Meets the markers of a road: each sends the hero into a leap, a slide or a curve.</summary>
public class PlayerTrigger : Component
{
    /// <summary>Markers lie on this layer.</summary>
    const int Markers = 14;

    /// <summary>Frames after a marker in which he meets no other.</summary>
    const int Pause = 20;

    const int PointsASecond = 50;

    public static PlayerTrigger _instance;

    public bool isTri;
    public int t;

    public override void Awake() => _instance = this;

    public void Init()
    {
        (t, isTri) = (0, false);
        var body = GetComponent<Body>();
        (body.isKinematic, body.useGravity) = (true, false);
        body.Sleep();
        transform.SetLocalPose(Vector3.zero, Rotation.identity);
    }

    public override void Update()
    {
        if (!Player._instance.gameStart || !isTri || ++t < Pause) return;
        (t, isTri) = (0, false);
    }

    public override void OnTriggerEnter(Collider other)
    {
        Player hero = Player._instance;
        if (!hero.gameStart) return;
        if (other.gameObject.layer == Markers)
        {
            if (isTri) return;
            isTri = true;
            Follow(hero, other.transform);
        }
        if (other.tag != "End_gun") return;
        other.transform.parent.GetComponent<ObsItem>().OpenDoor();
        hero.isShop = 1;
        hero.PassShop();
    }

    void Follow(Player hero, Transform marker)
    {
        hero.isCloseRay = marker.childCount > 2;
        hero.isBossJump = !hero.isCloseRay && Player.road.isBoss == 1;
        if (hero.isTurn) hero.TurnRound();
        if (marker.tag == "TurnTo") hero.isTurn = true;
        Lean(hero.rotateObj, marker.GetChild(1).name);
        string name = marker.name;
        if (name == "run")
        {
            Leap(hero, marker, 2, 2 * PointsASecond);
            return;
        }
        int seconds = name[^1] - '0';
        hero.PlayState(name);
        Look(hero, name);
        // The first levels leap slowly by themselves.
        if (AppData.Instance.CurrentPoint < 5) Clock.timeScale = 0.5f + 0.1f * AppData.Instance.CurrentPoint;
        Leap(hero, marker, seconds, PointsASecond * seconds);
        if (Player.road.isBoss == 1) OpenNext(RoadPool._instance.jumpList);
    }

    /// <param name="how">Ends in "l" for upright, or in two digits of degrees and their sign.</param>
    static void Lean(Transform body, string how)
    {
        float angle;
        if (how.EndsWith('l')) angle = 0;
        else if (how[^1] is '+' or '-') angle = int.Parse(how[^3..^1], CultureInfo.InvariantCulture) * (how[^1] == '-' ? -1 : 1);
        else return;
        body.localRotation = Rotation.Euler(0, body.localEulerAngles.y, angle);
    }

    /// <summary>Where his two rays look for enemies: ahead and up, ahead and down, or straight, as the third sign from the end says.</summary>
    static void Look(Player hero, string name)
    {
        hero.isHuaxing = name[0] == 'h';
        (float first, float second) = (-15, -25);
        if (!hero.isHuaxing)
        {
            char way = name[^3];
            bool isTurned = hero.rotateObj.localEulerAngles.y > 10;
            int up = isTurned ? way is '1' ? -1 : way is '4' or '5' ? 0 : 1 : way is '1' or '4' ? 1 : way == '5' ? 0 : -1;
            if (isTurned && up == 1) Log.Info("================");
            (first, second) = (30 * up, 40 * up);
        }
        hero.ray_1.localRotation = Rotation.Euler(0, -90, first);
        hero.ray_2.localRotation = Rotation.Euler(0, -90, second);
        if (!hero.isHuaxing) EffectPool._instance.CreateOne(hero.smokePos, Vector3.zero, 6);
    }

    void Leap(Player hero, Transform marker, float time, int points)
    {
        hero.timeScale = Clock.timeScale;
        (hero._start, hero._end, hero._mid) = (transform.position, marker.GetChild(0).position, marker.GetChild(1).position);
        hero.path = BezierUtils.GetBeizerList(hero._start + new Vector3(0, 0.2f, 0), hero._mid, hero._end, points);
        hero.p_index = 0;
        hero.time = time;
        hero.G_Time = time * ((hero._end.x - hero._start.x) / -50);
        hero.isJump = true;
        hero.Smoke.SetActive(false);
        SoundManager.Instance.PauseFoot();
        hero.isMove = false;
        Vector3 way = (hero._end - hero._start) / time;
        hero.jump_speed = new Vector3(way.x, way.y - time * hero.G_Time * 0.5f, way.z);
        hero.Gravity = Vector3.zero;
    }

    /// <summary>The markers of a boss road open one after the other.</summary>
    static void OpenNext(List<BoxCollider> markers)
    {
        if (markers.Count < 2 || markers[1].enabled) return;
        Log.Info("开启一个.....");
        markers.RemoveAt(0);
        markers[0].enabled = true;
    }
}
