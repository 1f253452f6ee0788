namespace Torvane;

public enum SurvivalItem
{
    None, Power, Super, Ship, OnlyShip, Drone, Bomb, Shield, Trap, GoldRightGroup, GoldLeftGroup, Crystal, Skin, Evolve, Card, Stone, DroneSkin1,
}

public enum CardType { SlowEnemyCard = 1, DamageCard, SlowBulletCard, PowerCard }

public enum CardLevel { Bronze = 1, Silver, Gold, Platinum }

/// <summary>A pickup of a survival wave.</summary>
/// <param name="percent">Its share of its group.</param>
public sealed class SurvivalItemInfo(SurvivalItem type, float percent)
{
    public SurvivalItem type = type;

    /// <summary>How much or which one: gold, the number of a ship, drone, wing or trap; for a skin the ship's number and behind it the skin's.</summary>
    public int value = 1;

    public float percent = percent;
}

public readonly record struct CardInfo(CardType cardType, CardLevel cardLevel)
{
    public int ToIntValue() => (int)cardType * 10 + (int)cardLevel;

    public static CardInfo Parse(int intValue) => new((CardType)(intValue / 10), (CardLevel)(intValue % 10));
}
