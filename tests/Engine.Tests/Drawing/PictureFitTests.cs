namespace Engine.Tests;

public class PictureFitTests
{
    // Window in pixels, pixels a point, where the picture stands, a point of the window and the picture's pixel there.
    [Theory]
    [InlineData(540, 960, 1, 0, 0, 540, 960, 0, 960, 0, 0)]
    [InlineData(1000, 960, 1, 230, 0, 540, 960, 230, 0, 0, 1920)] // bars beside
    [InlineData(540, 1160, 1, 0, 100, 540, 960, 270, 580, 540, 960)] // bars above and below
    [InlineData(1080, 1920, 2, 0, 0, 1080, 1920, 135, 240, 270, 1440)] // a dense display
    [InlineData(1000, 960, 1, 230, 0, 540, 960, 180, 960, -100, 0)] // on a bar: outside the picture
    public void A_window_shows_the_whole_picture(int width, int height, float density, float x, float y, float shownWidth, float shownHeight, float pointX, float pointY, float pictureX, float pictureY)
    {
        var fit = new PictureFit(width, height, density, 1080, 1920);
        Assert.Equal(new Rect(x, y, shownWidth, shownHeight), fit.shown);
        Assert.Equal(new Vector2(pictureX, pictureY), fit.ToPicture(pointX, pointY));
        Assert.Equal(new Vector2(pointX, pointY), fit.ToWindow(new Vector2(pictureX, pictureY)));
    }

    [Fact]
    public void It_opens_as_high_as_the_display_allows() =>
        Assert.Equal([new Vector2Int(585, 1040), new Vector2Int(360, 640)], new[] { PictureFit.Largest(1920, 1040, 1080, 1920), PictureFit.Largest(360, 1000, 1080, 1920) });
}
