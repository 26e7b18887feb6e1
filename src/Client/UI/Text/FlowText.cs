using System.Collections;

/// <summary>Lets a text that is wider than its parent glide to and fro in it.</summary>
[ScriptSlots]
public class FlowText : Component
{
    public enum EmoveStatus { left, right }

    /// <summary>Units a second.</summary>
    const float c_moveSpeed = 30;

    /// <summary>Seconds at each end.</summary>
    const float Rest = 0.8f;

    Label _text;
    Rectangle _parent, _tr;
    EmoveStatus _status;

    /// <summary>Seconds for which the text still stands. (The name is fixed: scripts set it.)</summary>
    [NotStored] public float _delaytTime;
    RunningTask _flowAni;

    /// <summary>Where a text stands that fits.</summary>
    float? home;

    public string text
    {
        get => _text.text;
        set
        {
            _text.text = value;
            UpdateStatus();
            if (_flowAni is null && isActiveAndEnabled) _flowAni = StartTask(Flow());
        }
    }

    public override void Awake()
    {
        _tr = (Rectangle)transform;
        _parent = (Rectangle)_tr.parent;
        _text = GetComponent<Label>();
    }

    public override void OnEnable() => _flowAni = StartTask(Flow());

    public override void OnDisable()
    {
        StopTask(_flowAni);
        _flowAni = null;
    }

    bool fits => _parent.rect.width >= _tr.rect.width;

    /// <summary>From the left edge of the parent to that of the text, for the given place of the text.</summary>
    float Left(float x) => x + _parent.rect.width * _tr.anchorMax.x - _tr.rect.width * _tr.pivot.x;

    /// <summary>Begins anew at the left edge; a text that fits goes back to its place.</summary>
    public void UpdateStatus()
    {
        float x = _tr.anchoredPosition.x;
        if (!fits)
        {
            home ??= x;
            _status = EmoveStatus.left;
            MoveTo(x - Left(x));
        }
        else if (home is { } place)
        {
            MoveTo(place);
            home = null;
        }
    }

    void MoveTo(float x) => _tr.anchoredPosition = new Vector2(x, _tr.anchoredPosition.y);

    IEnumerator Flow()
    {
        yield return Wait.Seconds(Rest);
        UpdateStatus();
        while (enabled && !fits)
        {
            if (_delaytTime > 0) _delaytTime -= Clock.deltaTime;
            else if (AtEnd())
            {
                yield return Wait.Seconds(Rest);
                _status = _status == EmoveStatus.right ? EmoveStatus.left : EmoveStatus.right;
            }
            else MoveTo(_tr.anchoredPosition.x + Clock.deltaTime * (_status == EmoveStatus.right ? c_moveSpeed : -c_moveSpeed));
            yield return null;
        }
        _flowAni = null;
        // A shorter text is only measured after it was set.
        if (enabled) UpdateStatus();
    }

    bool AtEnd()
    {
        float left = Left(_tr.anchoredPosition.x);
        return _status == EmoveStatus.right ? left >= 0 : left + _tr.rect.width <= _parent.rect.width;
    }
}
