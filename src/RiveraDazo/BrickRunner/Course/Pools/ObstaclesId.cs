/*
 * Names obstacles by values 0 to 11, which follow from their order.
 */
namespace BrickRunnerEnter;

public enum ObstaclesId
{
    Obstacles0, Obstacles1, Obstacles2, Obstacles3, Obstacles4, Obstacles5, Obstacles6, Obstacles7, Obstacles8, Obstacles9, Obstacles10, Obstacles11,
}
