namespace Torvane;

/// <summary>
/// Draws what the waves of a survival match bring: one thing of each of three groups. The further the match and the more the player has won today, the leaner.
/// </summary>
public sealed partial class SurvivalItemManager
{
    /// <summary>Each comes once in a match.</summary>
    public static readonly CardInfo[] Cards =
    [
        new(CardType.DamageCard, CardLevel.Platinum), new(CardType.PowerCard, CardLevel.Silver), new(CardType.PowerCard, CardLevel.Gold),
        new(CardType.SlowBulletCard, CardLevel.Platinum), new(CardType.SlowEnemyCard, CardLevel.Platinum), new(CardType.PowerCard, CardLevel.Platinum),
    ];

    /// <summary>Shares of power and evolution, from each wave on.</summary>
    static readonly (int Wave, float Power, float Evolve)[] leftShares =
    [
        (0, 95, 0), (2, 45, 5), (4, 65, 5), (5, 35, 7), (9, 55, 5), (10, 25, 9), (15, 45, 5), (16, 15, 12), (20, 10, 15),
    ];

    /// <summary>What lies on the field.</summary>
    public List<SurvivalItemController> itemList = [];

    /// <summary>The last ship that the masters were offered.</summary>
    public int nextShipMaster = 1;

    static bool IsMaster => GameManager.Instance is { isMasterLeague: true };

    public SurvivalItemInfo GetLeftGroupItem(int waveIndex) => Fill(Draw(LeftGroup(waveIndex)), waveIndex);

    public SurvivalItemInfo GetCenterGroupItem(int waveIndex) => Fill(Draw(
    [
        new(SurvivalItem.Ship, 65), new(Drone, 20), new(SurvivalItem.Super, 5), new(SurvivalItem.Bomb, 5), new(SurvivalItem.Shield, 5),
    ]), waveIndex);

    public SurvivalItemInfo GetRightGroupItem(int waveIndex) => Fill(Draw(
    [
        new(SurvivalItem.Trap, 30), new(SurvivalItem.GoldRightGroup, 15), new(SurvivalItem.Crystal, 2),
        new(SurvivalItem.OnlyShip, 32), new(Drone, 16), new(SurvivalItem.Evolve, 5),
    ]), waveIndex);

    static SurvivalItem Drone => Rand.Range(0, 3) == 1 ? SurvivalItem.DroneSkin1 : SurvivalItem.Drone;

    internal static SurvivalItemInfo[] LeftGroup(int wave)
    {
        const int StonesOfDay = 2;
        var (_, power, evolve) = leftShares.Last(share => share.Wave <= wave);
        var k = wave <= 4 ? (90 - 2 * wave) / 100f : GetDifficultSurvival() switch { <= 0 => 1, 1 => 0.9f, 2 => 0.8f, _ => 0.7f };
        var stone = SurvivalGameManager.stoneDropType != 0 || ItemManager.GetStoneSurvival() >= StonesOfDay ? 0 : 5;
        var card = GetRemainCardPercentage() * k;
        return
        [
            new(SurvivalItem.Power, power * k),
            new(IsMaster ? SurvivalItem.Ship : SurvivalItem.GoldLeftGroup, Math.Max(0, 100 - (power + evolve) * k - card - stone)),
            new(SurvivalItem.Evolve, evolve * k), new(SurvivalItem.Card, card), new(SurvivalItem.Stone, stone),
        ];
    }

    static SurvivalItemInfo Draw(SurvivalItemInfo[] group)
    {
        var roll = Rand.Value * group.Sum(static item => item.percent);
        return group.FirstOrDefault(item => (roll -= item.percent) < 0) ?? group[^1];
    }

    /// <summary>Wins and best places of the last days make it harder, each match of today easier.</summary>
    public static int GetDifficultSurvival() =>
        Math.Max(Math.Min(WKEncryptedData.GetInt("wonSurvival"), 3), Math.Min(ItemManager.GetDayOfTop1(), 3)) - SurvivalJoinCost.MatchCount;

    static string KeyOf(CardInfo card) => $"drop{card.cardType}{card.cardLevel}";

    public static void SetCardDropedState(CardInfo cardInfo, bool dropped) => WKEncryptedData.SetInt(KeyOf(cardInfo), dropped ? 1 : 0);

    static CardInfo[] CardsLeft => [.. Cards.Where(static card => WKEncryptedData.GetInt(KeyOf(card)) == 0)];

    public static int GetRemainCardPercentage() => CardsLeft.Length > 0 ? 15 : 0;

    static int GetRandomCard()
    {
        var left = CardsLeft;
        var card = left.Length > 0 ? left[Rand.Range(0, left.Length)] : Cards[^1];
        SetCardDropedState(card, true);
        return card.ToIntValue();
    }
}
