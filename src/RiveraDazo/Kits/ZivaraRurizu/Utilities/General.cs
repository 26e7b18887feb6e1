/*
 * Tells whether an integer is even, zero and negative numbers included.
 */
namespace ZivaraRurizuMiniGame;

public static class General
{
    public static bool isEven(this int number) => number % 2 == 0;
}
