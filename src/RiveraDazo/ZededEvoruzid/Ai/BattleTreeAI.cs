/*
 * Carries the target in a leap to the nearest tree, lets it stay there and carries it back.
 * StartWithTarget picks the tree and keeps both ends of the way; Reset leaves them, so a repeat
 * uses the same tree. Step first waits out _delayTime, then counts _passTime up to _duration.
 * Until then Fly moves him along a curve; after it Next lands him or starts the next phase.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Leaps onto the nearest tree, sits there for a while, and leaps back.</summary>
public class BattleTreeAI(TreeAIData data) : BattleAI
{
    const string Tree = "Tree_003", Trail = "jump_trail";

    /// <summary>No tree is as far away, in metres.</summary>
    const float Farthest = 99999;

    /// <summary>How high a leap bends.</summary>
    const float Top = 10;

    /// <summary>From the foot of a tree to where he sits.</summary>
    static readonly Vector3 seat = new(-2, 4.1f, -4.8f);

    BattleRoleBehaviour _roleBehaviour;
    readonly float _jumpTime = data.jumpTime, _treeTime = data.treeTime;
    readonly string _showEffect = data.showEffect;

    /// <summary>Until the leap begins.</summary>
    float _delayTime;
    Vector3 _endPos, _startPos;

    /// <summary>0 on the ground, 1 on his way up, 2 on the tree, 3 on his way down, 4 back.</summary>
    int _state;
    /// <summary>
    /// Both begin at 0, so the first Step in which time passes goes straight to Next.
    /// </summary>
    float _duration, _passTime;

    /// <summary>The way of a leap bends towards the third.</summary>
    Vector3 _bezierPos1, _bezierPos2, _controlPos;

    public override void StartWithTarget(GameObject target)
    {
        base.StartWithTarget(target);
        _startPos = target.transform.localPosition;
        _roleBehaviour = target.GetComponent<BattleRoleBehaviour>();
        if (_roleBehaviour == null) return;
        float nearest = Farthest;
        foreach (Transform tree in _roleBehaviour.BattleMgr.GetAllObjectsInMap(Tree))
        {
            float distance = Vector3.Distance(tree.position, target.transform.position);
            // Of two trees equally far away, the one found first stays.
            if (distance >= nearest) continue;
            (nearest, _endPos) = (distance, tree.position + seat);
        }
    }

    public override void Reset()
    {
        base.Reset();
        (_duration, _passTime, _state) = (0, 0, 0);
    }

    public override void Step(float dt)
    {
        base.Step(dt);
        // He stays on the spot while the jump animation begins. The Step that uses up the delay
        // does not fly either, so the flight starts from _passTime 0.
        if (_delayTime > 0)
        {
            _delayTime -= dt;
            return;
        }
        // Lets Fly tell which moments fall within this step.
        float before = _passTime;
        _passTime += dt;
        if (_passTime > _duration) Next();
        else if (_state is 1 or 3) Fly(before);
    }

    void Next()
    {
        // The switch sees the state that ends, while _state already holds the new one: case 0
        // starts the leap with _state at 1, for which Step calls Fly.
        switch (_state++)
        {
            case 0:
                Leap("Jump_1", _startPos, _endPos);
                break;
            case 1:
                Land("croush_idle", _endPos);
                (_duration, _passTime) = (_treeTime, 0);
                break;
            case 2:
                Leap("JumpTree", _endPos, _startPos);
                break;
            case 3:
                Land("stand", _startPos);
                break;
            default:
                // Takes back the increment. He is done one Step after he lands on the ground,
                // since case 3 only lands him.
                _state = 4;
                _isDone = true;
                break;
        }
    }

    void Leap(string state, Vector3 from, Vector3 to)
    {
        (_duration, _passTime, _delayTime) = (_jumpTime, 0, 0.1f);
        Show(state, false);
        // Top is the height of the control point, which the curve does not reach: between ends at
        // heights 0 and 4, the halfway point is at 0 / 4 + 10 / 2 + 4 / 4 = 6.
        Vector3 middle = (from + to) / 2;
        (_bezierPos1, _controlPos, _bezierPos2) = (from, new Vector3(middle.x, Top, middle.z), to);
        ShowTrail(true);
    }

    void Land(string state, Vector3 at)
    {
        Show(state, true);
        // The last Fly may stop short of the end, so the landing sets the exact place.
        _target.transform.localPosition = at;
        ShowEffect("Battle/Effect/Jumpsmoke", _target.transform.position);
        ShowTrail(false);
    }

    void Show(string state, bool display)
    {
        if (_roleBehaviour == null) return;
        _roleBehaviour.SetUIVisible(display);
        _roleBehaviour.PlayAni(state, false);
    }

    void Fly(float before)
    {
        // Step calls this only while _passTime is no more than _duration, so t does not pass 1.
        float t = _passTime / _duration, rest = 1 - t;
        _target.transform.localPosition = _bezierPos1 * (rest * rest) + _controlPos * (2 * rest * t) + _bezierPos2 * (t * t);
        if (_roleBehaviour == null) return;
        // In a leap of 1 second, Jump_2 begins at 0.4 and Jump_3 at 0.8. A step long enough to
        // cross both plays only Jump_3.
        if (Crosses(_duration - 0.2f)) _roleBehaviour.PlayAni("Jump_3", false);
        else if (Crosses(0.4f)) _roleBehaviour.PlayAni("Jump_2", false);

        // True in just one step of a leap, however uneven the steps are.
        bool Crosses(float moment) => before < moment && _passTime >= moment;
    }

    /// <summary>
    /// The trail is made at the first leap and afterwards only switched on and off. A target
    /// without a Body gets none.
    /// </summary>
    void ShowTrail(bool isOn)
    {
        if (!_target.transform.Find("Body").Exists(out Transform body)) return;
        if (!body.Find(Trail).Exists(out Transform trail))
        {
            GameObject made = BundleLoader.LoadBattleAndInstantiate("Battle/Effect/ghost");
            if (made == null) return;
            // The next call finds it by this name; otherwise each call would make another.
            made.name = Trail;
            trail = made.transform;
            trail.SetParent(body);
            trail.localPosition = Vector3.zero;
        }
        trail.gameObject.SetActive(isOn);
    }
}
