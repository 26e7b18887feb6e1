/*
 * Names the sounds that SoundManager looks up in its list.
 */
namespace BrickRunnerEnter;

public enum SoundId
{
    SoundMain, UIBtn, Enemy_dead, MoveDown1, MoveDown2, MoveLeft, MoveRight, MoveUp1, MoveUp2, Player_ATK1, Player_ATK2, Player_atked, Player_dead,
    DOUBLE_KILL, MEGA_KILL, TRIPLE_KILL, win, lose, choose_pop_appear, choose_pop_element_select, unlock_skin, level_fade_in, level_fade_out, money_fall_2,
    /// <summary>
    /// Must stay in unbroken order: AddDimian reckons combo1 - 1 + combo, so a combo of 3 plays
    /// combo3.
    /// </summary>
    combo1, combo2, combo3, combo4, combo5, combo6, combo7, combo8, combo9, combo10, combo11, combo12, combo13, combo14, combo15, combo16, combo17,
    claps, good, great, yeah, yahoo, LevelComplete, Merge,
}
