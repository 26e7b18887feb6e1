using vusk;

namespace RiveraDazo.TableFootball;

public partial class TFPlayer
{
    const float AimLineLength = 6.5f;

    /// <summary>A weaker pull shoots nothing: who changes his mind brings the head back.</summary>
    const float LeastPull = 0.2f;

    /// <summary>Degrees from straight behind him, where he hides the ball from the camera, to where it is in sight; and how fast he rolls it there.</summary>
    const float InSight = 80, RollSpeed = 240;

    void OnGameFixedUpdate(ref GameData gameData)
    {
        if (gameData.state != GAME_STATE.PLAYING) return;
        if (football != null)
        {
            // Towards where the ball will go.
            Vector3 pull = transform.position - drager.position;
            pull.y = 0;
            float strength = Maths.Clamp01(pulled / dragLimit);
            football.LineLength = 0;
            if (draging) Aim(ref gameData, pull, strength);
            else if (shooting && strength >= LeastPull) Shoot(ref gameData, pull, strength);
            else RollIntoSight();
        }
        shooting = false;
    }

    void Aim(ref GameData gameData, Vector3 pull, float strength)
    {
        Vector3 direction = (initFootBallDirection + (pull.normalized - initFootBallDirection) * footballRotateTimer.T).normalized;
        footballRotateTimer.Update(Clock.fixedDeltaTime);
        if (MathF.Abs(pull.x) > 0.001f || MathF.Abs(pull.z) > 0.001f)
        {
            HoldBall(direction);
            if (our && strength < LeastPull) gameData.dragingPlayer = null;
            else if (our)
            {
                gameData.dragingPlayer = this;
                // The truth at once, also while the ball still swings to the front.
                gameData.dragingDirection = pull.normalized;
                gameData.dragingStrength = strength;
                football.LineStart = InFront(pull.normalized);
                football.LineLength = strength * AimLineLength;
                football.LineRotation = Rotation.LookRotation(Vector3.down, pull);
            }
        }
        football.LineColor = PowerColor(strength);
    }

    void HoldBall(Vector3 direction) => football.transform.position = InFront(direction);

    /// <summary>Where he holds the ball on that side.</summary>
    Vector3 InFront(Vector3 direction)
    {
        Vector3 at = transform.position + direction * (radius + football.SCollider.radius + football.Toleration);
        at.y = football.transform.position.y;
        return at;
    }

    void RollIntoSight()
    {
        Vector3 way = football.transform.position - transform.position;
        float angle = MathF.Atan2(way.x, way.z) / Maths.ToRadians, wanted = way.x < 0 ? -InSight : InSight;
        if (MathF.Abs(angle) < InSight) angle = Maths.MoveTowards(angle, wanted, RollSpeed * Clock.fixedDeltaTime);
        initFootBallDirection = Rotation.Euler(0, angle, 0) * Vector3.forward;
        footballRotateTimer.Reset();
        HoldBall(initFootBallDirection);
    }

    public static Color PowerColor(float strength) => strength < 0.8f ? Color.white : strength < 0.99f ? Color.green : Color.red;

    /// <summary>The player's weak pulls count half, but always move the ball.</summary>
    static float OurPower(float strength) => MathF.Max(0.2f, strength < 0.6f ? strength * 0.5f : strength);

    void Shoot(ref GameData gameData, Vector3 pull, float strength)
    {
        // From his front, also when the ball still swings there: it flies where the arrow points.
        HoldBall(pull.normalized);
        football.RB.isKinematic = false;
        // A hard shot rises a little.
        pull.y = strength;
        pull = pull.normalized;
        football.RB.velocity = (our ? OurPower(strength) : strength) * ShotVelcoity * pull;
        football.RB.AddTorque(strength * ShotTorque * pull);
        gameData.GenerateHitEffectAuto(football.transform.position, minHitEffectScale + (maxHitEffectScale - minHitEffectScale) * strength);
        gameData.putDefend = Chance.value < gameData.globalConfig.PutPrecent;
        football.OnShot(this);
        football = null;
        if (!SpringAudioIsPlaying) Play(springAudios[Chance.Range(0, 2) + (strength <= 0.5f ? 0 : 2)]);
        if (strength > 0.5f) gameData.DoCameraShake(strength < 0.7f);
    }

    /// <summary>He catches the ball, or loses it with none.</summary>
    public void SetFootball(Football football, ref GameData gameData)
    {
        this.football = football;
        if (football != null)
        {
            football.RB.velocity = football.RB.angularVelocity = Vector3.zero;
            football.RB.isKinematic = true;
            oppRotateTimer.Reset();
            shotWaitTimer.Reset();
            Vector3 way = football.transform.position - transform.position;
            way.y = 0;
            initFootBallDirection = way.normalized;
            footballRotateTimer.Reset();
            if (!our) SetOppTarget(ref gameData);
            else if (knownWay.Length > 0) Manager.CloseWay(knownWay);
        }
        if (pulled > cancelShakingLimit) waitShaking = true;
        gameData.putDefend = false;
    }
}
