namespace DovoriDozezoriEnter;

public class AiBulletPool : Factory<AiBulletPool, AiBullet>;
