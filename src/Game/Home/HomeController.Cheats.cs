/*
 * Gives developers a list of named actions that change the player's data, open dialogs or start a
 * trial run. Tests pairs each button's name with its action, and those for an N read Number from
 * the text box when they are pressed, not when the list is made. The changes go through the same
 * ItemManager calls as real play, so they stay in the player's data. OpenForDevelopers stands
 * apart from the list: it sets a default and can lead straight to a challenge.
 */
using System.Globalization;

namespace Torvane;

/// <summary>For developers: what changes the player's data, and where a run may start. None of it is there without their panel.</summary>
public partial class HomeController
{
    /// <summary>
    /// Passed to ItemManager as the source of the stones, event coins and talents given here.
    /// </summary>
    const string Cheat = "Cheat";

    /// <summary>The panel of the tests, and the number that they work with.</summary>
    public SceneObject testStone;
    public TextBox inputLevel;

    /// <summary>
    /// Text that is not a whole number counts as 0: "12" gives 12, but "1.5" or an empty box gives
    /// 0. Actions that need at least 1 raise it themselves with Math.Max.
    /// </summary>
    int Number => int.TryParse(inputLevel.Text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Each with what it is called on its button.</summary>
    internal (string Name, Action Do)[] Tests =>
    [
        ("Sale packs of 20 days", () => TestPacks(19, 20, isSale: true)),
        ("Offers of 100 days", () => TestPacks(0, 100, isSale: false)),
        ("Shares of the sale packs", SalePackRecommender.LogShares),
        ("The sale pack N", () => DialogSaleItem.Show(Math.Max(1, Number), true, null)),
        ("The best sale of pack N", () => UIBestSale.Show(Math.Max(1, Number), null)),
        ("A new emote", UnlockEmote),
        ("Try the thunder bomb", static () =>
        {
            (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, 1);
            IconPickUpgrade.Try(1);
        }),
        ("Try ship 13", static () => IconPickUpgrade.Try(13)),
        ("Guardian", ClickGuardian),
        ("The event of a video", ClickEventMKTVideo),
        ("1000 VIP points", static () => Stored.AddCode(GAMESTATE.VIP_POINT, 1000)),
        ("5 stones of ship N", () => ItemManager.SetEvolveStone(Math.Max(1, Number), 5, Cheat, TransactionSource.None)),
        ("Level N won at the first try", () => ItemManager.SetFirstWinLevel(Number, 1)),
        ("Rate the game", static () => DialogRateGame.Show(null)),
        ("Reset talents", static () => SetTalents(0)),
        ("All talents +1", static () => SetTalents(1)),
        ("Finish the weekly quest", static () => ItemManager.SetItemWeekyQuest(1000)),
        ("50 piggy bank EXP", static () => ItemManager.SetPiggyEXPEarned(50)),
        ("100 pass EXP", static () => BattlePassManager.SetBattlePassEXP(100)),
        ("20 PvP points", static () => UIPvPSystem.Score(20)),
        ("5000 event coins", static () => ItemManager.SetEventCoin(5000, default, TransactionSource.Cheat, Cheat)),
        ("100 coins of the small event", static () => ItemManager.SetSubEventCoin(100)),
        ("50 overload orbs", static () => NewbieEventManager.SetOverloadBall(50, WKUtils.NewId_FromRandomLong(), TransactionSource.Cheat)),
        ("5 gear chests", static () => ItemManager.AddMilitaryChest(5, CollectChest.GiftCode, WKUtils.NewId_FromRandomLong(), TransactionSource.Cheat)),
        ("A new game", static () => DialogNewGame.Instance.Show()),
        ("Events in the log", static () => EventLog.IsOn = !EventLog.IsOn),
        ("Stars for level N on hard", () => Log.Info("Level " + TestGetLevelHardPlay(Number, 1))),
    ];

    /// <summary>The first level that the player has too few stars for, or 0.</summary>
    public static int TestGetLevelHardPlay(int curentLevel, int difficul)
    {
        var stars = ItemManager.GetAllCurrentStar();
        // Levels between two rises of the star requirement: 8, 6 and 4 for difficulties 0, 1 and
        // 2. At difficulty 4 it would be 0, which the division below guards against.
        var step = 8 - 2 * difficul;
        for (var level = 1; level < curentLevel; level++)
        {
            // Whole-number division makes the requirement rise in steps of 10. On difficulty 1,
            // level 12 needs (0 + 12 / 6 + 1) * 10 = 30 stars, and level 100 needs (0 + 16 + 1) *
            // 10 + 30 = 200. On difficulty 2, level 50 needs (1 + 12 + 1) * 10 + 60 = 200.
            var required = (difficul / 2 + (step == 0 ? 0 : level / step) + 1) * 10
                + (difficul == 1 && level > 99 ? 30 : 0) + (difficul == 2 && level > 49 ? 60 : 0);
            Log.Info($"Star:{required}-{stars}");
            if (required > stars)
                return level - 1;
        }
        return 0;
    }

    void OpenForDevelopers()
    {
        // Written only while the key is missing, so a choice made later survives the next start.
        if (!WKEncryptedData.HasKey("ShowPing"))
            WKEncryptedData.SetBool("ShowPing", true);
        if (WKDebugSetup.instantChallenge)
            WaitScene.LoadScene("DailyChallenge");
    }

    /// <summary>
    /// Plays through a number of days and shows the pack that is drawn on each. The stored day
    /// count is overwritten with fromDay and not put back afterwards.
    /// </summary>
    static void TestPacks(int fromDay, int days, bool isSale)
    {
        const int MostShowings = 3;
        WKEncryptedData.SetInt("DayTotalPlay", fromDay);
        for (var i = 0; i < days; i++)
        {
            ItemManager.SetDayTotalPlay();
            var pack = (int)ItemManager.GetSalePackRandom();
            // Sales and plain offers are counted apart. The counts are not reset here, so showings
            // from earlier runs also use up the three that a pack may have.
            if ((isSale ? ItemManager.GetCountSaleShow(pack) : ItemManager.GetCountNotSaleShow(pack)) >= MostShowings)
            {
                Log.Warn($"Sale day:{ItemManager.GetDayTotalPlay()} -- Disable:{pack}");
                // A pack over the limit costs its day: no other is drawn, and neither dialog nor
                // count follows.
                continue;
            }
            DialogSaleItem.Show(pack, isSale, null);
            if (isSale)
                ItemManager.SetCountSaleShow(pack, false);
            else
                ItemManager.SetCountNotSaleShow(pack, false);
        }
    }

    /// <summary>Any that is still missing.</summary>
    static void UnlockEmote()
    {
        // Places in emotionSprites serve as the emote ids, less those already owned. With none
        // missing nothing happens, which also keeps the draw from an empty array.
        var missing = Enumerable.Range(0, ItemManager.emotionSprites.Length).Except(ItemManager.emotionOwned).ToArray();
        if (missing.Length > 0)
            ItemManager.SetEmote(missing[Rand.Range(0, missing.Length)], 1);
    }

    /// <summary>
    /// Hands the same value to every talent of the enum, so a new TalentID is covered without a
    /// change here. The buttons pass 0 to reset and 1 to raise.
    /// </summary>
    static void SetTalents(int up)
    {
        foreach (var talent in Enum.GetValues<TalentID>())
            ItemManager.SetTalentLevel(talent, up, TalentSource.NONE, Cheat);
    }
}
