namespace RiveraDazo.TableFootball;

public partial class TFPlayer
{
    /// <summary>Also while play stands, so that nobody has to lift his finger when it goes on. The pull counts from here, not from the figure.</summary>
    void TakeHold(ref GameData gameData)
    {
        PlayerInput input = gameData.input;
        if (!input.down0) return;
        isHeld = dragingArea.Raycast(input.ray0, out _, gameData.gameCamera.farClipPlane);
        if (isHeld && Meet(input.ray0, out Vector3 from)) previousDragPos = initDragerPosition + Limited(from - initDragerPosition);
    }

    void UpdateOurDrag(ref GameData gameData)
    {
        PlayerInput input = gameData.input;
        if (input.down0 && isHeld) draging = true;
        isHeld &= input.on0 && !input.up0;
        // Who pulled before the ball was there need not pull again.
        if (isHeld && football != null && !waitShaking) draging = true;
        if (draging && input.on0 && Meet(input.ray0, out Vector3 at))
        {
            Vector3 pull = Limited(at - previousDragPos);
            int click = Math.Min(dragAudios.Length - 1, (int)(pull.magnitude / (dragLimit / 10)));
            if (click != previousDragAudioIndex) Play(dragAudios[click]);
            previousDragAudioIndex = click;
            drager.position = initDragerPosition + pull;
        }
        if (input.up0) draging = false;
    }

    bool Meet(Ray ray, out Vector3 point)
    {
        bool meets = dragPlane.Raycast(ray, out float distance);
        point = ray.origin + ray.direction * distance;
        return meets;
    }

    Vector3 Limited(Vector3 way) => way.normalized * MathF.Min(way.magnitude, dragLimit);

    static void Play(SoundSource source)
    {
        source.volume = TableFootballEnter.effectVolume;
        source.Play();
    }
}
