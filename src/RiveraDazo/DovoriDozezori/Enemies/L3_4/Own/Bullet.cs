/*
 * A separate type, by which the game's own gun asks its pool for bullets.
 */
namespace DovoriDozezoriEnter.L3_4;

public class Bullet : global::L3_4.Bullet;
