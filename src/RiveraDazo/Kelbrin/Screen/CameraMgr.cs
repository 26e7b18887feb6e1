using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Looks where the level's own camera does, and sinks with the coins.</summary>
public class CameraMgr : VorqMonoSingleton<CameraMgr>
{
    /// <summary>Width by height of the screens that levels are made for.</summary>
    const float Upright = 0.5625f;

    /// <summary>How far above the coins it looks, and above the level's end at least.</summary>
    const float OverCoins = 2.5f, OverEnd = 12;

    /// <summary>A pin that is still to be pulled stays so far below the upper edge, as a part of the picture's half height: there is the level's name.</summary>
    const float UnderName = 0.24f;

    public Camera mainCam;
    Vector3 initPos, targetPos;

    public override void Awake()
    {
        VorqGame.Instance.mainCam = mainCam;
        initPos = targetPos = mainCam.transform.position;
    }

    /// <summary>Takes over the view of a level, with its width on screens of any shape.</summary>
    public void ResetPos(KelbrinLevel_Cam levelCam)
    {
        Camera view = levelCam.cam;
        mainCam.transform.SetPose(view.transform.position, view.transform.rotation);
        (mainCam.orthographic, mainCam.orthographicSize) = (view.orthographic, view.orthographicSize);
        mainCam.fieldOfView = view.fieldOfView / ((float)Screen.width / Screen.height / Upright);
        Log.Info(mainCam.transform.position.z);
        initPos = targetPos = mainCam.transform.position;
    }

    float LowestView(KelbrinVorqLevel level)
    {
        float half = MathF.Abs(mainCam.transform.position.z) * MathF.Tan(mainCam.fieldOfView / 2 * Maths.ToRadians);
        return level.neededHandles.Select(handle => handle.position.y).DefaultIfEmpty(float.NegativeInfinity).Max() - half * (1 - UnderName);
    }

    public override void LateUpdate()
    {
        KelbrinVorqLevel level = Managers.level;
        if (level != null && level.levelEnd != null)
        {
            float end = level.levelEnd.transform.position.y, sum = 0;
            int count = 0;
            foreach (KelbrinLevel_Coin coin in level.coins)
            {
                if (coin == null || coin.isOut || !coin.gameObject.activeInHierarchy || coin.transform.position.y < end) continue;
                sum += coin.transform.position.y;
                count++;
            }
            if (count > 0) targetPos.y = MathF.Max(MathF.Min(targetPos.y, MathF.Max(sum / count + OverCoins, LowestView(level))), end + OverEnd);
        }
        Transform eye = mainCam.transform;
        eye.position = Vector3.Lerp(eye.position, targetPos, Clock.deltaTime * 10);
    }
}
