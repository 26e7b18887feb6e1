using Gallery;

namespace Ostrel.Sdk.Tests;

public class PhoneServicesTests : SdkTest
{
    [Fact]
    public void Every_button_of_the_gallery_is_answered()
    {
        var demo = Demo.Open<PhoneServices>();
        host.Step();
        string[] answers = ["is logged in", "Not paid", "Not shared", "The review is done", "Vibrated for 0.06 s"];
        Button[] buttons = FindObject<Canvas>().GetComponentsInChildren<Button>();
        for (int i = 0; i < answers.Length; i++)
        {
            buttons[i].onClick.Invoke();
            Until(() => demo.heard.Contains(answers[i]), answers[i]);
        }
    }
}
