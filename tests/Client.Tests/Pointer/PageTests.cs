using System;
using System.Linq;
using Gallery;
using Packer;

namespace Client.Tests.Pointer;

/// <summary>The pages of pointer widgets in the script menu, on the client's own content.</summary>
public sealed class PageTests() : ClientTest(ProjectContent.InstallFolder)
{
    [Theory]
    [InlineData(typeof(ButtonPage), "Buttons", 540, 1230, 540, 1230, "held")]
    [InlineData(typeof(BagPage), "Bag", 218, 1420, 433, 1420, "The star and the heart changed places")]
    [InlineData(typeof(StickPage), "Joystick", 310, 610, 340, 640, "rests")]
    [InlineData(typeof(GuidePage), "Guide", 290, 1380, 290, 1380, "Well done")]
    [InlineData(typeof(CarouselPage), "Carousel", 940, 1290, 940, 1290, "Carousel")]
    public void Pages_answer_the_pointer(Type page, string title, int x, int y, int toX, int toY, string told)
    {
        new GameObject(page.Name).AddComponent(page);
        Until(() => Says(title), title);
        host.Step(2);
        Vector2 from = new(x, y), to = new(toX, toY);
        Input.Inject(new(InputEvent.Kind.Press, from));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Move, (from + to) / 2));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Move, to));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Release, to));
        host.Step(10);
        Assert.True(Says(told), told);
    }

    static bool Says(string text) => FindObjects<Label>().Any(label => label.text.Contains(text, StringComparison.Ordinal));
}
