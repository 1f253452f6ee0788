namespace Torvane;

/// <summary>An enemy for a ship to shoot at.</summary>
static class StandingEnemy
{
    public static Enemy Stand(float x, float y, bool isBoss = false, float hp = 100_000)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(x, y));
        (enemy.hp, enemy.maxHp, enemy.boss) = (hp, hp, isBoss);
        return enemy;
    }

    public static float Lost(Enemy enemy) => enemy.maxHp - enemy.hp;
}
