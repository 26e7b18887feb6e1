using System.Collections.Generic;

namespace vusk.DevurOzeze;

public class GetColorHelper : Component
{
    public List<Color> colorList = new();
}
