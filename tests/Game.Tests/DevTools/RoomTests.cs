/*
 * Walks through a room by trying its buttons one after another, and hands the lines found to
 * Kept.Check. Furnish fills the save first, then Enter loads the scene, and the first line is what
 * the page shows. Each turn of the loop picks a button not yet pressed, writes down what it
 * changed, backs out of popups, and loads the room again where that did not lead back. The walk
 * ends when a freshly loaded room offers nothing new, or after a hundred presses.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>
/// What a room shows, and what each button there opens, shows or takes. The files in Rooms are named after scenes; an empty one adds a room. See
/// <see cref="Kept"/>.
/// </summary>
public sealed class RoomTests
{
    const string Folder = "Rooms";
    const int Told = 40, Most = 100, Owned = 3;

    public static TheoryData<string> Rooms => [.. Kept.Names(Folder)];

    [Theory, MemberData(nameof(Rooms))]
    public void Each_button_of_a_room_does_what_it_did(string room)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        Furnish();
        if (room is UIMultiplayer.Scene or UIArenaHome.Scene) // where only who has fought a duel finds all doors open
        {
            WKEncryptedData.SetInt("PvP1Played", 1);
            WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 300_000);
            DecodeData.Set(GAMESTATE.PVP_POINT, 3000);
        }
        Enter(game, room);
        List<string> found = [PageText.Now()];
        HashSet<string> pressed = ["[back]", "[plus]", "[close]"];
        var first = Buttons.ConvertAll(PageText.Of);
        var (isNew, tab) = (true, "");
        while (found.Count <= Most)
        {
            // Signs drop digits unless the name holds a bracket, so buttons that differ by a bare
            // number count as one, and a single one of them is pressed.
            var left = Buttons.Where(button => !pressed.Contains(Sign(button)));
            // False sorts before true, so a button that was not there at first wins; with none
            // left MinBy gives null.
            if (left.MinBy(button => first.Contains(PageText.Of(button))) is not { } button) // what has come up goes first
            {
                // Nothing left in a used room may mean that an earlier press hid some, so the room
                // is loaded once more before the walk ends.
                if (isNew)
                    break;
                Enter(game, room);
                (isNew, tab) = (true, "");
                continue;
            }
            var (name, before, buttons) = (PageText.Of(button), PageText.Now(), Buttons);
            pressed.Add(Sign(button));
            isNew = false;
            // The same seed before each press keeps its outcome free of how many draws came
            // earlier.
            Rand.Seed(1);
            var change = game.Take(button);
            found.Add($"{name}: {(WaitScene.IsLeaving ? "leaves" : PageText.Without(PageText.Now(), before, Told))} → {change}");
            for (var tries = 0; tries < 3 && PopupManager.Instance.Top != null && !WaitScene.IsLeaving; tries++)
            {
                game.PressBack();
                game.Run(0.5);
            }
            if (PopupManager.Instance.Top != null || WaitScene.IsLeaving || Scenes.Current != room)
            {
                // Loading loses what a tab had opened, so the button that last brought up others
                // in place is pressed again.
                Enter(game, room);
                if (Buttons.Find(button => PageText.Of(button) == tab) is { } way)
                    game.Press(way);
            }
            else if (Buttons.Except(buttons).Any())
                tab = name;
        }
        Kept.Check(Folder, room, found);
    }

    /// <summary>Of each purse there is another sum, and something to claim in each room.</summary>
    static void Furnish()
    {
        WebSocket.Server = FriendLine.Take;
        SyncDataUtil.SetNameUser("Me");
        WKEncryptedData.SetBool("ChangedName", true);
        RaduvizoZManager.CheckingCurrentSeason();
        string[] purses =
        [
            GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.PIECE, GAMESTATE.TICKET, GAMESTATE.BOSS_RUSH_COIN, GAMESTATE.X_COIN, GAMESTATE.X_SAPPHIRE,
        ];
        // Sums run 9007, 8007 and so on down to 3007, so a figure on the page tells its purse;
        // gold is then raised to 900700.
        for (var i = 0; i < purses.Length; i++)
            DecodeData.Set(purses[i], 9007 - 1000 * i);
        DecodeData.Set(GAMESTATE.GOLD, 900_700);
        for (var one = 1; one <= Owned; one++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(one), 1);
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + one, 5 * one);
            DecodeData.Set($"{GAMESTATE.SKIN}{one}1", 1);
            DecodeData.Set(GAMESTATE.EVOLVE_STONE + one, 100 * one + 7);
            ItemManager.SetMiniShip(one);
            ItemManager.SetSuperWing(one + 1, 1, ItemSource.Compensation, "");
            PilotManager.SetPilotUnlock(one, 1, PilotSource.NONE, "");
            WKEncryptedData.SetInt(BattleGearManager.Key("ITEM", one - 1, BattleGearType.DMG, BattleGearRarity.Common), 60);
        }
        ItemManager.SetSubEventCoin(5007);
        RaduvizoZManager.Instance.SetHighestWave(17, 0);
    }

    static void Enter(TestGame game, string room)
    {
        Rand.Seed(1);
        game.Load(room);
        game.Run(2);
    }

    /// <summary>By which he knows it again: a figure without a sign beside it is no price.</summary>
    static string Sign(Button button) => PageText.Of(button) is var name && name.Contains('[') ? name : string.Concat(name.Where(static letter => !char.IsDigit(letter)));

    static List<Button> Buttons => Scenes.FindAll<Button>().FindAll(static button => button.Host.Active && Pointer.PlaceOf(button) != null);
}
