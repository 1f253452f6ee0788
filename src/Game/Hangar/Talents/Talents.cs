namespace Torvane;

/// <summary>
/// Learns talents. Gold teaches one of the twelve of the wheel, as long as the player's level allows more; whenever all twelve have come three levels further,
/// crystals raise the thirteenth, the power with which a battle begins. The price is paid and the talent learned in one step; screens only show it afterwards.
/// </summary>
static class Talents
{
    public const int OnWheel = SyncDataUtil.MAX_TALENT - 1, Top = 12, TopPower = 4;
    const int LevelsForPower = 3;

    /// <summary>Crystals for each level of the power-up. It needs as many stars.</summary>
    static readonly int[] powerPrices = [150, 250, 350, 450];

    /// <summary>The levels that are learned together, and how many the player may learn.</summary>
    public static int Learned => ItemManager.GetTalentUpgraded();

    public static int Limit => Math.Min(Inventory.GetUserProfileLevel(), OnWheel * Top);

    public static int Price => ItemManager.GetTalentUpgradeCost();

    public static bool IsComplete => Learned >= OnWheel * Top;

    public static bool CanLearn => !IsComplete && GoldInapp.CheckGold(Price) && Learned < Limit;

    public static int Power => ItemManager.GetTalentLevel(TalentID.POWER_UP);

    /// <summary>0 where it has its highest level.</summary>
    public static int PowerPrice => Power < TopPower ? powerPrices[Power] : 0;

    /// <summary>What every talent of the wheel must have for the next level of the power-up.</summary>
    public static int PowerNeeds => LevelsForPower * (Power + 1);

    public static bool IsPowerReady =>
        Power < TopPower && Enumerable.Range(0, OnWheel).All(static talent => ItemManager.GetTalentLevel((TalentID)talent) >= PowerNeeds);

    public static bool CanRaisePower => IsPowerReady && GoldInapp.CheckCrystal(PowerPrice) && ItemManager.GetAllCurrentStar() >= PowerPrice;

    public static int TopOf(TalentID talent) => talent == TalentID.POWER_UP ? TopPower : Top;

    /// <summary>The one that was learned; null where the player cannot learn any.</summary>
    public static TalentID? Learn()
    {
        if (!CanLearn || !GoldInapp.TryPayGold(Price, SpendGold.Talent))
            return null;
        var talent = GetRandomTalent();
        Raise(talent, WKUtils.NewId_FromRandomLong());
        return talent;
    }

    public static bool RaisePower()
    {
        var token = WKUtils.NewId_FromRandomLong();
        if (!CanRaisePower || !GoldInapp.TryPayCrystal(PowerPrice, SpendCrystal.Talent, token, TransactionSource.Talent))
            return false;
        Raise(TalentID.POWER_UP, token);
        return true;
    }

    /// <summary>Those that lag behind are drawn more often: one level ahead of the last is half as likely, two levels a third.</summary>
    public static TalentID GetRandomTalent()
    {
        var levels = Enumerable.Range(0, OnWheel).Select(static talent => ItemManager.GetTalentLevel((TalentID)talent)).ToArray();
        var last = levels.Min();
        return (TalentID)WKUtils.RollChance([.. levels.Select(level => level >= Top ? 0 : 1f / (level - last + 1))]);
    }

    static void Raise(TalentID talent, string token)
    {
        ItemManager.SetTalentLevel(talent, 1, TalentSource.Spin, token);
        ItemManager.UpdateCP();
    }
}
