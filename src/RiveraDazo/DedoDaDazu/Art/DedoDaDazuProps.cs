/*
 * Lists each sum and factor that a board can hold, with its code, template name and operation.
 */
using DedoDaDazu;

namespace Art;

/// <summary>What lies on the boards: the code in "levels.map", and the template that it stands for.</summary>
sealed record DedoDaDazuProps(string code, PropName name, DrawOperator sign, int number)
{
    /// <summary>
    /// Must stand above the list below, since static fields are filled in textual order.
    /// </summary>
    static readonly int[] sums = [1, 2, 3, 4, 5, 6, 8, 10, 15, 20], factors = [2, 3, 4, 5, 10];

    public static readonly DedoDaDazuProps[] all =
    [
        .. Kind("+", PropName.Weapon_1, DrawOperator.Add, sums), .. Kind("-", PropName.Barrier_1, DrawOperator.Subtract, sums),
        .. Kind("x", PropName.BuffArray_1, DrawOperator.Multiplication, factors), .. Kind("/", PropName.ReducedManaArray_1, DrawOperator.Division, factors),
    ];

    /// <summary>
    /// Names go by position, not by value: "+8" is the seventh sum, so Weapon_1 + 6.
    /// </summary>
    static IEnumerable<DedoDaDazuProps> Kind(string sign, PropName first, DrawOperator operation, int[] numbers) =>
        numbers.Select((number, i) => new DedoDaDazuProps(sign + number, first + i, operation, number));
}
