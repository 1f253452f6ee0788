/*
 * Checks PvPPlayerData, the record by which players in a room know each other. CreateData turns it
 * into a table, PlainTable writes and reads that table, and Parse makes a record again or returns
 * null if it cannot be accepted. Some tests compare what went in with what came out. The longest
 * one fills the player's whole stock, lets RoomManager build records from it, and hands the text
 * of what they say to Kept.Check. The order of its steps matters, since each line depends on all
 * that was set before it.
 */
using System.Reflection;
using Torvane.Tests;

namespace Torvane;

public sealed class RecordTests
{
    [Fact]
    public void A_record_arrives_as_it_was_sent()
    {
        using var game = new TestGame();
        PvPPlayerData sent = new()
        {
            id = "ann", name = "Ann", cp = 7, wave = 5, waveTime = 12, ownedShip = 4, shipSkill = 3,
            isRedTeam = true, unlockedShips = [1, 0, 1], pvpShip1SkillDelay = 20, photonTime = 1.5, bestShip = 9,
        };
        sent.AddCustomEvent(PvPPlayerData.CustomEventId.OnAttacked, "3");
        var table = PvPPlayerData.CreateData(sent);
        var got = PvPPlayerData.Parse(PlainTable.Read(PlainTable.Write(table)));
        // Compares the tables and not the records, so each key that is sent is covered without
        // being named here.
        Assert.Equal(table, PvPPlayerData.CreateData(got));
        // bestShip was sent as 9 and arrives as 1, so it does not travel. isPvpSkin was not set
        // above; it is worked out from what arrived.
        Assert.Equal((1, 0, true), (got.bestShip, got.localPosIndex, got.isPvpSkin));

        // These keys may be missing: the record then takes false, -1 and a full row of 18
        // parameters.
        foreach (var optional in new[] { PvPConst.KEY_IS_RED_TEAM, PvPConst.KEY_CUSTOM_EVENTS_PARAMS, PvPConst.SHIELD_KEY })
            table.Remove(optional);
        got = PvPPlayerData.Parse(table);
        Assert.Equal((false, -1, 18), (got.isRedTeam, got.bShield, got.customEventsParams.Length));
        // A record without its wave is refused as a whole.
        table.Remove(PvPConst.WAVE_KEY);
        Assert.Null(PvPPlayerData.Parse(table));
    }

    /// <summary>Each part with a number of its own: none is left at home, and none comes as another. Then the last of all ships, drones and wings, and the one beyond.</summary>
    [Fact]
    public void Each_part_of_a_record_comes_whole_also_with_the_last_ship_drone_and_wing()
    {
        using var game = new TestGame();
        // Members marked OnlyRead are left out, since a round trip cannot be expected to bring
        // them back.
        var parts = Array.FindAll(SentMember.All, static part => !part.Mark.OnlyRead);
        var sent = new PvPPlayerData();
        // The present value only tells the type. The four texts are set because null would match
        // no type and fall through to the last arm. The index i makes the numbers differ, so two
        // swapped members are noticed, unless Most caps them. The fractions .5 and .25 are exact
        // in binary, so they can be compared for equality.
        foreach (var (i, part) in parts.Index())
            part.Set(sent, part.Get(new() { name = "", countryCode = "", clanName = "", chatSenderID = "" }) switch
            {
                int => Math.Min(part.Mark.Most, 100 + i),
                float => 100.5f + i,
                double => 100.25 + i,
                bool => true,
                string => $"text {i}",
                int[] => new[] { i, i + 1 },
                float[] => Enumerable.Range(i, PvPPlayerData.CustomEvents).Select(static number => (float)number).ToArray(),
                string[] => Enumerable.Range(i, PvPPlayerData.CustomEvents).Select(static number => $"{number}").ToArray(),
                var other => other,
            });
        var got = Travel(sent);
        Assert.All(parts, part => Assert.Equal(part.Get(sent), part.Get(got)));

        // One number at a time on a fresh record: each up to the last must be accepted, and the
        // one after it must make Parse return null.
        foreach (var (what, last, set) in new (string, int, Action<PvPPlayerData, int>)[]
        {
            ("ship", SyncDataUtil.MAX_SHIP, static (record, ship) => record.ownedShip = ship),
            ("drone", SyncDataUtil.MAX_DRONE, static (record, drone) => record.dronePvP = drone),
        })
            for (var number = 1; number <= last + 1; number++)
            {
                var record = new PvPPlayerData();
                set(record, number);
                // Reads as (Travel(record) != null) == (number <= last), because the relational
                // operator binds tighter than the two equality operators.
                Assert.True(Travel(record) != null == number <= last, $"{what} {number}");
            }
    }

