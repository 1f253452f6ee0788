/*
 * Starts the game on one odd or old save after another and records what each start does beyond an
 * ordinary one. Start makes a new game, lets an entry's Leave action write its keys, then restarts
 * and runs the Start scene inside Ledger.Of. The theory takes the ledger of a save that nothing
 * was done to as the usual one, strips its words from the ledger of each entry and hands the rest
 * to Kept.Check. Reach and Wear write the key pairs that several entries need.
 */
namespace Torvane.Tests;

/// <summary>
/// What a start puts right in the saves of earlier versions, and in odd ones: the file in Mended has for each what it changes beyond any other start. Those with
/// nothing behind their name are left as they are. See <see cref="Kept"/>.
/// </summary>
public sealed class OldSaveTests
{
    const string Folder = "Mended";

    /// <summary>
    /// The name begins the entry's line in the kept file, so renaming an entry changes the text
    /// that is compared.
    /// </summary>
    static readonly (string Name, Action Leave)[] saves =
    [
        .. new[] { 1, 7, 12, 14 }.Select(static level => ($"VIP {level} without its presents", (Action)(() =>
        {
            // Points and level are written to agree, and pointVipMax counts from 0: VIP 7 gets
            // pointVipMax[6].
            DecodeData.Set(GAMESTATE.VIP_POINT, InAppManager.pointVipMax[level - 1]);
            DecodeData.Set(GAMESTATE.VIP, level);
        }))),
        ("points of VIP 5, but no level", static () => DecodeData.Set(GAMESTATE.VIP_POINT, InAppManager.pointVipMax[4])),
        ("an old pack with drones", static () => WKEncryptedData.SetInt("PackEventeventJ12000", 1)),
        ("an old pack with a shield that is not there", static () => WKEncryptedData.SetInt("PackEventeventJ25000", 1)),
        ("an old pack with a bomb that is not there", static () => WKEncryptedData.SetInt("PackEventeventJ35000", 1)),
        ("the fourth day", static () => WKEncryptedData.SetInt("DayTotalPlay", 4)),
        ("level 192, flown", static () => Reach(192, isFlown: true)), ("level 192, not flown yet", static () => Reach(192, isFlown: false)),
        ("level 191, flown", static () => Reach(191, isFlown: true)), ("level 230", static () => Reach(230, isFlown: false)),
        ("a skin of ship 10 without the ship", static () => Wear(10, 1)), ("a skin of ship 10 with it", static () =>
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(10), 1);
            Wear(10, 1);
        }),
        ("the fourth skins of ships 2 and 10", static () =>
        {
            Wear(2, 4);
            Wear(10, 4);
        }),
        ("skins without power", static () =>
        {
            Wear(1, 1);
            Wear(3, 3);
        }),
        ("a drone's skin with too much power", static () => DecodeData.Set($"{GAMESTATE.SKIN_DRONE_POWER}21", 1000)),
        ("ships with the old levels", static () =>
        {
            foreach (var (ship, power) in new[] { (1, 3), (2, 40), (10, 12) })
            {
                // Power and limit get the same number, so ship 2 stands at 40 of 40.
                DecodeData.Set(GAMESTATE.POWER_UP_SHIP + ship, power);
                DecodeData.Set(GAMESTATE.LIMIT_POWER + ship, power);
            }
        }),
        ("an evolved ship of old", static () => DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 4, 1)),
        ("the old pack of a beginner", static () => WKEncryptedData.SetInt("StartPackNew", 1)),
        ("cards without talents", static () =>
        {
            DecodeData.Set(GAMESTATE.CARD_POWER, 4);
            DecodeData.Set(GAMESTATE.CARD_DRONE_TIME, 2);
        }),
        ("the highest cards without talents", static () =>
        {
            foreach (var card in new[] { GAMESTATE.CARD_SUPER_TIME, GAMESTATE.CARD_DAMAGE, GAMESTATE.CARD_BOMB_DAME, GAMESTATE.CARD_QUEST_DROP })
                DecodeData.Set(card, 4);
        }),
        ("marks that were kept among the preferences", static () =>
        {
            // Without this mark the save looks like one whose preferences were not taken over yet,
            // whatever the new game in Start has stored.
            WKEncryptedData.DeleteKey("TookFromPrefs");
            Prefs.SetInt(GAMESTATE.FROZEN_GIFT_SHOW + 7, 1);
            Prefs.SetInt(GAMESTATE.PVP_SAVE_STATE, 1);
        }),
    ];

    [Theory, InlineData("saves")]
    public void A_start_mends_what_it_did(string file)
    {
        // Except works on sets of words: with the usual "a b", a ledger "a c c" leaves "c". A
        // repeated word is told once, and a usual word that is missing is not told.
        var usual = Start(static () => { }).Split(' ');
        Kept.Check(Folder, file, [.. saves.Select(save => $"{save.Name}: {string.Join(' ', Start(save.Leave).Split(' ').Except(usual))}")]);
    }

    static string Start(Action leave)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        game.Step();
        // The keys are written before Ledger.Of begins, so that the ledger is about the start and
        // not about the preparation.
        leave();
        return Ledger.Of(() =>
        {
            // Clock and server are set between the restart and the scene, so that it begins at the
            // same noon and with the same answers on each run.
            game.Restart();
            (MachineClock.UtcNow, MachineClock.Elapsed) = (static () => new(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc), static () => 0);
            Web.Server = LocalWorld.Answer;
            game.Load("Start");
            game.Run(4);
        });
    }

    static void Reach(int level, bool isFlown)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        // Only this level gets a result; those below it keep what the new game gave them.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, isFlown ? 1 : 0);
    }

    static void Wear(int ship, int skin)
    {
        // Ship and skin run together in the key, so skin 4 of ship 10 ends in "104". The skin is
        // owned first and then put on.
        DecodeData.Set($"{GAMESTATE.SKIN}{ship}{skin}", 1);
        ItemManager.SetSkinActive(ship, skin);
    }
}
