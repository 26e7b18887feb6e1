/*
 * Holds the numbers and controls of one build button; other code fills and reads them.
 */
namespace RuduvOdururoEnter;

public class BuildBtnInfo : Component
{
    public int buildIndex, buildPrice;
    public Label buildText;
    public Image buildSlider;
    public Button buildBtn;
}
