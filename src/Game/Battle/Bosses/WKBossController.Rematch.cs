namespace Torvane;

/// <summary>How often the player has beaten a boss, and lost to it.</summary>
public class BossWinLoss
{
    public int wins, losses;
}

/// <summary>What the game remembers of each boss, and how it helps who has lost to one.</summary>
public partial class WKBossController
{
    const string RecordKey = "BossWinLoss";
    const int HelpingShip = 9, HelpingSkin = 5;    // the tenth ship finds power-ups on this skin
    const float HelpPace = 0.1f, HelpTime = 0.2f, BetweenPowers = 0.2f;

    static Dictionary<string, BossWinLoss> _bossWinLoss;

    public int[] shipDropOnRematch = [];           // the ship and its skin
    public int newAttacks;                         // that it has learned since its mission
    public bool droppedShipOnRematch, droppedPowerShip10Skin5;

    /// <summary>By the bosses' ids.</summary>
    public static Dictionary<string, BossWinLoss> bossWinLoss
    {
        get => _bossWinLoss ??= Stored.Read<Dictionary<string, BossWinLoss>>(RecordKey) ?? [];
        set
        {
            _bossWinLoss = value;
            WKEncryptedData.SetString(RecordKey, ConfigJson.Write(value));
        }
    }

    public static int GetBossWins(string bossId) => RecordOf(bossId).wins;

    public static int GetBossLosses(string bossId) => RecordOf(bossId).losses;

    public static void AddBossWins(string bossId, int amount)
    {
        RecordOf(bossId).wins += amount;
        bossWinLoss = bossWinLoss;
    }

    public static void AddBossLosses(string bossId, int amount)
    {
        RecordOf(bossId).losses += amount;
        bossWinLoss = bossWinLoss;
    }

    public static void OnPlayerChangeShip()
    {
        foreach (var boss in instances)
            if (!boss.isDead && boss.droppedShipOnRematch && !boss.droppedPowerShip10Skin5
                && PlayerController.Instance is { typeBull: HelpingShip } && ItemManager.GetSpaceshipSkinIndex(HelpingShip + 1) == HelpingSkin)
            {
                boss.droppedPowerShip10Skin5 = true;
                boss.Run(boss.DropPowers());
            }
    }

    static BossWinLoss RecordOf(string bossId) => bossWinLoss.TryGetValue(bossId, out var record) ? record : bossWinLoss[bossId] = new();

    /// <summary>Who has only ever lost to it gets another ship.</summary>
    void HelpOnRematch()
    {
        if (shipDropOnRematch is not [var ship, var skin] || GetBossLosses(bossId) < 1 || GetBossWins(bossId) > 0)
            return;
        Player.Instance.wkSkinCtrls[ship]?.LoadSkin(skin, forced: true);
        GameManager.Instance.DropShipBonus(new(0, -0.5f), ship, skin);
        droppedShipOnRematch = true;
        GameManager.Instance.hud?.ShowDialog(Text("dialog_this_will_help"));
        Run(SlowDown());
    }

    static IEnumerator<Wait> SlowDown()
    {
        Time.Scale = HelpPace;
        yield return HelpTime;
        // A pause is ended by whoever began it.
        if (Time.Scale == HelpPace)
            Time.Scale = 1;
    }

    IEnumerator<Wait> DropPowers()
    {
        const int Least = 5, Most = 9;
        for (var dropped = 1; ; dropped++)
        {
            yield return BetweenPowers;
            var at = new Vector2(Rand.Range(-3f, 3), Rand.Range(3.5f, 4.5f));
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, at, -1);
            GameManager.Instance.PlayEIPopUpEffect(at, ExpertItemId.Scavenger, 0.6f);
            if (dropped >= Rand.Range(Least, Most))
                yield break;
        }
    }
}
