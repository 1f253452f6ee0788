namespace Torvane;

/// <summary>
/// Shows what an enemy of a daily challenge carries. It does not wait: a while after the enemy
/// has come it is hidden away, so who carries something is to be shot first.
/// </summary>
public sealed class CarriedPrize : Component
{
    const float Stays = 10, Blinks = 3, BlinksASecond = 3;

    public Enemy enemy;
    public SpriteRenderer sign;

    float left;

    /// <summary>The planet's own prize, which one of them has, or gold.</summary>
    static TypeChallenge Carried => ItemManager.isCanDropReward && ItemManager.totalReward == 0 ? ItemManager.typeChallenge : TypeChallenge.Gold;

    /// <summary>Where gold is hunted, one of each wave has some, and the first that is shot was it.</summary>
    static bool IsTaken => ItemManager.typeChallenge == TypeChallenge.Gold && !ItemManager.isCanDropReward;

    internal static CarriedPrize Of(Enemy enemy)
    {
        var prize = new CarriedPrize { enemy = enemy, sign = new() { Order = 12 } };
        (enemy.wrapper ?? enemy.VisualTransform).Host.Add(new SceneObject("Prize", at: new(0, -0.2f), scale: 0.7f)
        {
            prize, prize.sign, new SceneObject("Shine") { new SpriteRenderer("engine/glow") { Order = 11, Color = Ink.Gold, Size = new(1.5f, 1.5f) } },
        });
        return prize;
    }

    protected override void OnEnabled() => left = Stays;

    protected override void OnFrame()
    {
        Transform.Rotation = 0;
        if (enemy.isInsideScreen)
            left -= Time.Delta;
        if (left <= 0 || IsTaken)
        {
            Hide();
            return;
        }
        sign.Picture = RewardLook.Of(ChallengePlanet.Of(Carried).Prize).Icon;
        sign.Alpha = left > Blinks || left * BlinksASecond % 1 > 0.35f ? 1 : 0.25f;
    }

    void Hide()
    {
        enemy.isDropBonusDailyChallenge = false;
        if (enemy.effectBigEnemy != null && enemy.bigEnemy == 0)
            enemy.effectBigEnemy.SetActive(false);
        Host.SetActive(false);
    }
}
