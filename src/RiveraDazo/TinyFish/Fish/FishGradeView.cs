using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>The number over a fish: red when it is worth more than the player, green over himself.</summary>
public class FishGradeView : Component
{
    static readonly Color green = new(0.62f, 1, 0.3f), red = new(1, 0.36f, 0.32f);

    public Label m_gradeText;

    /// <summary>Nothing reads it.</summary>
    public int grade;
    Rectangle _rtf;
    Vector3 _tfP;

    /// <summary>So many units of the canvas, from its upper edge, a number leaves to the goal and the buttons.</summary>
    const float Bar = 190;

    /// <summary>How far the text is moved back from where the fish looks.</summary>
    float _transformX;

    /// <summary>At rest, and at the height of its pulse.</summary>
    Vector3 m_localV3 = Vector3.one, m_changeV3 = new(2, 2, 2);
    Tween m_tweener;
    FishEntity _fishEntity;

    public void ShowGrad(FishEntity entity)
    {
        _fishEntity = entity;
        m_gradeText.text = (entity.isMain ? entity.currentValue : entity.initValue).ToString();
        if (entity.isMain) m_gradeText.color = green;
    }

    /// <summary>Its fish is eaten, maybe in the middle of a pulse: nothing rings any more, and the next fish begins with a small number.</summary>
    public override void OnDisable()
    {
        m_tweener?.Stop();
        m_gradeText.transform.localScale = m_localV3;
    }

    /// <summary>The player sleeps, or wakes up.</summary>
    internal void ShowSleep(bool sleeps)
    {
        if (sleeps) m_gradeText.text = "z z z";
        else ShowGrad(_fishEntity);
    }

    /// <summary>The fish opens its mouth for the player, or gives up.</summary>
    internal void ShowAttack(bool bites)
    {
        if (_fishEntity is not { isMain: false }) return;
        m_gradeText.text = _fishEntity.initValue + (bites ? "!" : "");
        m_gradeText.transform.localScale = m_localV3 * (bites ? 1.6f : 1);
    }

    public override void FixedUpdate()
    {
        if (_fishEntity is not { isMain: false } || FishControll.Instance.mainFishEntity is not { } player) return;
        m_gradeText.color = player.currentValue < _fishEntity.initValue ? red : Color.white;
    }

    /// <param name="point">In the world.</param>
    /// <param name="facing">The fish looks to the right.</param>
    public void SetPosition(Vector3 point, bool facing)
    {
        if (_fishEntity is null) return;
        if (GameJoystickManager.Instance().Exists(out GameJoystickManager pad) && pad.moveCamera != null)
        {
            var area = (Rectangle)transform.parent;
            Vector2 local = area.SeenAt(point, pad.moveCamera, pad.moveCamera);
            // A fish may swim behind the bar; its number has to be read.
            if (local.y < area.rect.yMax) local.y = MathF.Min(local.y, area.rect.yMax - Bar);
            transform.localPosition = local;
        }
        else if (Camera.main != null) transform.position = Camera.main.WorldToScreenPoint(point);
        if (_rtf == null)
        {
            _rtf = (Rectangle)m_gradeText.transform;
            _tfP = new Vector3(_fishEntity.textPosition[0], _fishEntity.textPosition[1], _rtf.localPosition.z);
            _transformX = MathF.Abs(_tfP.x);
        }
        _rtf.localPosition = new Vector3(facing ? -_transformX : _transformX, _tfP.y, _tfP.z);
    }

    /// <summary>The player is about to be worth so much: the number jumps.</summary>
    public void PlayAddGradEffect(int value)
    {
        m_gradeText.text = value.ToString();
        Transform text = m_gradeText.transform;
        m_tweener?.Stop();
        text.localScale = m_localV3;
        m_tweener = text.TweenScale(m_changeV3, 0.3f).Delay(0.5f).OnEnd(() =>
        {
            m_tweener = text.TweenScale(m_localV3, 0.5f);
            SoundManager.Instance.PlayAssetBundleSound(Config.AudioNameConst.ding);
        });
    }

    /// <summary>Does nothing.</summary>
    public void PlayEffect() { }
}
