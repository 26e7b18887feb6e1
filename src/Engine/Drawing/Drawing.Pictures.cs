namespace Engine;

public static partial class Drawing
{
    /// <summary>Copies a picture into a target.</summary>
    /// <param name="source">Becomes the material's "_MainTex"; null leaves the material's own picture.</param>
    /// <param name="destination">Null: the screen.</param>
    /// <param name="material">Null copies the pixels as they are.</param>
    /// <param name="pass">−1 plays all passes.</param>
    public static void Blit(Texture source, RenderTarget destination, Material material = null, int pass = -1)
    {
        if (destination == null) { destination = null; ImageEffects.screenDrawings++; }
        else destination.Drawn();
        if (destination is null && !screenWanted) return;
        Rect part = ImageEffects.PartOf(destination) ?? new Rect(0, 0, destination?.width ?? Screen.width, destination?.height ?? Screen.height);
        device?.Blit(source == null ? null : source, destination, part, material == null ? null : material, pass);
    }

    /// <summary>The whole screen as it stands at the end of this frame; without a window it has the clear colour.</summary>
    public static Picture CaptureScreen() => Capture(isDrawn: screenWanted);

    /// <summary>The whole screen as it looks now, in the middle of a frame. The scene is drawn once more for it.</summary>
    public static Picture CaptureNow() => Capture(isDrawn: false);

    static Picture Capture(bool isDrawn)
    {
        var picture = new Picture(Screen.width, Screen.height) { name = "screen" };
        if (device is not null && !isDrawn)
        {
            bool wanted = screenWanted;
            screenWanted = true;
            Frame();
            screenWanted = wanted;
        }
        picture.ReadPixels(null, new Rect(0, 0, Screen.width, Screen.height), 0, 0);
        picture.Apply();
        return picture;
    }
}
