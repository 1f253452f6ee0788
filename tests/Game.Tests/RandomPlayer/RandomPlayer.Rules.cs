/*
 * Holds the rules that the random player's world must keep, and fails the test with his recent
 * steps when one is broken. Check runs after each step and goes through logged errors, popups,
 * ways to go on and possessions. Several rules compare with the step before, so the fields here
 * carry the last place, counters of steps in a row and the last count of what he owns. CheckStored
 * is called from Restart instead, with what was owned before the game went down.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

// What must hold after every step, whatever he has done.
sealed partial class RandomPlayer
{
    const int Patience = 40, MostPresses = 150; // steps with nothing to press, and such as lead nowhere

    /// <summary>What the player owns and has reached is stored under keys that begin so.</summary>
    static readonly string[] possessions =
    [
        GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.Energy_Time, GAMESTATE.GOLDEN_LIFE, GAMESTATE.EVOLVE_STONE, GAMESTATE.NORMAL_CHEST, GAMESTATE.EPIC_CHEST,
        GAMESTATE.MYTHICAL_CHEST, GAMESTATE.TICKET, GAMESTATE.PIECE, GAMESTATE.MATRIX_VALUE_ITEM, GAMESTATE.LEVEL, GAMESTATE.PASS_CAMPAIGN,
        GAMESTATE.POWER_UP_SHIP, GAMESTATE.MINI_SHIP, GAMESTATE.POWER_MINI_SHIP, GAMESTATE.LIMIT_POWER, GAMESTATE.SKIN, GAMESTATE.SKIN_DRONE,
        GAMESTATE.BATTLE_PASS_EXP_NEW, GAMESTATE.REMAIN_RENEW_RAID_SHOP, GAMESTATE.LETTER_EVENT, "TimePlayBossWorld", "SpaceShipDC", "Num",
        "CoutSpin", "Archiverment",
    ];

    /// <summary>What he has learned: talents, and the cards that lift them.</summary>
    static readonly string[] learned = [GAMESTATE.TALENT_LEVEL, "Card"];

    readonly List<string> errors = [];
    readonly Dictionary<BasePopup, string> homes = []; // the scene in which each popup came up
    /// <summary>
    /// Replaced as a whole by each CheckPossessions, so that the next one can tell what changed in
    /// a single step.
    /// </summary>
    Dictionary<string, int> owned = [];
    string place;
    int samePlace, empty, frozen;

    static PopupManager Popups => PopupManager.Instance;

    static string Place =>
        $"{Scenes.Current} {(GameManager.hasInstance ? GameManager.state : "")} {string.Join(" < ", Popups.popupStacks.Select(static popup => popup.GetType().Name))}";

    /// <summary>
    /// Only gathers errors. They fail the test at the next Check, where the steps that led to them
    /// can be reported.
    /// </summary>
    void Hear(LogLine line)
    {
        if (line.Level == LogLevel.Error)
            errors.Add($"{line.Text} {line.Exception}");
    }

    void Check()
    {
        StoreFile.Finish(); // frames are so quick here that the disk would lag seconds behind
        // Errors come first, so that an exception is reported itself and not merely some later
        // rule that it broke.
        Demand(errors.Count == 0, string.Join('\n', errors));
        CheckPopups();
        CheckWayOn();
        CheckPossessions();
    }

    void CheckPopups()
    {
        // A dictionary holds no null keys, so this comparison finds popups that are destroyed but
        // still referenced. They are copied to an array because the loop removes from the same
        // dictionary.
        foreach (var gone in homes.Keys.Where(static popup => popup == null).ToArray())
            homes.Remove(gone);
        var popups = Scenes.FindAll<BasePopup>();
        Demand(popups.DistinctBy(static popup => popup.GetType()).Count() == popups.Count, "A popup stands twice.");
        // TryAdd notes the scene when a popup is first seen. Later the scene must be the same,
        // except while WaitScene is leaving, when old popups may still stand in the new scene.
        foreach (var popup in popups)
            Demand(homes.TryAdd(popup, Scenes.Current) || homes[popup] == Scenes.Current || WaitScene.IsLeaving, $"{popup} has come along from {homes[popup]}.");
    }

    void CheckWayOn()
    {
        // The hash code tells one GameManager from the next, so a battle started anew counts as
        // movement even if all else reads the same.
        var now = $"{Place} {GameManager.Instance?.GetHashCode()}";
        (place, samePlace) = (now, now == place && !GameManager.isPlaying ? samePlace + 1 : 0);
        Demand(samePlace < MostPresses, "Nothing leads on.");
        empty = GameManager.isPlaying || Pressable().Count > 0 ? 0 : empty + 1;
        Demand(empty < Patience, "There is nothing to press.");
        var isAsked = Popups.popupStacks.Count > 0 || UIRewardAll.IsShowing() || UIGameplay.instance.OrNull() is { isShowSaveMe: true };
        // A stopped clock is fine while a popup, a reward or the offer to be saved waits for an
        // answer. Otherwise the 40th such check in a row fails.
        frozen = Time.Scale > 0 || isAsked ? 0 : frozen + 1;
        Demand(frozen < Patience, "The game stands still, and nobody sees why.");
    }

    void CheckPossessions()
    {
        var before = owned;
        owned = Owned();
        // What the key prefixes do not find is added under names of its own, so that gaining it
        // also counts as something got for a payment.
        owned["revives"] = UIGameplay.instance.OrNull()?.countRelife ?? 0;
        foreach (var (kind, get, _) in BrisaEventManager.Balances)
            owned[$"{kind}"] = get();
        owned["medals"] = ItemManager.GetBossMedal();
        owned["sets of equipment"] = UIPresets.ownedPresets;
        owned["seats for pilots"] = Enumerable.Range(1, 2).Sum(PilotManager.GetCoPilotUnlock);
        owned["squads"] = Enumerable.Range(1, 20).Sum(PilotManager.GetSquadUnlock);
        owned["parts of skins"] = LocalAugmentConfig.instance.augmentSlotTypes.Keys.Sum(static ship => UIAugment.PartsOf(ship).Values.Sum(static parts => parts.Sum()));
        Demand(owned.Values.Min() >= 0, "The player owes something.");
        // Help for his clan, a new board or a flight are no things that he has from then on, and a wheel may win less gold than it took.
        var isService = Popups.popupStacks.Any(static popup => popup is UIClanAid or PopupLuckLotteryControl or PopupMysticalDiamondControl or SpinController)
            || Scenes.Current is "ArenaHome" or "BossRushHome" or "Tournament" || Scenes.Current.StartsWith("Loading", StringComparison.Ordinal);
        // Gold falling from 500 to 400 passes if, say, tickets rise from 3 to 4 in the same step,
        // and fails if nothing rises and no service is open. At the first check the earlier count
        // is empty, so whatever he has counts as gained.
        Demand(Change(GAMESTATE.GOLD) >= 0 && Change(GAMESTATE.CRYSTAl) >= 0 || owned.Keys.Any(key => Change(key) > 0) || isService,
            $"He has paid for nothing: {Change(GAMESTATE.GOLD)} gold, {Change(GAMESTATE.CRYSTAl)} crystals.");

        int Change(string key) => owned.GetValueOrDefault(key) - before.GetValueOrDefault(key);
    }

    /// <summary>Only an end in good order may still settle a battle that was won.</summary>
    void CheckStored(Dictionary<string, int> before, bool isKilled)
    {
        // Starts from the keys that existed before, so new keys are not looked at. With 100 gold
        // before, a killed game must come back with exactly 100, while one that ended in good
        // order may come back with 120 but not with 90.
        var after = Owned();
        foreach (var (key, amount) in before)
            Demand(after.GetValueOrDefault(key) == amount || !isKilled && after.GetValueOrDefault(key) > amount,
                $"{key} was {amount} and is {after.GetValueOrDefault(key)} after a new start.");
        var data = WKEncryptedData.encData;
        // Keys are unique within each of the three dictionaries, so a key counted twice stands in
        // more than one of them.
        var (twice, kinds) = data.ints.Keys.Concat(data.floats.Keys).Concat(data.strings.Keys).CountBy(static key => key).MaxBy(static key => key.Value);
        Demand(kinds == 1, $"{twice} is written as one kind of value and read as another.");
    }

    static Dictionary<string, int> Owned()
    {
        var data = WKEncryptedData.encData;
        var found = data.ints.Where(static pair => IsPossession(pair.Key)).ToDictionary();
        // Numbers kept as strings are decoded first. If a key is in both dictionaries, the
        // string's value replaces the int.
        foreach (var (key, value) in data.strings)
            if (IsPossession(key))
                found[key] = DecodeData.DecodeValue(value);
        return found;

        // Matches by prefix, so one entry covers numbered keys such as PASS_CAMPAIGN + passed, and
        // "Num" covers NumPower and NumLife.
        static bool IsPossession(string key) => possessions.Concat(learned).Any(start => key.StartsWith(start, StringComparison.Ordinal));
    }

    void Demand(bool holds, string otherwise)
    {
        if (!holds)
            Assert.Fail($"{otherwise}\n{name}:\n{string.Join('\n', steps)}\nnow {Place}");
    }
}
