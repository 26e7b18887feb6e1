/*
 * Holds two tags in static fields, which cannot serve as case labels.
 */
namespace PinBall;

public static class TagsDefine
{
    public static string TagMyFlap = "tag1", TagRivalFlap = "tag2";
}
