namespace ZorarEve;

/// <summary>Templates of these names are lent again and again.</summary>
public enum ObjectPoolKey { WaterSplashedInAllDirectionsEffect, SplashEffect, TurretBullet, CharacterDieEffect, AudioSource, KillNotification }