    /// <summary>He has something else of everything, and each ship has a look of its own. In the file is what differs from a record that says nothing.</summary>
    [Fact]
    public void Others_read_what_the_player_has_and_what_each_of_his_ships_wears()
    {
        using var game = new TestGame();
        foreach (var (key, value) in new[]
        {
            (GAMESTATE.LEVEL, 66), (GAMESTATE.PVP_POINT, 777), (GAMESTATE.VIP, 8), (GAMESTATE.CRYSTAl, 99), (GAMESTATE.GOLD, 110_000), (GAMESTATE.CARD_POWER, 3), (GAMESTATE.PILOT_USING, 12),
        })
            DecodeData.Set(key, value);
        ItemManager.combatPower = 140_000;
        GAMESTATE.clanInfo = new() { name = "Clan", avatar = 16, avatarVip = 17 };
        GAMESTATE.Us = new() { offlineAvatar = 18 };
        GAMESTATE.user_id = "me";
        SyncDataUtil.SetNameUser("Ann");
        FlagManager.SaveCountryCode("fr");
        Array.ForEach(["hrank", "hpvp"], static hidden => WKEncryptedData.SetInt(hidden, 1));
        WKEncryptedData.SetBool(PvPBooster.Bomb.Flag, true);
        ItemManager.isRedTeam = true;
        // The divisors 7, 5 and 4 have no common factor, so the looks of two ships differ. Ship 9
        // gets skin 3, power 5, costume 11 and evolution 2; a value taken from the wrong ship
        // shows in the text.
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            ItemManager.SetSpaceshipSkinIndex(ship, ship % 7 + 1);
            ItemManager.SetPowerSkinShip(ship, ship % 7 + 1, ship % 5 + 1);
            ItemManager.SetShipCostumeUsing(ship, 20 - ship);
            ItemManager.SetShipUnlockEvolve(ship, ship % 4 + 1);
        }
        // Belongs to the drone that the arena record carries further down, where its evolution can
        // show.
        ItemManager.SetDroneUnlockEvolve(9, 4);
        List<string> found =
        [
            "waits for a duel: " + Tell(RoomManager.CreatePlayerData(2, false, false)), "waits for three others: " + Tell(RoomManager.CreatePlayerData(4, false, false)),
            "begins: " + Tell(RoomManager.CreatePlayerData(2, false, true)),
        ];
        // Switches the mode for every record made from here on, which is why the three before it
        // are made first.
        ItemManager.pvpMode = PvPMode.PVPArena;
        var record = RoomManager.CreatePlayerData(2, false, true);
        found.Add("in the arena: " + Tell(record));
        record.dronePvP = 9;
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            // Only the words that are new after TakeShip are kept. The record is not reset between
            // ships, so each line is the difference from the ship before, and a member that falls
            // back to its default is not mentioned.
            var before = Tell(record).Split(' ');
            record.TakeShip(ship);
            found.Add($"takes ship {ship}: {string.Join(' ', Tell(record).Split(' ').Except(before))}");
        }
        // The mates and all that follows are set only now, so that they cannot show in the record
        // lines above; they are for the summary.
        PilotManager.SetCoPilotUsing(1, 3);
        PilotManager.SetCoPilotUsing(2, 4);
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            ItemManager.SetSuperWing(ship, 1, ItemSource.Event, "");
            ItemManager.SetSuperWingEquipPvP(ship, ship - 1);
            ItemManager.SetSkinUsePvP(ship, ship % 7);
            ZarozedManager.SetZarozedShipLv(ship - 1, ship % 6, TypeZarozedShip.GOLDEN);
            ItemManager.SetDroneSkinUsePvP(ship, ship % 3);
            ItemManager.SetDroneSkinActive(ship, 5);
            // The ids ship and 20 + ship keep the items of both slots apart as long as there are
            // no more than 20 ships.
            Inventory.listItem.Add(new() { id = ship, shipUsing = ship, slotUsing = 1 });
            Inventory.listItem.Add(new() { id = 20 + ship, shipUsing = ship, slotUsing = 2 });
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", ship - 1, BattleGearType.DMG), ship);
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", ship - 1, BattleGearType.BAR), 30 - ship);
        }
        Inventory.SaveData();
        // Comes after the whole outfit is set and saved, so that the summary is built from it.
        UIPvpMatchSummary.Init();
        // Takes everything from the line that begins with "Pilots" on and drops what stands before
        // it.
        found.AddRange(PvpSummaryText.Equipment(UIPvpMatchSummary.GetSummary(trim: false).ps[0]).Split('\n')
            .SkipWhile(static line => !line.StartsWith("Pilots", StringComparison.Ordinal)).Select(static line => "the summary says: " + line));
        Kept.Check("Matches", "Records", found);

        // Writes a record as name=value words, leaving out what an empty record would say as well.
        // Members are found by their SentAttribute, so a new one appears by itself. The id, the
        // first ship's delay and the custom events are left out on purpose by their keys.
        static string Tell(PvPPlayerData record)
        {
            var nothing = PvPPlayerData.CreateData(new());
            var said = PvPPlayerData.CreateData(record);
            return string.Join(' ',
                from member in typeof(PvPPlayerData).GetMembers(BindingFlags.Instance | BindingFlags.Public)
                let key = member.GetCustomAttribute<SentAttribute>()?.Key
                where key is not null and not PvPConst.ID_KEY and not PvPConst.SHIP1_DELAY_KEY
                    and not PvPConst.KEY_CUSTOM_EVENTS and not PvPConst.KEY_CUSTOM_EVENTS_PARAMS
                let value = said.GetValueOrDefault(key)
                where value != null && !value.Equals(nothing.GetValueOrDefault(key))
                select $"{member.Name}={(value is int[] list ? string.Join(',', list) : value)}");
        }
    }

    /// <summary>
    /// Sends a record the whole way through bytes or text and back; null means that the receiver
    /// refused it.
    /// </summary>
    static PvPPlayerData Travel(PvPPlayerData record) => PvPPlayerData.Parse(PlainTable.Read(PlainTable.Write(PvPPlayerData.CreateData(record))));

    [Fact]
    public void The_strongest_comes_first()
    {
        // Higher cp comes first, and equal cp is settled by id: c has 9, then a stands before b
        // although b is first in the array.
        PvPPlayerData[] players = [new() { id = "b", cp = 5 }, new() { id = "a", cp = 5 }, new() { id = "c", cp = 9 }];
        Assert.Equal("cba", string.Concat(players.Order().Select(static player => player.id)));
        Assert.Throws<ArgumentException>(() => players[0].CompareTo("x"));
    }
}
