using Gallery;

namespace Engine.Tests;

public class WidgetsDemoTests : PointerTest
{
    [Fact]
    public void TheWidgetsOfTheGalleryWorkAndThenKeepStill()
    {
        canvas.gameObject.SetActive(false);
        Widgets demo = Demo.Open<Widgets>();
        host.StepSeconds(1);
        Click(-300, 765); // the big green button
        Click(300, 765); // the one that is switched off
        Click(0, -600); // a tile of the list
        Assert.Equal(2, demo.clicks);
        host.StepSeconds(1);
        int built = Graphic.meshesBuilt;
        host.Step(30);
        Assert.Equal(built, Graphic.meshesBuilt);
        Press(0, -600);
        Point(0, -580); // The drag begins here.
        Point(0, -560);
        Release(0, -560);
        host.StepSeconds(2);
        Assert.Equal(2, demo.clicks);
        Assert.InRange(FindObject<ScrollView>().verticalNormalizedPosition, 0.3f, 0.98f);
    }
}
