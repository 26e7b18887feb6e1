/*
 * Lists what a bot can be busy with; an unset field means ToPutDownBrick.
 */
namespace BrickTower;

public enum EnemyState { ToPutDownBrick, PuttingDownBrick, ToPickUpBrick, ToAttackPlayer }
